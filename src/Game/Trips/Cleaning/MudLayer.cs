namespace Game.Trips.Cleaning;

/// <summary>
/// Shows the mud on a floor as a mesh that is higher where a texture is dirtier. Alpha says how dirty a pixel is, red how much of
/// that was washed off. When dirt disappears from the texture, the mesh sinks smoothly and uncovers the floor.
/// </summary>
public sealed class MudLayer : Component
{
    /// <summary>Speed at which the shown dirt follows the texture: share of the difference per second.</summary>
    const float FollowRate = 16;

    /// <summary>Smaller differences between the shown dirt and the texture cannot be seen.</summary>
    const float MinVisibleDifference = 0.004f;

    /// <summary>Where there is no mud, the mesh lies this far below the floor, which hides it.</summary>
    const float HiddenDepth = 0.06f;

    /// <summary>Size of the round heaps in which the mud lies, in pixels of the texture.</summary>
    const float HeapSize = 14;

    /// <summary>Normal at which wet mud reflects the sun to the player: on the sunny side of a heap, near its top.</summary>
    static readonly Vector3 glossNormal = Vector3.Normalize(new(-0.24f, 0.86f, -0.36f));

    [NotCopied] Mesh? mesh;

    // Each pixel of the texture has a vertex in the mesh, and a value in each of these arrays.
    [NotCopied] float[] shownDirt = []; // follows the texture smoothly; 0: clean, 1: completely dirty
    [NotCopied] float[] fullHeights = []; // heights of completely dirty pixels, as shares of Depth
    [NotCopied] float[] heights = []; // current heights of the vertices

    // Texture.Version and Clip when the mesh was last adjusted to them. Nothing is computed until one of them changes.
    [NotCopied] int shownVersion = -1;
    [NotCopied] float shownClip = -1;

    public Texture Texture { get; set; } = null!;

    /// <summary>Extent along x and z, centred on the object.</summary>
    public Vector2 Size { get; set; }
    public float Depth { get; set; } = 0.3f;

    /// <summary>Colours of thick and of thin mud. Mud in between gets a mixture.</summary>
    public (Colour Thick, Colour Thin) Colours { get; set; } = (0x8A6238, 0x5A3B24);

    /// <summary>Subtracted from the dirt of every pixel, 0 to 1. Weaker dirt vanishes; at 1 all of it does.</summary>
    public float Clip { get; set; }

    int Columns => Texture.Width;
    int Rows => Texture.Height;

    /// <summary>Returns the current height of the mud at a point. 0 or less: there is no mud.</summary>
    /// <param name="point">x and z, relative to the middle of the layer</param>
    public float SurfaceAt(Vector2 point)
    {
        if (mesh == null) return 0;
        var pixel = (point / Size + new Vector2(0.5f)) * new Vector2(Columns - 1, Rows - 1);
        return HeightAt((int)MathF.Round(pixel.X), (int)MathF.Round(pixel.Y));
    }

    protected override void LateFrame()
    {
        if (mesh == null) mesh = BuildMesh();
        else
        {
            var hasChanged = FollowTexture(Math.Min(1, FollowRate * Time.Delta));
            if (!hasChanged) return;
        }
        ShapeMesh(mesh);
        mesh.MarkChanged();
    }

    Mesh BuildMesh()
    {
        var pixelCount = Columns * Rows;
        shownDirt = new float[pixelCount];
        heights = new float[pixelCount];
        fullHeights = new float[pixelCount];
        for (var i = 0; i < pixelCount; i++) fullHeights[i] = HeapHeight(new Vector2(i % Columns, i / Columns) / HeapSize);
        FollowTexture(share: 1); // the mesh starts with all the dirt, without a transition

        var indices = new List<int>(); // two triangles for each square of four vertices
        for (var y = 0; y < Rows - 1; y++)
            for (var x = 0; x < Columns - 1; x++)
            {
                var corner = y * Columns + x;
                var right = corner + 1;
                var above = corner + Columns;
                indices.AddRange([corner, above, right, right, above, above + 1]);
            }

        // The mesh computes its bounds from these two corners; ShapeMesh places all vertices later.
        var vertices = new Vertex[pixelCount];
        vertices[0].Position = new Vector3(-Size.X, -Depth, -Size.Y) / 2;
        vertices[^1].Position = new Vector3(Size.X, Depth, Size.Y) / 2;

        var newMesh = new Mesh(vertices, [.. indices]);
        var view = Object.Add<MeshView>();
        view.IsGround = true;
        view.Mesh = newMesh;
        return newMesh;
    }

    /// <summary>Adjusts the shown dirt to the texture. Returns false if the mesh shows the texture already.</summary>
    /// <param name="share">1: at once; below 1: this share of the difference, for a smooth transition</param>
    bool FollowTexture(float share)
    {
        if (shownVersion == Texture.Version && shownClip == Clip) return false;
        var isMoving = false;
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns; x++)
            {
                ref var shown = ref shownDirt[y * Columns + x];
                var difference = DirtAround(x, y) - shown;
                shown += difference * share;
                if (MathF.Abs(difference) > MinVisibleDifference) isMoving = true;
            }
        if (!isMoving)
        {
            shownVersion = Texture.Version;
            shownClip = Clip;
        }
        return true;
    }

    /// <summary>Returns the mean dirt of a pixel and its neighbours, which rounds the edges of the mud.</summary>
    float DirtAround(int x, int y)
    {
        var sum = 0f;
        for (var j = -1; j <= 1; j++)
            for (var i = -1; i <= 1; i++)
            {
                var pixel = Texture[Math.Clamp(x + i, 0, Columns - 1), Math.Clamp(y + j, 0, Rows - 1)];
                var dirt = pixel.Alpha / 255f * (1 - pixel.Red / 255f);
                sum += Math.Max(0, dirt - Clip);
            }
        return sum / 9;
    }

    /// <summary>Sets position, normal and colour of all vertices from the shown dirt.</summary>
    void ShapeMesh(Mesh mesh)
    {
        for (var i = 0; i < heights.Length; i++)
            heights[i] = float.Lerp(-HiddenDepth, Depth * fullHeights[i], Ease.OutCubic(shownDirt[i]));

        var spacing = Size / new Vector2(Columns - 1, Rows - 1); // distance between neighbouring vertices along x and z
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns; x++)
            {
                var height = HeightAt(x, y);
                var normal = NormalAt(x, y, spacing);
                var storedNormal = normal * sbyte.MaxValue; // a vertex stores its normal in signed bytes
                var thickness = Math.Clamp(height / Depth * 1.3f, 0, 1); // 1 from about three quarters of the depth on
                var colour = Wet(Colours.Thin.Mix(Colours.Thick, thickness), normal);
                mesh.Vertices[y * Columns + x] = new Vertex
                {
                    Position = new Vector3(x * spacing.X - Size.X / 2, height, y * spacing.Y - Size.Y / 2),
                    NormalX = (sbyte)storedNormal.X, NormalY = (sbyte)storedNormal.Y, NormalZ = (sbyte)storedNormal.Z,
                    Red = (byte)(colour.R * 255), Green = (byte)(colour.G * 255), Blue = (byte)(colour.B * 255), Alpha = 255,
                };
            }
    }

    /// <summary>Returns the normal of the mud at a vertex, computed from the heights of the neighbouring vertices.</summary>
    Vector3 NormalAt(int x, int y, Vector2 spacing)
    {
        var slopeX = (HeightAt(x + 1, y) - HeightAt(x - 1, y)) / (2 * spacing.X);
        var slopeZ = (HeightAt(x, y + 1) - HeightAt(x, y - 1)) / (2 * spacing.Y);
        return Vector3.Normalize(new Vector3(-slopeX, 1, -slopeZ));
    }

    /// <summary>Returns the height of a vertex. Outside the mesh, returns the height of the nearest vertex.</summary>
    float HeightAt(int x, int y) => heights[Math.Clamp(y, 0, Rows - 1) * Columns + Math.Clamp(x, 0, Columns - 1)];

    /// <summary>
    /// Returns the height of thick mud at a place, from 0.2 to 1. It lies in round heaps of different heights, which run into each
    /// other. The distance between two heaps is about 1.
    /// </summary>
    public static float HeapHeight(Vector2 place)
    {
        const float softness = 7; // the larger, the narrower are the valleys between the heaps
        var middleColumn = (int)MathF.Floor(place.X);
        var middleRow = (int)MathF.Floor(place.Y);
        var sum = 0f;
        for (var row = middleRow - 1; row <= middleRow + 1; row++)
            for (var column = middleColumn - 1; column <= middleColumn + 1; column++)
            {
                // one heap in each square of a grid, at an irregular place
                var shift = new Vector2(MathF.Sin(column * 5.1f + row * 2.3f), MathF.Sin(column * 3.7f + row * 7.9f)) * 0.3f;
                var top = new Vector2(column + 0.5f, row + 0.5f) + shift;
                var topHeight = 0.78f + 0.1f * MathF.Sin(column * 2.9f + row * 4.3f);
                sum += MathF.Exp(softness * (topHeight - 1.25f * Vector2.DistanceSquared(place, top)));
            }
        return Math.Clamp(MathF.Log(sum) / softness, 0.2f, 1);
    }

    /// <summary>Returns the colour of wet mud: brighter where it faces the sun, with a glint where it reflects the sun.</summary>
    public static Colour Wet(Colour mud, Vector3 normal)
    {
        var reflection = Vector3.Dot(normal, glossNormal);
        var sheen = Math.Clamp((reflection - 0.95f) * 25, 0, 1);
        var glint = Math.Clamp((reflection - 0.99f) * 150, 0, 1);
        return mud.Mix(mud.Times(1.5f), 0.6f * sheen).Mix(Colour.White, 0.45f * glint);
    }
}
