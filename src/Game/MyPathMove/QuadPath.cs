namespace Game.MyPathMove;

/// <summary>A way drawn in the world.</summary>
[Unreached]
public sealed class QuadPath : PathPieces
{
    /// <summary>A square of length 1 that faces the viewer.</summary>
    Mesh Quad()
    {
        var corners = new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) }.Select(corner => new Vertex
        {
            Position = new Vector3(corner.Item1, corner.Item2, 0) / 2,
            NormalZ = -127, Red = (byte)(Colour.R * 255), Green = (byte)(Colour.G * 255), Blue = (byte)(Colour.B * 255), Alpha = 255,
        });
        return new Mesh([.. corners], [0, 1, 2, 0, 2, 3]);
    }

    protected override void Show(SceneObject piece, Vector2 size)
    {
        piece.LocalScale = new Vector3(size, 1);
        piece.Add<MeshView>().Mesh = Quad();
    }
}
