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
        if (Find(ray) is not { } middle) return -1;
        var found = 0;
        var (left, bottom) = (middle.X - CurrentBrush.Width / 2, middle.Y - CurrentBrush.Height / 2);
        for (var y = Math.Max(0, -bottom); y < Math.Min(CurrentBrush.Height, WorkTexture.Height - bottom); y++)
            for (var x = Math.Max(0, -left); x < Math.Min(CurrentBrush.Width, WorkTexture.Width - left); x++)
            {
                var brush = CurrentBrush[x, y];
                ref var point = ref WorkTexture[left + x, bottom + y];
                if (brush.Red < BrushRed || brush.Alpha < BrushAlpha || point.Alpha == 0) continue;
                if (point.Alpha >= Dirty) found = 1;
                point = clearAlpha ? point with { Alpha = (byte)(255 - brush.Red) } : point with { Red = brush.Red };
            }
        WorkTexture.Apply();
        return found;
    }

    /// <summary>The point of the picture under a ray.</summary>
    (int X, int Y)? Find(Ray ray)
    {
        foreach (var hit in Rays.All(ray))
            if (hit.Object == PlaneRenderer.Object) return ((int)(hit.Coordinate.X * WorkTexture.Width), (int)(hit.Coordinate.Y * WorkTexture.Height));
        return null;
    }
}
