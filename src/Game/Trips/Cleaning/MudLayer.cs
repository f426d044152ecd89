namespace Game.Trips.Cleaning;

/// <summary>
/// Shows the mud on a floor as a mesh whose height follows the dirt in a texture: alpha says how dirty a pixel is, red how much of that has
/// been washed off. When dirt disappears from the texture, the mesh sinks smoothly and uncovers the floor. The mud becomes flat and
/// transparent towards its edges and in narrow leftover strips.
/// </summary>
public sealed class MudLayer : Component
{
    /// <summary>How fast the displayed dirt follows the texture, as a share of the difference per second.</summary>
    const float FollowRate = 16;

    /// <summary>Smaller differences between the displayed dirt and the texture are invisible.</summary>
    const float MinVisibleDifference = 0.004f;

    /// <summary>Height and opacity of the thinnest mud.</summary>
    const float FilmHeight = 0.02f, FilmOpacity = 0.62f;

    /// <summary>Size of the round heaps that the mud forms, in pixels of the texture.</summary>
    const float HeapSize = 14;

    /// <summary>Distance from the edge at which mud reaches its full height, in pixels of the texture.</summary>
    const int SlopeWidth = 7;

    /// <summary>Maximum random offset of a vertex from its pixel, in pixels. It makes the edges of straight cuts ragged.</summary>
    const float Raggedness = 0.6f;

    /// <summary>Surface normal at which wet mud reflects the sun towards the player: on the sunny side of a heap, near its top.</summary>
    static readonly Vector3 sheenNormal = Vector3.Normalize(new(-0.24f, 0.86f, -0.36f));

    /// <summary>Has one vertex per pixel of the texture, in the same order.</summary>
    [NotCopied] Mesh? mesh;

    // The following arrays have one value per pixel.
    [NotCopied] float[] dirt = []; // follows the texture smoothly; 0: clean, 1: completely dirty
    [NotCopied] float[] rowMeans = []; // mean dirt within SlopeWidth to the left and right; only used to compute areaMeans
    [NotCopied] float[] areaMeans = []; // mean dirt within SlopeWidth in all directions
    [NotCopied] float[] heapHeights = []; // heights of thick mud, relative to Depth

    // The Texture.Version and Clip that the mesh already shows. Nothing is recomputed until one of them changes.
    [NotCopied] int shownVersion = -1;
    [NotCopied] float shownClip = -1;

    public Texture Texture { get; set; } = null!;

    /// <summary>Extent along x and z, centred on the object.</summary>
    public Vector2 Size { get; set; }
    public float Depth { get; set; } = 0.3f;

    /// <summary>Colours of thick and thin mud, blended for anything in between.</summary>
    public (Colour Thick, Colour Thin) Colours { get; set; }

    /// <summary>Subtracted from the dirt of every pixel, 0 to 1. Dirt weaker than this disappears; at 1 all of it does.</summary>
    public float Clip { get; set; }

    int Columns => Texture.Width;
    int Rows => Texture.Height;

    /// <summary>Distance between neighbouring pixels along x and z.</summary>
    Vector2 Spacing => Size / new Vector2(Columns - 1, Rows - 1);

    /// <summary>Returns the current height of the mud at a point; 0 if there is none.</summary>
    /// <param name="point">x and z, relative to the middle of the layer</param>
    public float SurfaceAt(Vector2 point)
    {
        if (mesh == null) return 0;
        var pixel = (point + Size / 2) / Spacing;
        return HeightAt(mesh, (int)MathF.Round(pixel.X), (int)MathF.Round(pixel.Y));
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

    /// <summary>Creates the mesh and prepares the arrays. <see cref="ShapeMesh"/> then gives the mesh its heights and colours.</summary>
    Mesh BuildMesh()
    {
        var pixelCount = Columns * Rows;
        dirt = new float[pixelCount];
        rowMeans = new float[pixelCount];
        areaMeans = new float[pixelCount];
        heapHeights = new float[pixelCount];
        var vertices = new Vertex[pixelCount];
        var random = new Random(0);
        for (var i = 0; i < pixelCount; i++)
        {
            var pixel = new Vector2(i % Columns, i / Columns);
            heapHeights[i] = HeapHeight(pixel / HeapSize);

            var randomShare = new Vector2(random.NextSingle(), random.NextSingle());
            var shift = (randomShare * 2 - Vector2.One) * Raggedness;
            var fromCorner = Vector2.Clamp((pixel + shift) * Spacing, Vector2.Zero, Size);
            var fromCentre = fromCorner - Size / 2;
            vertices[i].Position = new Vector3(fromCentre.X, Depth, fromCentre.Y);
        }
        vertices[0].Position.Y = 0; // heights from 0 to Depth give the mesh its bounds; ShapeMesh sets the real heights
        FollowTexture(share: 1); // the mesh starts with all the dirt, without a transition

        var newMesh = new Mesh(vertices, ConnectVertices());
        var view = Object.Add<MeshView>();
        view.IsGround = true;
        view.Mesh = newMesh;
        return newMesh;
    }

    /// <summary>Returns the indices of the mesh: two triangles for each square of four neighbouring vertices.</summary>
    int[] ConnectVertices()
    {
        var indices = new List<int>();
        for (var y = 0; y < Rows - 1; y++)
            for (var x = 0; x < Columns - 1; x++)
            {
                var corner = y * Columns + x;
                var right = corner + 1;
                var above = corner + Columns;
                indices.AddRange([corner, above, right, right, above, above + 1]);
            }
        return [.. indices];
    }

    /// <summary>Moves the displayed dirt towards the texture. Returns false if the mesh is already up to date.</summary>
    /// <param name="share">share of the difference to apply: 1 for all of it, less for a smooth transition</param>
    bool FollowTexture(float share)
    {
        if (shownVersion == Texture.Version && shownClip == Clip) return false;
        var pixels = Texture.Pixels;
        var isMoving = false;
        for (var i = 0; i < dirt.Length; i++)
        {
            var pixel = pixels[i];
            var washedShare = pixel.Red / 255f;
            var strength = Math.Max(0, pixel.Alpha / 255f * (1 - washedShare) - Clip);
            var difference = Ease.OutCubic(strength) - dirt[i]; // the easing makes even weak dirt visible
            dirt[i] += difference * share;
            if (MathF.Abs(difference) > MinVisibleDifference) isMoving = true;
        }

        // the mean of an area is the mean of the means of its rows
        for (var y = 0; y < Rows; y++) AverageLine(dirt, rowMeans, first: y * Columns, step: 1, length: Columns);
        for (var x = 0; x < Columns; x++) AverageLine(rowMeans, areaMeans, first: x, step: Columns, length: Rows);

        if (!isMoving)
        {
            shownVersion = Texture.Version;
            shownClip = Clip;
        }
        return true;
    }

    /// <summary>
    /// Computes a moving average along one row or column, over up to <see cref="SlopeWidth"/> values on either side. Beyond the ends of the
    /// line, its first and last values are repeated.
    /// </summary>
    /// <param name="first">index of the first value</param>
    /// <param name="step">index distance between neighbouring values</param>
    static void AverageLine(float[] values, float[] means, int first, int step, int length)
    {
        var sum = 0f; // of the values in the window, which is first centred on the first value
        for (var i = -SlopeWidth; i <= SlopeWidth; i++) sum += values[first + Math.Clamp(i, 0, length - 1) * step];

        for (var i = 0; i < length; i++)
        {
            means[first + i * step] = sum / (2 * SlopeWidth + 1);
            // moves the window on by one value
            var added = Math.Min(i + SlopeWidth + 1, length - 1);
            var dropped = Math.Max(i - SlopeWidth, 0);
            sum += values[first + added * step] - values[first + dropped * step];
        }
    }

    /// <summary>Updates the height, normal and colour of all vertices from the displayed dirt.</summary>
    void ShapeMesh(Mesh mesh)
    {
        for (var i = 0; i < dirt.Length; i++)
        {
            var height = float.Lerp(FilmHeight, Depth * heapHeights[i], ThicknessAt(i));
            mesh.Vertices[i].Position.Y = height * PresenceAt(i);
        }
        var spacing = Spacing;
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns; x++)
            {
                var i = y * Columns + x;
                ref var vertex = ref mesh.Vertices[i];
                var normal = NormalAt(mesh, x, y, spacing);

                var relativeHeight = vertex.Position.Y / Depth;
                var thickShare = Math.Clamp(relativeHeight * 1.8f - 0.6f, 0, 1); // the mud is also thin between the heaps
                var colour = Wet(Colours.Thin.Mix(Colours.Thick, thickShare), normal);
                var opacity = PresenceAt(i) * Math.Min(1, FilmOpacity + 2.5f * relativeHeight); // the floor shows through thin mud

                var storedNormal = normal * sbyte.MaxValue; // a vertex stores its normal in signed bytes
                vertex = vertex with
                {
                    NormalX = (sbyte)storedNormal.X, NormalY = (sbyte)storedNormal.Y, NormalZ = (sbyte)storedNormal.Z,
                    Red = (byte)(colour.R * 255), Green = (byte)(colour.G * 255), Blue = (byte)(colour.B * 255),
                    Alpha = (byte)(opacity * 255),
                };
            }
    }

    /// <summary>Returns how fully mud covers the floor, 0 to 1. A quarter of the maximum dirt already covers it.</summary>
    float PresenceAt(int pixel) => Math.Min(1, dirt[pixel] * 4);

    /// <summary>Returns how thick the mud is: 0 at its edges and in narrow strips, 1 far inside.</summary>
    float ThicknessAt(int pixel)
    {
        var inside = areaMeans[pixel] * 2 - 0.9f; // at a straight edge, half of the area around a pixel is dirty
        return Ease.InOutSine(Math.Clamp(inside, 0, 1));
    }

    /// <summary>Returns the normal of the mud at a vertex, computed from the heights of the neighbouring vertices.</summary>
    Vector3 NormalAt(Mesh mesh, int x, int y, Vector2 spacing)
    {
        var slopeX = (HeightAt(mesh, x + 1, y) - HeightAt(mesh, x - 1, y)) / (2 * spacing.X);
        var slopeZ = (HeightAt(mesh, x, y + 1) - HeightAt(mesh, x, y - 1)) / (2 * spacing.Y);
        return Vector3.Normalize(new Vector3(-slopeX, 1, -slopeZ));
    }

    /// <summary>Returns the height of a vertex, or of the nearest one for a position outside the mesh.</summary>
    float HeightAt(Mesh mesh, int x, int y)
    {
        var pixel = Math.Clamp(y, 0, Rows - 1) * Columns + Math.Clamp(x, 0, Columns - 1);
        return mesh.Vertices[pixel].Position.Y;
    }

    /// <summary>
    /// Returns the height of thick mud at a position, from 0.2 to 1. The mud forms round heaps of different heights, which merge into each
    /// other and are about 1 apart.
    /// </summary>
    public static float HeapHeight(Vector2 place)
    {
        // The height is a smooth maximum of the nearest nine heaps: the logarithm of a sum of exponentials, which has no sharp valleys.
        const float softness = 7; // higher values make the valleys between the heaps narrower
        var middleColumn = (int)MathF.Floor(place.X);
        var middleRow = (int)MathF.Floor(place.Y);
        var sum = 0f;
        for (var row = middleRow - 1; row <= middleRow + 1; row++)
            for (var column = middleColumn - 1; column <= middleColumn + 1; column++)
            {
                // one heap per square of a grid, at an irregular position; the sines serve as random numbers that never change
                var shift = new Vector2(MathF.Sin(column * 5.1f + row * 2.3f), MathF.Sin(column * 3.7f + row * 7.9f)) * 0.3f;
                var top = new Vector2(column + 0.5f, row + 0.5f) + shift;
                var topHeight = 0.78f + 0.1f * MathF.Sin(column * 2.9f + row * 4.3f);
                var heightHere = topHeight - 1.25f * Vector2.DistanceSquared(place, top);
                sum += MathF.Exp(softness * heightHere);
            }
        return Math.Clamp(MathF.Log(sum) / softness, 0.2f, 1);
    }

    /// <summary>Returns the colour of wet mud, with a faint sheen where it reflects the sun.</summary>
    public static Colour Wet(Colour mud, Vector3 normal)
    {
        var reflection = Vector3.Dot(normal, sheenNormal);
        var sheen = Math.Clamp((reflection - 0.95f) * 20, 0, 1); // none up to a reflection of 0.95, full at 1
        return mud.Times(1 + 0.14f * sheen);
    }
}
