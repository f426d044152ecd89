using System.Numerics;

namespace Engine;

/// <summary>
/// Position, rotation and scale of an object. x points right, y up, and z away from the viewer. Euler angles are in degrees and applied
/// in the order z, x, y; a positive y angle turns +z towards +x. Objects of the interface use x and y in canvas units, with the origin
/// at the screen's centre.
/// </summary>
public sealed partial class SceneObject
{
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 worldMatrix;
    bool isMatrixOutdated = true;
    Tween? rotationTween;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            MarkMatrixOutdated();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            MarkMatrixOutdated();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkMatrixOutdated();
        }
    }

    public Vector3 LocalEuler
    {
        get => Angles.ToEuler(localRotation);
        set => LocalRotation = Angles.FromEuler(value);
    }

    public Vector3 Position
    {
        get => Parent == null ? localPosition : WorldMatrix.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent == null ? localRotation : Quaternion.Concatenate(localRotation, Parent.Rotation);
        set => LocalRotation = Parent == null ? value : Quaternion.Concatenate(value, Quaternion.Inverse(Parent.Rotation));
    }

    public Vector3 Euler
    {
        get => Angles.ToEuler(Rotation);
        set => Rotation = Angles.FromEuler(value);
    }

    /// <summary>Only approximate if the object is rotated and an ancestor has a non-uniform scale.</summary>
    public Vector3 WorldScale => Parent == null ? localScale : localScale * Parent.WorldScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Matrix from local to world coordinates, cached until this object or an ancestor moves.</summary>
    public ref readonly Matrix4x4 WorldMatrix
    {
        get
        {
            if (isMatrixOutdated) UpdateMatrix();
            return ref worldMatrix;
        }
    }

    void UpdateMatrix()
    {
        isMatrixOutdated = false;
        worldMatrix = Matrix4x4.CreateFromQuaternion(localRotation);
        worldMatrix.X *= localScale.X;
        worldMatrix.Y *= localScale.Y;
        worldMatrix.Z *= localScale.Z;
        worldMatrix.Translation = localPosition;
        if (Parent != null) worldMatrix *= Parent.WorldMatrix;
    }

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, WorldMatrix);
    public Vector3 ToLocal(Vector3 worldPoint) => Vector3.Transform(worldPoint, Inverse(WorldMatrix));

    public void LookAt(Vector3 target) => Rotation = Angles.RotationTowards(target - Position);

    /// <summary>Stores the tween that rotates this object, and stops the previous one: two would fight over the rotation.</summary>
    internal Tween ReplaceRotationTween(Tween newTween)
    {
        rotationTween?.Kill();
        rotationTween = newTween;
        return newTween;
    }

    void MarkMatrixOutdated()
    {
        if (isMatrixOutdated) return; // then the descendants are already marked
        isMatrixOutdated = true;
        for (var i = 0; i < children.Count; i++) children[i].MarkMatrixOutdated();
    }

    /// <summary>Returns the identity if there is no inverse, for example with a scale of 0.</summary>
    static Matrix4x4 Inverse(Matrix4x4 matrix) => Matrix4x4.Invert(matrix, out var inverse) ? inverse : Matrix4x4.Identity;
}
