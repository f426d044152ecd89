namespace Game.Trips.Cleaning;

/// <summary>
/// Mud on a floor, as thick as its picture says: alpha is the dirt, red what was washed away. It gives way softly, and the clean
/// floor comes out where it sinks below it.
/// </summary>
public sealed class MudLayer : Component
{
    /// <summary>Share of the way to its new height that mud makes in a second, and what is too little to be seen.</summary>
    const float Haste = 16, Still = 0.004f;

    /// <summary>Where no mud is left, its skin hides so deep below the floor.</summary>
    const float Sunk = 0.06f;

    [NotCopied] Mesh? mesh;
    [NotCopied] float[] amounts = [], lumps = [], heights = [];
    [NotCopied] int shownVersion = -1;
    [NotCopied] float shownClip = -1;

    public Texture Texture { get; set; } = null!;

    /// <summary>Extent along x and z; the object is its middle.</summary>
    public Vector2 Size { get; set; }
    public float Depth { get; set; } = 0.3f;

    /// <summary>On its humps, and where it is thin and wet.</summary>
    public (Colour Thick, Colour Thin) Colours { get; set; } = (0x8A6238, 0x5A3B24);

    /// <summary>Dirt up to this strength is not shown; at 1 all is gone.</summary>
    public float Clip { get; set; }

    int Columns => Texture.Width;
    int Rows => Texture.Height;

    protected override void LateFrame()
    {
        if (mesh != null && !Settle(Math.Min(1, Haste * Time.Delta))) return;
        Shape(mesh ??= Build());
        mesh.MarkChanged();
    }

    /// <summary>What is there at first has settled long ago.</summary>
    Mesh Build()
    {
        (amounts, heights) = (new float[Columns * Rows], new float[Columns * Rows]);
        lumps = [.. Enumerable.Range(0, heights.Length).Select(i => Lump(i % Columns, i / Columns))];
        Settle(1);
        var indices = new List<int>();
        for (var y = 0; y < Rows - 1; y++)
            for (var x = 0; x < Columns - 1; x++)
            {
                var corner = y * Columns + x;
                indices.AddRange([corner, corner + Columns, corner + 1, corner + 1, corner + Columns, corner + Columns + 1]);
            }
        var corners = new Vertex[heights.Length];
        corners[0].Position = new Vector3(-Size.X, -Depth, -Size.Y) / 2;
        corners[^1].Position = new Vector3(Size.X, Depth, Size.Y) / 2;
        return Object.Add<MeshView>().Mesh = new Mesh(corners, [.. indices]);
    }

    /// <summary>False when nothing moves.</summary>
    bool Settle(float share)
    {
        if (shownVersion == Texture.Version && shownClip == Clip) return false;
        var moves = false;
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns; x++)
            {
                ref var amount = ref amounts[y * Columns + x];
                var way = DirtAround(x, y) - amount;
                amount += way * share;
                moves |= MathF.Abs(way) > Still;
            }
        if (!moves) (shownVersion, shownClip) = (Texture.Version, Clip);
        return true;
    }

    /// <summary>The mean with its neighbours, so that its edges are round.</summary>
    float DirtAround(int x, int y)
    {
        var sum = 0f;
        for (var j = -1; j <= 1; j++)
            for (var i = -1; i <= 1; i++)
            {
                var point = Texture[Math.Clamp(x + i, 0, Columns - 1), Math.Clamp(y + j, 0, Rows - 1)];
                sum += Math.Max(0, point.Alpha / 255f * (1 - point.Red / 255f) - Clip);
            }
        return sum / 9;
    }

    void Shape(Mesh mesh)
    {
        var step = Size / new Vector2(Columns - 1, Rows - 1);
        for (var i = 0; i < heights.Length; i++) heights[i] = float.Lerp(-Sunk, Depth * lumps[i], Ease.OutCubic(amounts[i]));
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns; x++)
            {
                var slopeX = HeightAt(x + 1, y) - HeightAt(x - 1, y);
                var slopeZ = HeightAt(x, y + 1) - HeightAt(x, y - 1);
                var normal = Vector3.Normalize(new Vector3(-slopeX / (2 * step.X), 1, -slopeZ / (2 * step.Y))) * 127;
                var colour = Colours.Thin.Mix(Colours.Thick, Math.Clamp(HeightAt(x, y) / Depth * 1.3f, 0, 1));
                mesh.Vertices[y * Columns + x] = new Vertex
                {
                    Position = new Vector3(x * step.X - Size.X / 2, HeightAt(x, y), y * step.Y - Size.Y / 2),
                    NormalX = (sbyte)normal.X, NormalY = (sbyte)normal.Y, NormalZ = (sbyte)normal.Z,
                    Red = (byte)(colour.R * 255), Green = (byte)(colour.G * 255), Blue = (byte)(colour.B * 255), Alpha = 255,
                };
            }
    }

    float HeightAt(int x, int y) => heights[Math.Clamp(y, 0, Rows - 1) * Columns + Math.Clamp(x, 0, Columns - 1)];

    /// <summary>Mud does not lie flat.</summary>
    static float Lump(int x, int y) => 0.72f + 0.16f * MathF.Sin(x * 0.42f + 1.7f * MathF.Sin(y * 0.21f)) + 0.12f * MathF.Sin(y * 0.55f + 2 * MathF.Sin(x * 0.17f));
}
