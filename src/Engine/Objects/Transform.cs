using System.Numerics;

namespace Engine;

/// <summary>
/// Where an object is. x points right, y up, z away from the viewer; yaw turns +z towards +x; Euler angles are degrees,
/// applied z, x, y. Objects of the interface use the same numbers: x and y in canvas units from the screen's centre.
/// </summary>
public sealed partial class SceneObject
{
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 world;
    bool worldIsOld = true;
    Tween? turn;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set { if (localPosition != value) { localPosition = value; MovedInWorld(); } }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set { if (localRotation != value) { localRotation = value; MovedInWorld(); } }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set { if (localScale != value) { localScale = value; MovedInWorld(); } }
    }

    public Vector3 LocalEuler
    {
        get => Angles.ToEuler(localRotation);
        set => LocalRotation = Angles.FromEuler(value);
    }

    public Vector3 Position
    {
        get => Parent == null ? localPosition : World.Translation;
        set => LocalPosition = Parent == null ? value : Vector3.Transform(value, Inverse(Parent.World));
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

    /// <summary>Exact as long as no turned object is stretched unevenly.</summary>
    public Vector3 WorldScale => Parent == null ? localScale : localScale * Parent.WorldScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Takes a point of this object to the world.</summary>
    public ref readonly Matrix4x4 World
    {
        get
        {
            if (worldIsOld) FindWorld();
            return ref world;
        }
    }

    void FindWorld()
    {
        worldIsOld = false;
        world = Matrix4x4.CreateFromQuaternion(localRotation);
        (world.X, world.Y, world.Z, world.Translation) = (world.X * localScale.X, world.Y * localScale.Y, world.Z * localScale.Z, localPosition);
        if (Parent != null) world *= Parent.World;
    }

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, World);
    public Vector3 ToLocal(Vector3 worldPoint) => Vector3.Transform(worldPoint, Inverse(World));

    public void LookAt(Vector3 target) => Rotation = Angles.Looking(target - Position);

    /// <summary>Two turns at once would fight, so the newer one wins.</summary>
    internal Tween ReplaceTurn(Tween newTurn)
    {
        turn?.Kill();
        return turn = newTurn;
    }

    void MovedInWorld()
    {
        if (worldIsOld) return;
        worldIsOld = true;
        for (var i = 0; i < children.Count; i++) children[i].MovedInWorld();
    }

    static Matrix4x4 Inverse(Matrix4x4 matrix) => Matrix4x4.Invert(matrix, out var inverse) ? inverse : Matrix4x4.Identity;
}
