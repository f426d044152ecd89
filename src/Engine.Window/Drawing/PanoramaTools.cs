namespace Engine.Window.Drawing;

/// <summary>The shader programs that render a <see cref="PanoramaPicture"/>.</summary>
sealed class PanoramaTools
{
    (string ChosenFile, ShaderProgram Program)? occlusion;

    /// <summary>Ambient occlusion: darkens corners. A scene can choose its own shader (<see cref="SetCustomDepthNormalShader"/>).</summary>
    public ShaderProgram Occlusion
    {
        get
        {
            var chosenFile = SetCustomDepthNormalShader.Chosen;
            if (occlusion?.ChosenFile != chosenFile)
            {
                var file = chosenFile != "" ? chosenFile : "occlusion.frag";
                occlusion = (chosenFile, new ShaderProgram("picture.vert", file));
            }
            return occlusion!.Value.Program;
        }
    }

    /// <summary>Darkens the colours of a picture by its ambient occlusion.</summary>
    public ShaderProgram Develop { get; } = new("picture.vert", "develop.frag");

    /// <summary>Copies a picture with its depths.</summary>
    public ShaderProgram Insert { get; } = new("picture.vert", "insert.frag");

    public Shape WholePicture { get; } = Shape.WholePicture();
}
