using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>Keeps a picture of every panorama, and copies what the camera sees of them.</summary>
sealed class PanoramaPainter
{
    /// <summary>While a window is dragged to another size, the old pictures are stretched.</summary>
    const int FramesUntilResized = 15;

    /// <summary>Ground farther than this from the middle of the screen need not be painted yet.</summary>
    const float FarAway = 30;

    readonly SceneryPainter scenery;
    readonly CloudShadows clouds;
    readonly PanoramaTools tools = new();
    readonly ShaderProgram copy = new("picture.vert", "panorama.frag");
    readonly Dictionary<Panorama, PanoramaPicture> pictures = [];
    Letterbox paintedFor, lastBox;
    int framesOfSize;

    public PanoramaPainter(SceneryPainter scenery, CloudShadows clouds)
    {
        (this.scenery, this.clouds) = (scenery, clouds);
        MeshesOnStage.SceneryChanged += view =>
        {
            foreach (var picture in pictures.Values) picture.MarkChanged(view.Ball);
        };
    }

    /// <summary>
    /// Paints what is missing or no longer true: all that the camera sees, and one picture a frame of what it may see
    /// soon. False when this camera cannot use panoramas.
    /// </summary>
    public bool Prepare(Camera camera, Letterbox box)
    {
        FollowSize(box);
        foreach (var (panorama, picture) in pictures)
            if (!panorama.IsRunning || !picture.IsAt(panorama.Object.Position)) Forget(panorama, picture);
        var hasPainted = false;
        foreach (var panorama in Panorama.All)
        {
            if (DistanceFromAim(camera, panorama.Object.Position) > FarAway) continue;
            if (!pictures.TryGetValue(panorama, out var picture)) pictures[panorama] = picture = new PanoramaPicture(panorama, camera, paintedFor);
            if (!picture.IsFor(camera)) return false;
            if (picture.Changed.IsEmpty || hasPainted && !picture.IsSeenBy(camera)) continue;
            picture.PaintChanged(scenery, tools);
            hasPainted = true;
        }
        return pictures.Count > 0;
    }

    public void Draw(Camera camera)
    {
        Raster.Solid(bothSides: true);
        copy.Use().Set("sunTone", Atmosphere.Current.SunTone);
        clouds.SetForScreen(copy, camera);
        foreach (var picture in pictures.Values) picture.Draw(camera, copy, tools.WholePicture);
    }

    static float DistanceFromAim(Camera camera, Vector3 place) => Vector3.Cross(camera.Object.Forward, place - camera.Object.Position).Length();

    void FollowSize(Letterbox box)
    {
        framesOfSize = box == lastBox ? framesOfSize + 1 : 0;
        lastBox = box;
        if (paintedFor == box || pictures.Count > 0 && framesOfSize < FramesUntilResized) return;
        paintedFor = box;
        foreach (var (panorama, picture) in pictures) Forget(panorama, picture);
    }

    void Forget(Panorama panorama, PanoramaPicture picture)
    {
        pictures.Remove(panorama);
        picture.Dispose();
    }
}
