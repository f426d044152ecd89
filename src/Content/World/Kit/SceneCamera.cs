namespace Content.World.Kit;

/// <summary>Looks down at the middle of a scene, at the same angle everywhere.</summary>
static class SceneCamera
{
    const float Height = 28.284f;

    /// <param name="size">half the height of what it sees</param>
    public static Camera Add(float size)
    {
        var camera = new SceneObject("Main Camera") { LocalPosition = new(0, Height, -Height), LocalEuler = new(45, 0, 0) }.Add<Camera>();
        camera.Size = size;
        return camera;
    }
}
