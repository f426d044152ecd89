using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>Draws what stands anew each frame, for cameras that move freely.</summary>
sealed class LiveScenery
{
    /// <summary>Shadows reach this far around the camera's aim, or around each panorama.</summary>
    const float ShadowedGround = 14;

    /// <summary>The camera's aim may wander this far before shadows are cast anew.</summary>
    const float Slack = 3;

    readonly SceneryPainter scenery;
    ShadowMap? shadows;
    Vector3 shadowed;

    public LiveScenery(SceneryPainter scenery)
    {
        this.scenery = scenery;
        MeshesOnStage.SceneryChanged += _ => Forget();
    }

    /// <summary>Casts the shadows that the camera may see.</summary>
    public void Prepare(Camera camera)
    {
        var (middle, reach) = Panorama.All.Count > 0 ? AllPanoramas() : (AimOf(camera), ShadowedGround);
        if (shadows != null && (middle - shadowed).Length() < Slack) return;
        Forget();
        shadowed = middle;
        var (x, z) = (new Vector3(reach, 0, 0), new Vector3(0, 0, reach));
        shadows = scenery.CastShadows([middle, middle - x - z, middle + x - z, middle - x + z, middle + x + z], ShadowedGround / reach);
    }

    /// <summary>A camera that turns from one to another has the shadows of all at once: to cast them on the way would hold it up.</summary>
    static (Vector3 Middle, float Reach) AllPanoramas()
    {
        var middle = Vector3.Zero;
        foreach (var panorama in Panorama.All) middle += panorama.Object.Position / Panorama.All.Count;
        return (middle, Panorama.All.Max(panorama => Vector3.Distance(panorama.Object.Position, middle)) + ShadowedGround);
    }

    public void Draw(in View view)
    {
        if (shadows != null) scenery.Draw(view, shadows, Atmosphere.Current.SunTone);
    }

    /// <summary>Where the middle of the picture meets the ground; straight before a camera that looks up.</summary>
    static Vector3 AimOf(Camera camera)
    {
        var (eye, forward) = (camera.Object.Position, camera.Object.Forward);
        var distance = forward.Y < 0 ? Math.Min(-eye.Y / forward.Y, camera.Far) : ShadowedGround;
        return eye + forward * distance;
    }

    void Forget()
    {
        shadows?.Dispose();
        shadows = null;
    }
}
