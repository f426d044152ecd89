namespace Game.Trips.Cleaning;

/// <summary>
/// Wipes dirt off a surface: wherever a ray meets it, a brush is pressed into a copy of its dirt. The dirt is the alpha of the
/// copy; a brush either clears it, or marks in red what was washed.
/// </summary>
public sealed class RayErase : Component
{
    /// <summary>From here on a point is dirty.</summary>
    public const byte Dirty = 64;

    /// <summary>From here on a brush leaves a trace.</summary>
    const byte BrushRed = 204, BrushAlpha = 26;

    /// <summary>Shows the copy. Its object has the collider that the rays must meet.</summary>
    public MudLayer PlaneRenderer { get; set; } = null!;

    /// <summary>The dirt at the beginning. Never written.</summary>
    public Texture SourceTexture { get; set; } = null!;

    /// <summary>The first is used unless somebody chooses another.</summary>
    public Texture[] Brushes { get; set; } = [];

    /// <summary>The copy that all strokes change. Each visit begins with a new one.</summary>
    public Texture WorkTexture => field ??= BlendTextures(SourceTexture, SourceTexture);
    public Texture CurrentBrush { get => field ??= Brushes[0]; private set; }

    protected override void Started() => PlaneRenderer.Texture = WorkTexture;

    /// <summary>A new picture: the overlay covers the base as far as its alpha says.</summary>
    public static Texture BlendTextures(Texture below, Texture overlay)
    {
        var blend = new Texture(below.Width, below.Height);
        for (var i = 0; i < blend.Pixels.Length; i++)
        {
            var (a, b) = (below.Pixels[i], overlay.Pixels[i]);
            blend.Pixels[i] = new(Mix(a.Red, b.Red), Mix(a.Green, b.Green), Mix(a.Blue, b.Blue), Mix(a.Alpha, b.Alpha));

            byte Mix(byte from, byte to) => (byte)(from + MathF.Round((to - from) * b.Alpha / 255f));
        }
        return blend;
    }

    /// <summary>Erases with another brush, and keeps it. True when the ray met the surface.</summary>
    public bool EraseWithBrush(Ray ray, int brushIndex)
    {
        CurrentBrush = Brushes[brushIndex];
        return StrokeAtRay(ray, clearAlpha: true) >= 0;
    }

    /// <summary>1 when there was dirt under the brush, 0 when there was none, -1 when the ray missed the surface.</summary>
    /// <param name="clearAlpha">false: only marks the dirt as washed</param>
    public int StrokeAtRay(Ray ray, bool clearAlpha)
    {
        var found = 0;
        var isHit = Touch(ray, (CurrentBrush.Width, CurrentBrush.Height), (int x, int y, ref Pixel point) =>
        {
            var brush = CurrentBrush[x, y];
            if (brush.Red < BrushRed || brush.Alpha < BrushAlpha) return;
            if (point.Alpha >= Dirty) found = 1;
            point = clearAlpha ? point with { Alpha = (byte)(255 - brush.Red) } : point with { Red = brush.Red };
        });
        return isHit ? found : -1;
    }

    /// <summary>Size of what can be seen of the second brush, which is the large one.</summary>
    public (int Width, int Height) BrushExtent()
    {
        var brush = Brushes[1];
        var (left, bottom, right, top) = (brush.Width, brush.Height, 0, 0);
        for (var y = 0; y < brush.Height; y++)
            for (var x = 0; x < brush.Width; x++)
                if (brush[x, y].Alpha >= BrushAlpha)
                    (left, bottom, right, top) = (Math.Min(left, x), Math.Min(bottom, y), Math.Max(right, x + 1), Math.Max(top, y + 1));
        return (Math.Max(0, right - left), Math.Max(0, top - bottom));
    }

    /// <summary>Clears a whole rectangle of the large brush's size. True when a good part of it was dirty.</summary>
    /// <param name="edgeColumns">width of the two edges of which the caller wants to know whether mud comes over them</param>
    public bool ScrapeRect(Ray ray, int edgeColumns, out bool leftEdgeDirty, out bool rightEdgeDirty, out bool anyDirt)
    {
        const float muchOfEdge = 0.05f, muchOfAll = 0.15f;
        var size = BrushExtent();
        var (all, left, right) = (0, 0, 0);
        Touch(ray, size, (int x, int _, ref Pixel point) =>
        {
            if (point.Alpha >= Dirty)
            {
                all++;
                if (x < edgeColumns) left++;
                else if (x > size.Width - edgeColumns) right++;
            }
            point = point with { Alpha = 0 };
        });
        float edge = edgeColumns * size.Height;
        (leftEdgeDirty, rightEdgeDirty, anyDirt) = (left > muchOfEdge * edge, right > muchOfEdge * edge, all > 0);
        return all > muchOfAll * size.Width * size.Height;
    }

    /// <summary>Where a ray meets the surface, whatever lies over it.</summary>
    public RayHit? HitBy(Ray ray) => Rays.All(ray).Where(hit => hit.Object == PlaneRenderer.Object).Cast<RayHit?>().FirstOrDefault();

    public delegate void Change(int x, int y, ref Pixel point);

    /// <summary>Changes every point that is not clear in a rectangle around the place where the ray meets the surface. False when it misses.</summary>
    bool Touch(Ray ray, (int Width, int Height) size, Change change)
    {
        if (HitBy(ray) is not { Coordinate: var place }) return false;
        Touch(WorkTexture, place, size, change);
        return true;
    }

    /// <summary>Changes every point that is not clear in a rectangle around a place of a picture.</summary>
    public static void Touch(Texture picture, Vector2 place, (int Width, int Height) size, Change change)
    {
        var left = (int)(place.X * picture.Width) - size.Width / 2;
        var bottom = (int)(place.Y * picture.Height) - size.Height / 2;
        for (var y = Math.Max(0, -bottom); y < Math.Min(size.Height, picture.Height - bottom); y++)
            for (var x = Math.Max(0, -left); x < Math.Min(size.Width, picture.Width - left); x++)
                if (picture[left + x, bottom + y].Alpha > 0) change(x, y, ref picture[left + x, bottom + y]);
        picture.Apply();
    }
}
