using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>The soft patches of shade that drift over land and sea.</summary>
sealed class CloudShadows
{
    const float PatternsPerUnit = 0.028f;
    static readonly Vector2 wind = new(0.006f, 0.0035f);

    readonly uint pattern = Patterns.Clouds();

    /// <summary>For a shader that knows places as world x and z.</summary>
    public void SetForWorld(ShaderProgram program) => Set(program, new Vector2(PatternsPerUnit), Vector2.Zero);

    /// <summary>For a shader that knows places on the screen of a camera, from 0 to 1.</summary>
    public void SetForScreen(ShaderProgram program, Camera camera)
    {
        var eye = camera.Middle;
        var forward = camera.Object.Forward;
        var ground = eye - forward * (eye.Y / forward.Y);
        var halfView = new Vector2(camera.Size * camera.Aspect, camera.Size / -forward.Y);
        Set(program, halfView * 2 * PatternsPerUnit, (new Vector2(ground.X, ground.Z) - halfView) * PatternsPerUnit);
    }

    void Set(ShaderProgram program, Vector2 scale, Vector2 offset)
    {
        offset += wind * (float)(Time.Real % 10_000);
        program.Set("clouds", 4, pattern).Set("cloudy", Atmosphere.Current.Clouds).Set("cloudPart", new Vector4(scale, offset.X, offset.Y));
    }
}
