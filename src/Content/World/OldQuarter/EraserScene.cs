using Content.World.Trips.Cleaning;
using static Content.World.Kit.Palette;

namespace Content.World.OldQuarter;

/// <summary>
/// The scene "eraser_test", for trying out two ways to remove mud: the pointer wipes the upper tray with a brush, and scratches lines into
/// the lower one.
/// </summary>
static class EraserScene
{
    /// <summary>Size of the texture that holds the mud.</summary>
    const int Columns = 88, Rows = 72;

    const float UpperTrayZ = 2.3f, LowerTrayZ = -2.3f;
    static readonly Vector2 traySize = new(4.4f, 3.6f);

    public static void Register() => Scenes.Register(XGameConsts.EraserTestScene, Build);

    static void Build()
    {
        var camera = SceneCamera.Add(size: 5.2f, pitch: 70, middle: default);
        new SceneObject("beach").ShowScenery(Models.Scenery(BuildBeach));

        var brushes = camera.Object.Add<RayTex>();
        brushes.TargetRenderer = AddMud("brush tray", UpperTrayZ);
        brushes.SourceTexture = PaintMud();
        brushes.Brush = Dirt.Brush(new(0.9f, 0.9f), isRound: true);
        brushes.TargetRenderer.Object.Add<FlatCollider>().Size = traySize;

        var strokes = AddMud("stroke tray", LowerTrayZ);
        strokes.Object.Add<BoxCollider>().Size = new(traySize.X, 0.1f, traySize.Y);
        var scratching = strokes.Object.Add<Erase>();
        scratching.Layer = strokes;
        scratching.LineWidth = 0.35f;

        camera.Object.Add<RayTest>(); // logs which object is under the pointer
    }

    static MudLayer AddMud(string name, float z)
    {
        var mud = new SceneObject(name) { LocalPosition = new(0, 0.05f, z) }.Add<MudLayer>();
        mud.Texture = PaintMud();
        mud.Size = traySize;
        mud.Colours = (Silt, DarkSilt);
        return mud;
    }

    static Texture PaintMud() => Dirt.Paint(Columns, Rows, ShovelWork.Strength, red: 0);

    static void BuildBeach(MeshBuilder mesh)
    {
        mesh.At(0, -0.1f, 0).Box(12, height: 0.1f, 20, Sand);
        foreach (var z in new[] { UpperTrayZ, LowerTrayZ })
            mesh.At(0, 0, z).Block(traySize.X + 0.3f, height: 0.05f, traySize.Y + 0.3f, bevel: 0.03f, Wood);
    }
}
