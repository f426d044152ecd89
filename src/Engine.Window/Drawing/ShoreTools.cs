namespace Engine.Window.Drawing;

/// <summary>How standing things are drawn to find out where they meet the water.</summary>
sealed class ShoreTools(SceneryPainter scenery, MeshPainter meshes)
{
    readonly ShaderProgram count = new("object.vert", "updown.frag");

    /// <inheritdoc cref="MeshPainter.CopyAhead"/>
    public bool CopyAhead(in View view) => scenery.CopyAhead(view);

    /// <inheritdoc cref="SceneryPainter.DrawShapes"/>
    public void DrawShapes(in View view, bool onlyShadows = false) => scenery.DrawShapes(view, onlyShadows);

    /// <summary>Upward faces in red, downward ones in green.</summary>
    public void CountFaces(in View view)
    {
        count.Use().Set("view", view);
        meshes.Draw(MeshesOnStage.Standing, view);
    }
}
