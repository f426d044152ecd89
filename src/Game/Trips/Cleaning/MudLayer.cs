namespace Game.Trips.Cleaning;

/// <summary>
/// Shows the mud on a floor as a mesh that is higher where a texture is dirtier. Alpha says how dirty a pixel is, red how much of
/// that was washed off. When dirt disappears from the texture, the mesh sinks smoothly and uncovers the floor. Towards its edges the mud
/// gets flat and see-through, and so do narrow strips that are left over.
/// </summary>
public sealed class MudLayer : Component
{
    /// <summary>Speed at which the shown dirt follows the texture: share of the difference per second.</summary>
    const float FollowRate = 16;

    /// <summary>Smaller differences between the shown dirt and the texture cannot be seen.</summary>
    const float MinVisibleDifference = 0.004f;

    /// <summary>Where there is no mud, the mesh lies this far below the floor, which hides it.</summary>
    const float HiddenDepth = 0.06f;

    /// <summary>Height of the thinnest mud.</summary>
    const float FilmHeight = 0.02f;

    /// <summary>Size of the round heaps in which the mud lies, in pixels of the texture.</summary>
    const float HeapSize = 14;

    /// <summary>Distance from the edge at which mud reaches its full height, in pixels of the texture.</summary>
    const int SlopeWidth = 7;

    /// <summary>Normal at which wet mud reflects the sun to the player: on the sunny side of a heap, near its top.</summary>
    static readonly Vector3 sheenNormal = Vector3.Normalize(new(-0.24f, 0.86f, -0.36f));

    [NotCopied] Mesh? mesh;

    // Each pixel of the texture has a vertex in the mesh, and a value in each of these arrays.
    [NotCopied] int[] sources = []; // the pixel that a vertex shows: one nearby, so that straight cuts get ragged edges
    [NotCopied] float[] dirt = []; // of the texture; 0: clean, 1: completely dirty
    [NotCopied] float[] shownDirt = []; // follows the texture smoothly
    [NotCopied] float[] meanDirt = []; // of the pixels within SlopeWidth
    [NotCopied] float[] scratch = []; // between the two steps of a mean
    [NotCopied] float[] fullHeights = []; // heights of thick mud, as shares of Depth
    [NotCopied] float[] grain = []; // irregular, from 0 to 1
    [NotCopied] float[] heights = []; // current heights of the vertices

    // Texture.Version and Clip when the mesh was last adjusted to them. Nothing is computed until one of them changes.
    [NotCopied] int shownVersion = -1;
    [NotCopied] float shownClip = -1;

    public Texture Texture { get; set; } = null!;

    /// <summary>Extent along x and z, centred on the object.</summary>
    public Vector2 Size { get; set; }
    public float Depth { get; set; } = 0.3f;

    /// <summary>Colours of thick and of thin mud. Mud in between gets a mixture.</summary>
    public (Colour Thick, Colour Thin) Colours { get; set; }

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
        dirt = new float[pixelCount];
        shownDirt = new float[pixelCount];
        meanDirt = new float[pixelCount];
        scratch = new float[pixelCount];
        heights = new float[pixelCount];
        sources = new int[pixelCount];
        fullHeights = new float[pixelCount];
        grain = new float[pixelCount];
        for (var i = 0; i < pixelCount; i++)
        {
            var (x, y) = (i % Columns, i / Columns);
            sources[i] = SourceOf(x, y);
            fullHeights[i] = HeapHeight(new Vector2(x, y) / HeapSize);
            grain[i] = 0.5f + 0.5f * MathF.Sin(MathF.Sin(x * 12.99f + y * 78.23f) * 43758);
        }
        FollowTexture(share: 1); // the mesh starts with all the dirt, without a transition

        var indices = new List<int>(); // two triangles for each square of four vertices
        for (var y = 0; y < Rows - 1; y++)
            for (var x = 0; x < Columns - 1; x++)
            {
                var corner = y * Columns + x;
                var right = corner + 1;
                var above = corner + Columns;
                var opposite = above + 1;
                var isEven = (x + y) % 2 == 0; // diagonals in turn, otherwise all grain would run in one direction
                if (isEven) indices.AddRange([corner, above, right, right, above, opposite]);
                else indices.AddRange([corner, above, opposite, corner, opposite, right]);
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

    /// <summary>Returns the pixel that a vertex shows. It is up to two pixels away, and neighbours have neighbouring ones.</summary>
    int SourceOf(int x, int y)
    {
        var shiftedX = x + MathF.Sin(y * 0.29f + MathF.Sin(x * 0.2f)) + 0.8f * MathF.Sin(y * 0.73f + 2 * MathF.Sin(y * 0.17f));
        var shiftedY = y + MathF.Sin(x * 0.31f + MathF.Sin(y * 0.2f)) + 0.8f * MathF.Sin(x * 0.67f + 2 * MathF.Sin(x * 0.19f));
        return Math.Clamp((int)MathF.Round(shiftedY), 0, Rows - 1) * Columns + Math.Clamp((int)MathF.Round(shiftedX), 0, Columns - 1);
    }

    /// <summary>Adjusts the shown dirt to the texture. Returns false if the mesh shows the texture already.</summary>
    /// <param name="share">1: at once; below 1: this share of the difference, for a smooth transition</param>
    bool FollowTexture(float share)
    {
        if (shownVersion == Texture.Version && shownClip == Clip) return false;
        var pixels = Texture.Pixels;
        for (var i = 0; i < dirt.Length; i++)
        {
            var pixel = pixels[sources[i]];
            var strength = pixel.Alpha / 255f * (1 - pixel.Red / 255f) - Clip;
            dirt[i] = Ease.OutCubic(Math.Max(0, strength)); // shows weak dirt, too
        }
        Average(dirt, reach: 1, dirt); // rounds the edges

        var isMoving = false;
        for (var i = 0; i < dirt.Length; i++)
        {
            var difference = dirt[i] - shownDirt[i];
            shownDirt[i] += difference * share;
            if (MathF.Abs(difference) > MinVisibleDifference) isMoving = true;
        }
        Average(shownDirt, SlopeWidth, meanDirt);
        if (!isMoving)
        {
            shownVersion = Texture.Version;
            shownClip = Clip;
        }
        return true;
    }

    /// <summary>Computes the mean of the square around each pixel.</summary>
    /// <param name="reach">distance from the middle of the square to its edge</param>
    void Average(float[] values, int reach, float[] means)
    {
        for (var y = 0; y < Rows; y++) AverageLine(values, scratch, y * Columns, step: 1, Columns, reach);
        for (var x = 0; x < Columns; x++) AverageLine(scratch, means, x, step: Columns, Rows, reach);
    }

    /// <summary>Computes the means along one row or column. Beyond its ends, its first and last values continue.</summary>
    static void AverageLine(float[] values, float[] means, int first, int step, int length, int reach)
    {
        var sum = 0f;
        for (var i = -reach; i <= reach; i++) sum += values[first + Math.Clamp(i, 0, length - 1) * step];
        for (var i = 0; i < length; i++)
        {
            means[first + i * step] = sum / (2 * reach + 1);
            var next = Math.Min(i + reach + 1, length - 1);
            var last = Math.Max(i - reach, 0);
            sum += values[first + next * step] - values[first + last * step];
        }
    }

    /// <summary>Sets position, normal and colour of all vertices from the shown dirt.</summary>
    void ShapeMesh(Mesh mesh)
    {
        for (var i = 0; i < heights.Length; i++)
        {
            var height = float.Lerp(FilmHeight, Depth * fullHeights[i], ThicknessAt(i));
            heights[i] = float.Lerp(-HiddenDepth, height, Math.Min(1, shownDirt[i] * 4));
        }

        var spacing = Size / new Vector2(Columns - 1, Rows - 1); // distance between neighbouring vertices along x and z
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns; x++)
            {
                var i = y * Columns + x;
                var normal = NormalAt(x, y, spacing);
                var storedNormal = normal * sbyte.MaxValue; // a vertex stores its normal in signed bytes
                var thickness = heights[i] / Depth;
                var mud = Colours.Thin.Mix(Colours.Thick, Math.Clamp(thickness * 1.8f - 0.6f, 0, 1)); // also thin between the heaps
                var colour = Wet(mud.Times(0.98f + 0.04f * grain[i]), normal);
                var crumbs = Math.Clamp(shownDirt[i] * 7 - 0.5f - 2 * grain[i], 0, 1); // below 1 only at the edge
                var opacity = Math.Clamp(0.55f + 0.15f * grain[i] + 2.5f * thickness, 0, 1);
                mesh.Vertices[i] = new Vertex
                {
                    Position = new Vector3(x * spacing.X - Size.X / 2, heights[i], y * spacing.Y - Size.Y / 2),
                    NormalX = (sbyte)storedNormal.X, NormalY = (sbyte)storedNormal.Y, NormalZ = (sbyte)storedNormal.Z,
                    Red = (byte)(colour.R * 255), Green = (byte)(colour.G * 255), Blue = (byte)(colour.B * 255),
                    Alpha = (byte)(crumbs * opacity * 255),
                };
            }
    }

    /// <summary>Returns how thick the mud is: 0 at its edges and in narrow strips, 1 far inside.</summary>
    float ThicknessAt(int pixel)
    {
        var inside = Math.Clamp(meanDirt[pixel] * 2 - 0.9f, 0, 1); // at a straight edge, half of the pixels around are dirty
        return inside * inside * (3 - 2 * inside);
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

    /// <summary>Returns the colour of wet mud, which has a faint sheen where it reflects the sun.</summary>
    public static Colour Wet(Colour mud, Vector3 normal)
    {
        var reflection = Vector3.Dot(normal, sheenNormal);
        var sheen = Math.Clamp((reflection - 0.95f) * 20, 0, 1);
        return mud.Times(1 + 0.14f * sheen);
    }
}
