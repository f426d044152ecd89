namespace Engine.Window.Drawing;

/// <summary>The means by which panoramas are painted.</summary>
sealed class PanoramaTools
{
    (string Chosen, ShaderProgram Program)? occlusion;

    public ShaderProgram Occlusion
    {
        get
        {
            var chosen = SetCustomDepthNormalShader.Chosen;
            if (occlusion?.Chosen != chosen) occlusion = (chosen, new("picture.vert", chosen != "" ? chosen : "occlusion.frag"));
            return occlusion!.Value.Program;
        }
    }

    public ShaderProgram Develop { get; } = new("picture.vert", "develop.frag");
    public ShaderProgram Insert { get; } = new("picture.vert", "insert.frag");
    public Shape WholePicture { get; } = Shape.WholePicture();
}
