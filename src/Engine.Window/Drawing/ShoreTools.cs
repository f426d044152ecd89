namespace Engine.Window.Drawing;

/// <summary>Draws the scenery in the different ways that a <see cref="ShoreMap"/> needs.</summary>
sealed class ShoreTools(SceneryPainter scenery, MeshPainter meshes)
{
    readonly ShaderProgram faceCounter = new("object.vert", "updown.frag");

    /// <inheritdoc cref="MeshPainter.UploadAhead"/>
    public bool UploadAhead(in View view) => scenery.UploadAhead(view);

    /// <inheritdoc cref="SceneryPainter.DrawShapes"/>
    public void DrawShapes(in View view, bool onlyShadowCasters = false) => scenery.DrawShapes(view, onlyShadowCasters);

    /// <summary>Counts, for each pixel, the faces that look up (in red) and those that look down (in green).</summary>
    public void CountFaces(in View view)
    {
        faceCounter.Use().Set("view", view);
        meshes.Draw(MeshesOnStage.Scenery, view);
    }
}
