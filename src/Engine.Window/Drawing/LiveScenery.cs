using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>Draws what stands anew each frame, for cameras that move freely.</summary>
sealed class LiveScenery
{
    /// <summary>Shadows reach this far around the camera's aim.</summary>
    const float ShadowedGround = 14;

    /// <summary>The camera's aim may wander this far before shadows are cast anew: farther while it turns from one panorama to another.</summary>
    static float Slack => Panorama.All.Count > 0 ? ShadowedGround : 3;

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
        var aim = AimOf(camera);
        if (shadows != null && (aim - shadowed).Length() < Slack) return;
        Forget();
        shadowed = aim;
        var (x, z) = (new Vector3(ShadowedGround, 0, 0), new Vector3(0, 0, ShadowedGround));
        shadows = scenery.CastShadows([aim - x - z, aim + x - z, aim - x + z, aim + x + z]);
    }

    public void Draw(in View view)
    {
        if (shadows != null) scenery.Draw(view, shadows);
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
