namespace Engine.Window.Drawing;

/// <summary>The means by which panoramas are painted.</summary>
sealed class PanoramaTools
{
    public ShaderProgram Occlusion { get; } = new("picture.vert", "occlusion.frag");
    public ShaderProgram Develop { get; } = new("picture.vert", "develop.frag");
    public Shape WholePicture { get; } = Shape.WholePicture();
}
