using System.Numerics;
using SkiaSharp;

namespace Engine.Window.Interface;

/// <summary>Everything that determines the pixels of a picture.</summary>
/// <param name="Source">a <see cref="Sprite"/> or a <see cref="TextLayout"/></param>
/// <param name="Size">in canvas units</param>
/// <param name="Scale">pixels per canvas unit</param>
/// <param name="Detail">number of filled steps of a ring, or of visible letters of a text</param>
readonly record struct PictureKey(object Source, Vector2 Size, float Scale, bool IsGrey = false, int Detail = 0)
{
    /// <summary>Whether the picture is slow to paint.</summary>
    public bool TakesLong => Source is Sprite { TakesLong: true };
}

/// <summary>A painted picture in an atlas.</summary>
/// <param name="margin">pixels on each side that lie outside the element, for shadows, outlines and soft edges</param>
sealed class Picture(Spot spot, int margin)
{
    public Spot Spot => spot;
    public int Margin => margin;

    // Size of the element itself, without the margin.
    public int Width => spot.Width - 2 * margin;
    public int Height => spot.Height - 2 * margin;

    /// <summary>
    /// The drawn part of the margin. It ends in the middle of the last pixel, because beyond that a rotated or scaled picture
    /// would blend with its neighbour in the atlas.
    /// </summary>
    public float Reach => margin - 0.5f;

    /// <summary>The last frame in which the picture was needed.</summary>
    public long LastUse { get; set; }
}

/// <summary>
/// Caches the pictures of the interface, each painted once at the resolution of the window. Large ones are dropped some seconds
/// after they were last seen, and so are texts, which may never be needed again. If the cache is too large, all pictures that are
/// not on the screen are dropped.
/// </summary>
sealed class PictureStore
{
    const int MaxPixels = 12_000_000;

    /// <summary>After this many new pictures in a frame, slow ones wait for the next frame.</summary>
    const int ManyPictures = 3;

    /// <summary>A picture with more pixels than this counts as large.</summary>
    const int LargePicturePixels = 65_000;

    const int FramesToKeep = 10 * Time.FramesPerSecond;
    const int FramesBetweenCleanups = Time.FramesPerSecond;

    /// <summary>Empty pixels around each picture, so that its edges are smooth when it is rotated or scaled.</summary>
    const int Rim = 1;

    /// <summary>Turns a colour into a grey of similar brightness, a little paler and warmer.</summary>
    static readonly SKColorFilter grey = SKColorFilter.CreateColorMatrix(
    [
        0.239f, 0.470f, 0.091f, 0, 0.155f,
        0.239f, 0.470f, 0.091f, 0, 0.14f,
        0.239f, 0.470f, 0.091f, 0, 0.11f,
        0, 0, 0, 1, 0,
    ]);

    readonly Atlas smallPictures = new();

    /// <summary>Separate from the others, so that dropping large pictures frees whole pages.</summary>
    readonly Atlas largePictures = new();

    readonly Dictionary<PictureKey, Picture> pictures = [];
    readonly List<PictureKey> unused = [];
    long frame, totalPixels;
    int paintedInFrame;

    /// <summary>
    /// Whether one slow picture may exceed the limit in this frame, because a picture had to wait in the last one. Otherwise it could wait
    /// forever.
    /// </summary>
    bool mayExceedLimit;

    /// <summary>Whether so much was painted in this frame that slow pictures should wait.</summary>
    public bool HasPaintedEnough => paintedInFrame >= ManyPictures;

    /// <summary>False if a picture has to wait for the next frame.</summary>
    public bool IsComplete { get; private set; } = true;

    public AtlasPage AnyPage => smallPictures.AnyPage;

    public void BeginFrame()
    {
        paintedInFrame = 0;
        var hadPictureToWait = !IsComplete;
        mayExceedLimit = hadPictureToWait;
        IsComplete = true;
        frame++;
        if (frame % FramesBetweenCleanups == 0) DropUnused();
    }

    /// <summary>
    /// Decides whether the picture can be shown in this frame. Only slow ones may have to wait; then <see cref="IsComplete"/> becomes
    /// false.
    /// </summary>
    public bool HasTimeFor(in PictureKey key)
    {
        if (!key.TakesLong || pictures.ContainsKey(key)) return true;
        var isOverLimit = HasPaintedEnough && !mayExceedLimit;
        mayExceedLimit = false; // only the first slow picture of a frame may exceed the limit
        var mustWait = isOverLimit || !IsComplete; // when one picture has to wait, all slow ones after it wait too
        if (mustWait) IsComplete = false;
        return !mustWait;
    }

    /// <summary>Returns the picture. If it is new, it is painted first.</summary>
    /// <param name="overhang">how far the picture reaches beyond the element, in canvas units</param>
    /// <param name="paint">paints in canvas units from the upper left corner of the element</param>
    public Picture Get(in PictureKey key, float overhang, Action<SKCanvas, PictureKey> paint)
    {
        if (!pictures.TryGetValue(key, out var picture))
        {
            picture = Paint(key, overhang, paint);
            pictures[key] = picture;
        }
        picture.LastUse = frame;
        return picture;
    }

    Picture Paint(in PictureKey key, float overhang, Action<SKCanvas, PictureKey> paint)
    {
        paintedInFrame += key.TakesLong ? ManyPictures : 1; // a slow picture counts as several, so the next slow one waits
        var margin = (int)MathF.Ceiling(overhang * key.Scale) + Rim;
        var width = WholePixels(key.Size.X * key.Scale);
        var height = WholePixels(key.Size.Y * key.Scale);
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
        totalPixels += bitmap.Width * bitmap.Height;
        return new Picture(AtlasFor(bitmap.Width, bitmap.Height).Add(bitmap), margin);
    }

    void DropUnused()
    {
        unused.Clear();
        var isFull = totalPixels > MaxPixels;
        foreach (var (key, picture) in pictures)
        {
            var unusedFrames = frame - picture.LastUse;
            var isLarge = AtlasFor(picture.Spot.Width, picture.Spot.Height) == largePictures;
            var isKeptBriefly = isLarge || key.Source is TextLayout;
            var isExpired = isKeptBriefly && unusedFrames > FramesToKeep;
            var isOffScreen = unusedFrames > FramesBetweenCleanups;
            var mustMakeRoom = isFull && isOffScreen;
            if (isExpired || mustMakeRoom) unused.Add(key);
        }
        var hasFreedPage = false;
        foreach (var key in unused)
        {
            pictures.Remove(key, out var picture);
            var spot = picture!.Spot;
            totalPixels -= spot.Width * spot.Height;
            var isPageFreed = AtlasFor(spot.Width, spot.Height).Remove(spot);
            if (isPageFreed) hasFreedPage = true;
        }
        if (hasFreedPage) SpareMemory.Release(); // the curtain between two scenes alone fills four pages
    }

    Atlas AtlasFor(int width, int height) => width * height > LargePicturePixels ? largePictures : smallPictures;

    /// <summary>Rounds a length to whole pixels, so that both edges of a picture are sharp.</summary>
    static int WholePixels(float length) => Math.Max(1, (int)MathF.Round(length));
}
