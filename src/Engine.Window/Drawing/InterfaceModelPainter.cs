namespace Engine.Window.Drawing;

/// <summary>Draws models for the interface, lit from the viewer's side. Thin parts, such as fins, are translucent.</summary>
sealed class InterfaceModelPainter(MeshPainter meshes, OutfitTexture outfits)
{
    readonly ShaderProgram program = new("object.vert", "interface-model.frag");

    /// <summary>Draws the models that are in view.</summary>
    /// <param name="viewer">directions of the view</param>
    /// <param name="ofInterface"><inheritdoc cref="MeshPainter.Draw" path="/param[@name='ofInterface']"/></param>
    public void Draw(Dictionary<Mesh, List<MeshView>> viewsByMesh, in View view, Axes viewer, bool ofInterface = false)
    {
        Raster.SetOpaqueWithThinParts();
        program.Use()
            .Set("view", view)
            .SetTime()
            .Set("toRight", viewer.Right)
            .Set("toAbove", viewer.Up)
            .Set("toViewer", -viewer.Forward)
            .Set("outfits", slot: 1, outfits.Current);
        meshes.Draw(viewsByMesh, view, ofInterface);
    }
}
