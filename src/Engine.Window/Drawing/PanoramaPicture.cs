using System.Numerics;
using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>What stands on the ground of a <see cref="Panorama"/>, painted once, with its depth.</summary>
sealed class PanoramaPicture : IDisposable
{
    /// <summary>
    /// Up to this height of the screen the picture has two texels for each pixel, so that it stays smooth while it is
    /// moved and sharp when the camera comes near. Beyond, that would take too much memory.
    /// </summary>
    const int TallestDenseScreen = 1280;

    /// <summary>Up to this height the picture is at least painted twice as large, and shrunk to get smooth edges.</summary>
    const int TallestSmoothScreen = 2300;

    /// <summary>Things this far outside still darken the corners of what is painted.</summary>
    const float OcclusionReach = 1;

    const float TallestThing = 4;

    readonly Vector3 middle;
    readonly Axes axes;
    readonly Vector2 texelsPerUnit;
    readonly int paintedTexelsPerTexel;
    readonly RenderTarget picture;

    public PanoramaPicture(Panorama panorama, Camera camera, Letterbox box)
    {
        middle = panorama.Object.Position;
        axes = Axes.Of(camera.Object.Rotation);
        var isDense = box.Height <= TallestDenseScreen && (GraphicsCard.Exists || panorama.Reach != Vector2.Zero);
        paintedTexelsPerTexel = isDense || box.Height > TallestSmoothScreen ? 1 : 2;
        var halfView = new Vector2(panorama.ViewSize * camera.Aspect, panorama.ViewSize);
        texelsPerUnit = new Vector2(box.Width, box.Height) / (halfView * 2) * (isDense ? 2 : 1);
        var size = (halfView + new Vector2(panorama.Reach.X, panorama.Reach.Y * MathF.Abs(axes.Up.Z))) * 2 * texelsPerUnit;
        picture = new RenderTarget((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), hasDepth: true);
        Changed = Whole;
    }

    /// <summary>The part that no longer shows what stands there.</summary>
    public TexelArea Changed { get; private set; }

    TexelArea Whole => new(0, 0, picture.Width, picture.Height);

    /// <summary>Half of the ground on the picture, in world units.</summary>
    Vector2 HalfSize => new Vector2(picture.Width, picture.Height) / texelsPerUnit / 2;

    /// <summary>False once the ground itself was moved.</summary>
    public bool IsAt(Vector3 position) => position == middle;

    public bool IsFor(Camera camera) => camera.IsOrthographic && Vector3.Dot(camera.Object.Forward, axes.Forward) > 0.9999f;

    /// <summary>Something came or went: it, its shadow and the corners around it need new paint.</summary>
    public void MarkChanged((Vector3 Middle, float Radius) ball)
    {
        var end = ball.Middle - Sun.Direction * (ball.Radius * 2);
        var (a, b) = (TexelOf(ball.Middle), TexelOf(end));
        var margin = texelsPerUnit * (ball.Radius + OcclusionReach);
        var area = TexelArea.Around(Vector2.Min(a, b) - margin, Vector2.Max(a, b) + margin).Within(Whole);
        if (!area.IsEmpty) Changed = Changed.IsEmpty ? area : Changed.With(area);
    }

    public void PaintChanged(SceneryPainter scenery, PanoramaTools tools)
    {
        var area = Changed.Grown((int)(OcclusionReach * texelsPerUnit.X));
        var halfSize = area.Size / texelsPerUnit / 2;
        var place = PlaceOf(area.Middle);
        var view = View.Parallel(place, axes, halfSize, middle);

        using var shadows = scenery.CastShadows(GroundUnder(place, halfSize), TallestThing);
        using var colours = new RenderTarget(area.Width * paintedTexelsPerTexel, area.Height * paintedTexelsPerTexel, hasDepth: true);
        colours.Begin(Atmosphere.Current.Background);
        scenery.Draw(view, shadows);

        Raster.Copy();
        using var occlusion = new RenderTarget(area.Width * paintedTexelsPerTexel / 2, area.Height * paintedTexelsPerTexel / 2, hasDepth: false);
        var pixel = Vector2.One / new Vector2(occlusion.Width, occlusion.Height);
        occlusion.Begin();
        tools.Occlusion.Use().Set("depthMap", 1, colours.Depth).Set("halfSize", halfSize).Set("pixel", pixel).Set("range", View.Range);
        tools.WholePicture.Draw();

        picture.Begin();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(Changed.X, Changed.Y, Changed.Width, Changed.Height);
        RenderTarget.Clear(Colour.White);
        Rlgl.Viewport(area.X, area.Y, area.Width, area.Height);
        Raster.Solid(bothSides: true);
        tools.Develop.Use().Set("colourMap", 1, colours.Colour).Set("depthMap", 2, colours.Depth).Set("occlusionMap", 3, occlusion.Colour).Set("pixel", pixel);
        tools.WholePicture.Draw();
        Rlgl.DisableScissorTest();
        Changed = default;
    }

    public bool IsSeenBy(Camera camera) => PartSeenBy(camera) != null;

    /// <summary>Copies what the camera sees to the screen, with the depth that this camera's view has.</summary>
    public void Draw(Camera camera, ShaderProgram copy, Shape wholePicture)
    {
        if (PartSeenBy(camera) is not { } part) return;
        var depthShift = -(Vector3.Dot(camera.Object.Position - middle, axes.Forward) + View.Range) / View.Range / 2;
        copy.Set("colourMap", 1, picture.Colour).Set("depthMap", 2, picture.Depth).Set("depthShift", depthShift).Set("part", part);
        wholePicture.Draw();
    }

    /// <summary>Scale and offset from the screen to the picture, none when the camera looks elsewhere.</summary>
    Vector4? PartSeenBy(Camera camera)
    {
        var way = camera.Object.Position - middle;
        var offset = new Vector2(Vector3.Dot(way, axes.Right), Vector3.Dot(way, axes.Up));
        var halfView = new Vector2(camera.Size * camera.Aspect, camera.Size);
        // texels that fall exactly on pixels stay sharp
        var corner = Vector2.Round((offset - halfView + HalfSize) * texelsPerUnit) / new Vector2(picture.Width, picture.Height);
        var share = halfView / HalfSize;
        var isOutside = corner.X > 1 || corner.Y > 1 || corner.X + share.X < 0 || corner.Y + share.Y < 0;
        return isOutside ? null : new Vector4(share.X, share.Y, corner.X, corner.Y);
    }

    public void Dispose() => picture.Dispose();

    Vector2 TexelOf(Vector3 point)
    {
        var way = point - middle;
        return (new Vector2(Vector3.Dot(way, axes.Right), Vector3.Dot(way, axes.Up)) + HalfSize) * texelsPerUnit;
    }

    Vector3 PlaceOf(Vector2 texel)
    {
        var offset = texel / texelsPerUnit - HalfSize;
        return middle + axes.Right * offset.X + axes.Up * offset.Y;
    }

    /// <summary>The corners of the ground that lies under a part of the picture.</summary>
    Vector3[] GroundUnder(Vector3 place, Vector2 halfSize) =>
        [.. new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) }.Select(corner =>
        {
            var point = place + axes.Right * (halfSize.X * corner.Item1) + axes.Up * (halfSize.Y * corner.Item2);
            return point + axes.Forward * ((middle.Y - point.Y) / axes.Forward.Y);
        })];
}
