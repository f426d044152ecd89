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
/// Paints each picture once, at the window's true pixels. Large ones and texts, which nobody may ever write again, are forgotten
/// soon after they were last seen; and when there are too many, all that are not on the screen.
/// </summary>
sealed class PictureStore
{
    const int MostPixels = 12_000_000, ManyPictures = 3;
    const int LargePicture = 65_000, FramesToForget = 10 * Time.FramesPerSecond;
    const int FramesBetweenLooks = Time.FramesPerSecond;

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

    /// <summary>Apart from the others, so that whole pages become free.</summary>
    readonly Atlas large = new();
    readonly Dictionary<PictureKey, Picture> pictures = [];
    readonly List<PictureKey> old = [];
    long frame, pixels;
    int paintedNow;

    /// <summary>In the last frame some picture had no time, so one has it now, however much else is new.</summary>
    bool hasWaited;

    /// <summary>So much was painted in this frame that what takes long should wait.</summary>
    public bool IsTired => paintedNow >= ManyPictures;

    /// <summary>No picture has to wait for the next frame.</summary>
    public bool IsComplete { get; private set; } = true;

    public AtlasPage AnyPage => atlas.AnyPage;

    public void BeginFrame()
    {
        (paintedNow, hasWaited, IsComplete) = (0, !IsComplete, true);
        if (++frame % FramesBetweenLooks == 0) DropUnused();
    }

    /// <summary>False when the picture takes long and should wait for a frame with less to paint.</summary>
    public bool HasTimeFor(in PictureKey key)
    {
        if (key.Source is not Sprite { TakesLong: true } || pictures.ContainsKey(key)) return true;
        IsComplete &= hasWaited || !IsTired;
        hasWaited = false;
        return IsComplete;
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
        paintedNow += key.Source is Sprite { TakesLong: true } ? ManyPictures : 1;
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
        return new Picture(AtlasFor(bitmap.Width, bitmap.Height).Add(bitmap), margin);
    }

    void DropUnused()
    {
        old.Clear();
        foreach (var (key, picture) in pictures)
        {
            var mayReturn = key.Source is not TextLayout && AtlasFor(picture.Spot.Width, picture.Spot.Height) != large;
            if (frame - picture.LastUse > (pixels > MostPixels ? FramesBetweenLooks : mayReturn ? long.MaxValue : FramesToForget)) old.Add(key);
        }
        var hasFreedPage = false;
        foreach (var key in old)
        {
            pictures.Remove(key, out var picture);
            pixels -= picture!.Spot.Width * picture.Spot.Height;
            hasFreedPage |= AtlasFor(picture.Spot.Width, picture.Spot.Height).Remove(picture.Spot);
        }
        if (hasFreedPage) SpareMemory.Release(); // a curtain fills four of them
    }

    Atlas AtlasFor(int width, int height) => width * height > LargePicture ? large : atlas;

    /// <summary>Whole pixels, so that edges are sharp on all sides.</summary>
    static int Pixels(float length) => Math.Max(1, (int)MathF.Round(length));
}
