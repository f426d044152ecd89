namespace Engine;

/// <summary>Chooses the shader for the ambient occlusion of all panoramas that are painted from now on, also in later scenes.</summary>
public sealed class SetCustomDepthNormalShader : Component
{
    internal static string Chosen { get; private set; } = "";

    /// <summary>File name of the shader. Empty: the engine's own.</summary>
    public string DepthNormalsShader { get; set; } = "";

    public void Apply() => Chosen = DepthNormalsShader;

    protected override void Created() => Apply();

    /// <summary>
    /// Applies the shader again: code that adds this component to an active object sets <see cref="DepthNormalsShader"/> only after
    /// <see cref="Created"/> has run.
    /// </summary>
    protected override void Started() => Apply();
}
