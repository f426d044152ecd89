using Content.World.Trips.Cleaning;
using static Content.World.Kit.Palette;

namespace Content.World.OldQuarter;

/// <summary>The scene "eraser_test": two trays of mud on the beach. Whoever holds the pointer wipes the upper one and scratches lines into the lower one.</summary>
static class EraserScene
{
    const int Columns = 88, Rows = 72;
    static readonly Vector2 tray = new(4.4f, 3.6f);

    public static void Register() => Scenes.Register(XGameConsts.EraserTestScene, Build);

    static void Build()
    {
        var camera = SceneCamera.Add(5.2f, pitch: 70, default);
        new SceneObject("beach").ShowStanding(Models.Scenery(BuildBeach));

        var brushes = camera.Object.Add<RayTex>();
        (brushes.TargetRenderer, brushes.SourceTexture) = (AddTray("brush tray", 2.3f), Mud());
        brushes.Brush = Dirt.Brush(new(0.9f, 0.9f), isRound: true);
        brushes.TargetRenderer.Object.Add<FlatCollider>().Size = tray;

        var strokes = AddTray("stroke tray", -2.3f);
        strokes.Object.Add<BoxCollider>().Size = new(tray.X, 0.1f, tray.Y);
        var scratching = strokes.Object.Add<Erase>();
        (scratching.Layer, scratching.LineWidth) = (strokes, 0.35f);

        camera.Object.Add<RayTest>();
    }

    static MudLayer AddTray(string name, float z)
    {
        var mud = new SceneObject(name) { LocalPosition = new(0, 0.05f, z) }.Add<MudLayer>();
        (mud.Texture, mud.Size, mud.Colours) = (Mud(), tray, ShovelWork.Mud);
        return mud;
    }

    static Texture Mud() => Dirt.Paint(Columns, Rows, ShovelWork.Strength, red: 0);

    static void BuildBeach(MeshBuilder mesh)
    {
        mesh.At(0, -0.1f, 0).Box(12, 0.1f, 20, Sand);
        foreach (var z in new[] { 2.3f, -2.3f }) mesh.At(0, 0, z).Block(tray.X + 0.3f, 0.05f, tray.Y + 0.3f, 0.03f, Wood);
    }
}
