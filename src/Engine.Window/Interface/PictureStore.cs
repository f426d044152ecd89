using System.Numerics;
using SkiaSharp;

namespace Engine.Window.Interface;

/// <summary>What decides how a picture looks, pixel by pixel.</summary>
readonly record struct PictureKey(object Source, Vector2 Size, float Scale, bool IsGrey = false, int Detail = 0);

/// <summary>A painted picture. Its margin is the width, in pixels, of what lies around the element on each side.</summary>
sealed class Picture(Spot spot, int margin)
{
    public Spot Spot => spot;
    public int Margin => margin;
    public int Width => spot.Width - 2 * margin;
    public int Height => spot.Height - 2 * margin;

    /// <summary>
    /// How much of the margin is drawn: up to the middle of its last pixel. From there on a turned or scaled picture would
    /// mix in what lies beside it in the atlas.
    /// </summary>
    public float Reach => margin - 0.5f;

    public long LastUse { get; set; }
}

/// <summary>
/// Paints each picture once, at the window's true pixels. When there are too many, those not on the screen are forgotten.
/// </summary>
sealed class PictureStore
{
    const int MostPixels = 12_000_000, FramesBetweenLooks = Time.FramesPerSecond;

    /// <summary>Empty pixels around each picture, into which its edges run out softly.</summary>
    const int Rim = 1;

    /// <summary>As the eye sees brightness, a little paler and warmer.</summary>
    static readonly SKColorFilter grey = SKColorFilter.CreateColorMatrix(
    [
        0.239f, 0.470f, 0.091f, 0, 0.155f,
        0.239f, 0.470f, 0.091f, 0, 0.14f,
        0.239f, 0.470f, 0.091f, 0, 0.11f,
        0, 0, 0, 1, 0,
    ]);

    readonly Atlas atlas = new();
    readonly Dictionary<PictureKey, Picture> pictures = [];
    readonly List<PictureKey> old = [];
    long frame, pixels;

    public AtlasPage AnyPage => atlas.AnyPage;

    public void BeginFrame()
    {
        if (++frame % FramesBetweenLooks == 0 && pixels > MostPixels) DropUnused();
    }

    /// <summary>Paints in canvas units from the element's upper left corner.</summary>
    public Picture Get(in PictureKey key, float room, Action<SKCanvas, PictureKey> paint)
    {
        if (!pictures.TryGetValue(key, out var picture)) pictures[key] = picture = Paint(key, room, paint);
        picture.LastUse = frame;
        return picture;
    }

    Picture Paint(in PictureKey key, float room, Action<SKCanvas, PictureKey> paint)
    {
        var margin = (int)MathF.Ceiling(room * key.Scale) + Rim;
        var (width, height) = (Pixels(key.Size.X * key.Scale), Pixels(key.Size.Y * key.Scale));
        using var bitmap = new SKBitmap(width + 2 * margin, height + 2 * margin, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(margin, margin);
        canvas.Scale(width / key.Size.X, height / key.Size.Y);
        using var greying = new SKPaint { ColorFilter = grey };
        if (key.IsGrey) canvas.SaveLayer(greying);
        paint(canvas, key);
        if (key.IsGrey) canvas.Restore();
        canvas.Flush();
        pixels += bitmap.Width * bitmap.Height;
        return new Picture(atlas.Add(bitmap), margin);
    }

    void DropUnused()
    {
        old.Clear();
        foreach (var (key, picture) in pictures)
            if (frame - picture.LastUse > FramesBetweenLooks) old.Add(key);
        foreach (var key in old)
        {
            pictures.Remove(key, out var picture);
            pixels -= picture!.Spot.Width * picture.Spot.Height;
            atlas.Remove(picture.Spot);
        }
    }

    /// <summary>Whole pixels, so that edges are sharp on all sides.</summary>
    static int Pixels(float length) => Math.Max(1, (int)MathF.Round(length));
}
