using System.Numerics;
using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>
/// Draws what the main camera sees: first what stands, then water, then marks on the ground, then what moves. Water
/// hides nothing behind it, so hulls and fish shine through.
/// </summary>
sealed class WorldPainter
{
    readonly OutfitTexture outfits = new();
    readonly MeshPainter meshes = new();
    readonly FlatMarkPainter marks = new();
    readonly ShaderProgram moving = new("object.vert", "moving.frag");
    readonly PanoramaPainter panoramas;
    readonly LiveScenery liveScenery;
    readonly WaterPainter water;
    bool showsPanoramas;

    public WorldPainter()
    {
        var clouds = new CloudShadows();
        var scenery = new SceneryPainter(meshes, outfits);
        panoramas = new PanoramaPainter(scenery, clouds);
        liveScenery = new LiveScenery(scenery);
        water = new WaterPainter(scenery, meshes, clouds);
    }

    /// <summary>Pictures that last longer than a frame. They are made before drawing to the screen begins.</summary>
    public void Prepare(Camera camera, Letterbox box)
    {
        showsPanoramas = panoramas.Prepare(camera, box);
        if (!showsPanoramas) liveScenery.Prepare(camera);
        water.Prepare();
    }

    public void Draw(Camera camera)
    {
        var view = ViewOf(camera);
        RenderTarget.Clear(Atmosphere.Current.Background);
        if (showsPanoramas) panoramas.Draw(camera);
        else liveScenery.Draw(view);
        water.Draw(view);
        marks.Draw(view);
        DrawMoving(view);
        Raster.Flat();
    }

    void DrawMoving(in View view)
    {
        Raster.Solid();
        moving.Use().Set("view", view).Set("time", (float)(Time.Game % 1000)).Set("sunDirection", Sun.Direction).Set("sunTone", Atmosphere.Current.SunTone)
            .Set("outfits", 1, outfits.Current).Set("underWater", UnderWater());
        meshes.Draw(MeshesOnStage.Moving, view);
    }

    /// <summary>Colour of things under the sea, and its height.</summary>
    static Vector4 UnderWater()
    {
        foreach (var water in Water.All)
            if (!water.IsBasin) return new Vector4(water.Colours.Turquoise.Mix(water.Colours.Sea, 0.6f).Rgb, water.Object.Position.Y);
        return new Vector4(0, 0, 0, float.MinValue);
    }

    static View ViewOf(Camera camera)
    {
        var eye = camera.Object.Position;
        var axes = Axes.Of(camera.Object);
        var halfSize = new Vector2(camera.HalfHeight * camera.Aspect, camera.HalfHeight);
        return camera.IsOrthographic
            ? View.Parallel(eye, axes, halfSize, eye + axes.Forward * View.Range)
            : View.Perspective(eye, axes, halfSize, camera.Near, camera.Far);
    }
}
