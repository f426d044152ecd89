namespace Game.MyPathMove;

/// <summary>Draws a path in the world.</summary>
[Unreached]
public sealed class QuadPath : PathPieces
{
    /// <summary>Creates a square with sides of length 1 that faces the viewer.</summary>
    Mesh CreateSquare()
    {
        (int X, int Y)[] corners = [(-1, -1), (-1, 1), (1, 1), (1, -1)];
        var vertices = corners.Select(corner => new Vertex
        {
            Position = new Vector3(corner.X, corner.Y, 0) / 2,
            NormalZ = -127, // -1 as a signed byte: towards the viewer
            Red = (byte)(Colour.R * 255),
            Green = (byte)(Colour.G * 255),
            Blue = (byte)(Colour.B * 255),
            Alpha = 255,
        });
        return new Mesh([.. vertices], [0, 1, 2, 0, 2, 3]);
    }

    protected override void AddRectangle(SceneObject piece, Vector2 size)
    {
        piece.LocalScale = new Vector3(size, 1);
        piece.Add<MeshView>().Mesh = CreateSquare();
    }
}
