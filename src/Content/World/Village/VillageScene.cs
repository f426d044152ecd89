using Content.World.Kit;
using Content.World.Seas;

namespace Content.World.Village;

/// <summary>The scene "maingame": the village, the seas before it, and every place that the game asks for.</summary>
static class VillageScene
{
    public static void Register() => Scenes.Register(XGameConsts.VillageScene, Build);

    static void Build()
    {
        BuildCamera();
        BuildScenery();
        BuildHarbourWater();
    }

    static void BuildCamera()
    {
        var camera = new SceneObject("Main Camera") { LocalPosition = new(0, 28.284f, -28.284f), LocalEuler = new(45, 0, 0) }.Add<Camera>();
        camera.Size = 10;
        camera.Near = 0.1f;
        camera.Far = 120;
    }

    static void BuildScenery()
    {
        var scenery = new SceneObject("scenery");
        var panorama = scenery.AddPart("panorama", new(0, 0, 1.15f)).Add<Panorama>();
        panorama.Reach = new(3, 2.35f);
        panorama.ViewSize = 10;

        Action<MeshBuilder>[] pieces =
            [GroundMesh.Beach, GroundMesh.Lawn, GroundMesh.LightPatches, GroundMesh.DarkPatches, Road.Build, Harbour.Build, Houses.Build, Greenery.Village, Greenery.Hills, Greenery.Meadow];
        foreach (var mesh in pieces.AsParallel().AsOrdered().Select(Models.Mesh).ToArray()) scenery.AddPart("piece").ShowStanding(mesh);
        scenery.AddPart("washing", default, Models.Mesh(Houses.Washing));
    }

    static void BuildHarbourWater()
    {
        var water = new SceneObject("sea") { LocalPosition = new(0, 0, -10) }.Add<Water>();
        water.Size = new(28, 32);
    }
}
