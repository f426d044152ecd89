namespace Engine;

/// <summary>Chooses the shader that finds the dark corners of the panoramas painted from now on, also in later scenes.</summary>
public sealed class SetCustomDepthNormalShader : Component
{
    internal static string Chosen { get; private set; } = "";

    /// <summary>Empty: the engine's own.</summary>
    public string DepthNormalsShader { get; set; } = "";

    public void Apply() => Chosen = DepthNormalsShader;

    protected override void Created() => Apply();
    protected override void Started() => Apply();
}
