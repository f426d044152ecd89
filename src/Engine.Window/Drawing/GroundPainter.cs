namespace Engine.Window.Drawing;

/// <summary>Draws ground that is not scenery (<see cref="MeshView.IsGround"/>). Its thin parts are translucent.</summary>
sealed class GroundPainter(MeshPainter meshes)
{
    readonly Lazy<LitProgram> program = new(() => new("object.vert", "ground.frag")); // few scenes need it

    public void Draw(in View view)
    {
        if (MeshesOnStage.Ground.Count == 0) return;
        Raster.SetOpaqueWithThinParts();
        program.Value.Use(Atmosphere.Current.SunTone)
            .Set("view", view)
            .SetTime()
            .Set("sunDirection", Sun.Direction);
        meshes.Draw(MeshesOnStage.Ground, view);
    }
}
