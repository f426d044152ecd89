namespace Game.Trips.Cleaning;

/// <summary>
/// Wipes dirt off a surface. The dirt is the alpha channel of a texture. Where a ray hits the surface, a brush is stamped into a copy
/// of that texture: it either clears the alpha, or marks pixels as washed in the red channel.
/// </summary>
public sealed class RayErase : Component
{
    /// <summary>Minimum alpha of a pixel that counts as dirty.</summary>
    public const byte MinDirtyAlpha = 64;

    /// <summary>A pixel of a brush has an effect only if both of these channels reach their minimum.</summary>
    const byte MinBrushRed = 204, MinBrushAlpha = 26;

    /// <summary>Results of <see cref="StrokeAtRay"/>.</summary>
    public const int RayMissed = -1, NoDirtFound = 0, DirtFound = 1;

    /// <summary>Shows <see cref="WorkTexture"/>. Rays must hit the collider of its object.</summary>
    public MudLayer PlaneRenderer { get; set; } = null!;

    /// <summary>The dirt at the start. Never changed.</summary>
    public Texture SourceTexture { get; set; } = null!;

    /// <summary>At least two: the default brush, then the large one. The red channel of a brush is its strength.</summary>
    public Texture[] Brushes { get; set; } = [];

    /// <summary>Copy of <see cref="SourceTexture"/> that the strokes modify. Never saved, so each visit starts with all the dirt.</summary>
    public Texture WorkTexture => field ??= BlendTextures(SourceTexture, SourceTexture);
    public Texture CurrentBrush { get => field ??= Brushes[0]; private set; }

    protected override void Started() => PlaneRenderer.Texture = WorkTexture;

    /// <summary>
    /// Returns a new texture with the overlay alpha-blended over the other one. Blending a texture with itself copies it.
    /// </summary>
    public static Texture BlendTextures(Texture below, Texture overlay)
    {
        var blend = new Texture(below.Width, below.Height);
        for (var i = 0; i < blend.Pixels.Length; i++)
        {
            var lower = below.Pixels[i];
            var upper = overlay.Pixels[i];
            blend.Pixels[i] = new(
                Mix(lower.Red, upper.Red, upper.Alpha),
                Mix(lower.Green, upper.Green, upper.Alpha),
                Mix(lower.Blue, upper.Blue, upper.Alpha),
                Mix(lower.Alpha, upper.Alpha, upper.Alpha));
        }
        return blend;

        static byte Mix(byte from, byte to, byte alpha) => (byte)(from + MathF.Round((to - from) * alpha / 255f));
    }

    /// <summary>Switches to another brush and erases with it. Returns whether the ray hit the surface.</summary>
    public bool EraseWithBrush(Ray ray, int brushIndex)
    {
        CurrentBrush = Brushes[brushIndex];
        return StrokeAtRay(ray, clearAlpha: true) != RayMissed;
    }

    /// <summary>
    /// Stamps the current brush where the ray hits the surface. Returns <see cref="DirtFound"/> if there was dirt under the brush,
    /// otherwise <see cref="NoDirtFound"/> or <see cref="RayMissed"/>.
    /// </summary>
    /// <param name="clearAlpha">true removes the dirt, false only marks it as washed</param>
    public int StrokeAtRay(Ray ray, bool clearAlpha)
    {
        var hasFoundDirt = false;
        var isHit = ChangePixelsAt(ray, (CurrentBrush.Width, CurrentBrush.Height), Stamp);
        if (!isHit) return RayMissed;
        return hasFoundDirt ? DirtFound : NoDirtFound;

        void Stamp(int x, int y, ref Pixel pixel)
        {
            var brush = CurrentBrush[x, y];
            var strength = brush.Red;
            if (strength < MinBrushRed || brush.Alpha < MinBrushAlpha) return;
            if (pixel.Alpha >= MinDirtyAlpha) hasFoundDirt = true;
            if (clearAlpha) pixel = pixel with { Alpha = (byte)(255 - strength) }; // always below MinDirtyAlpha
            else pixel = pixel with { Red = strength };
        }
    }

    /// <summary>Returns the size of the visible part of the large brush, in pixels.</summary>
    public (int Width, int Height) BrushExtent()
    {
        var brush = Brushes[1];
        // the bounds of the visible pixels: each one extends them
        var (left, bottom) = (brush.Width, brush.Height);
        var (right, top) = (0, 0);
        for (var y = 0; y < brush.Height; y++)
            for (var x = 0; x < brush.Width; x++)
            {
                if (brush[x, y].Alpha < MinBrushAlpha) continue;
                left = Math.Min(left, x);
                bottom = Math.Min(bottom, y);
                right = Math.Max(right, x + 1);
                top = Math.Max(top, y + 1);
            }
        return (Math.Max(0, right - left), Math.Max(0, top - bottom));
    }

    /// <summary>
    /// Removes the dirt from a rectangle where the ray hits the surface. Its size is <see cref="BrushExtent"/>. Returns whether more than
    /// 15% of it was dirty.
    /// </summary>
    /// <param name="edgeColumns">width of the rectangle's left edge, in pixels; the right edge is one pixel narrower</param>
    /// <param name="leftEdgeDirty">whether more than 5% of the left edge was dirty</param>
    /// <param name="rightEdgeDirty">whether more than 5% of the right edge was dirty</param>
    /// <param name="anyDirt">whether at least one pixel was dirty</param>
    public bool ScrapeRect(Ray ray, int edgeColumns, out bool leftEdgeDirty, out bool rightEdgeDirty, out bool anyDirt)
    {
        const float minDirtyShareOfEdge = 0.05f, minDirtyShare = 0.15f;
        var size = BrushExtent();
        int dirtyPixels = 0, dirtyLeft = 0, dirtyRight = 0;
        ChangePixelsAt(ray, size, CountAndClear);
        float edgePixels = edgeColumns * size.Height;
        leftEdgeDirty = dirtyLeft > minDirtyShareOfEdge * edgePixels;
        rightEdgeDirty = dirtyRight > minDirtyShareOfEdge * edgePixels;
        anyDirt = dirtyPixels > 0;
        return dirtyPixels > minDirtyShare * size.Width * size.Height;

        void CountAndClear(int x, int _, ref Pixel pixel)
        {
            if (pixel.Alpha >= MinDirtyAlpha)
            {
                dirtyPixels++;
                if (x < edgeColumns) dirtyLeft++;
                else if (x > size.Width - edgeColumns) dirtyRight++;
            }
            pixel = pixel with { Alpha = 0 };
        }
    }

    /// <summary>Returns where a ray hits the surface, even if something covers it; null if it misses.</summary>
    public RayHit? HitBy(Ray ray) =>
        Rays.All(ray).Where(hit => hit.Object == PlaneRenderer.Object).Cast<RayHit?>().FirstOrDefault();

    /// <summary>Changes a pixel of a texture. x and y are its position within the rectangle being changed.</summary>
    public delegate void PixelChange(int x, int y, ref Pixel point);

    /// <summary>Calls <see cref="ChangePixels"/> around the place where the ray hits the surface. Returns false if it misses.</summary>
    bool ChangePixelsAt(Ray ray, (int Width, int Height) size, PixelChange change)
    {
        if (HitBy(ray) is not { } hit) return false;
        ChangePixels(WorkTexture, hit.TextureCoordinate, size, change);
        return true;
    }

    /// <summary>Changes the pixels in a rectangle of a texture, except those whose alpha is 0.</summary>
    /// <param name="place">texture coordinates of the rectangle's centre, 0 to 1</param>
    /// <param name="size">in pixels; parts outside the texture are ignored</param>
    public static void ChangePixels(Texture picture, Vector2 place, (int Width, int Height) size, PixelChange change)
    {
        var left = (int)(place.X * picture.Width) - size.Width / 2;
        var bottom = (int)(place.Y * picture.Height) - size.Height / 2;

        // the columns and rows of the rectangle that lie inside the texture
        var (firstX, endX) = (Math.Max(0, -left), Math.Min(size.Width, picture.Width - left));
        var (firstY, endY) = (Math.Max(0, -bottom), Math.Min(size.Height, picture.Height - bottom));
        for (var y = firstY; y < endY; y++)
            for (var x = firstX; x < endX; x++)
            {
                ref var pixel = ref picture[left + x, bottom + y];
                if (pixel.Alpha > 0) change(x, y, ref pixel);
            }
        picture.Apply();
    }
}
