using Content.World.Buildings;
using Content.World.Seas;

namespace Content.World.Village;

/// <summary>The scene "maingame": the village, the seas before it, and every place that the game asks for.</summary>
static class VillageScene
{
    public static void Register() => Scenes.Register(XGameConsts.VillageScene, Build);

    static void Build()
    {
        BuildCamera();
        VillageScenery.Build();

        var scene = new SceneObject("village").Add<MainGameScene>();
        scene.BuildingViews = [.. VillagePlan.Sites.Select(site => AddBuilding(scene.Object, site))];
        AddWorkPlaces(scene);
        AddGuestPlaces(scene);
        SeaScenery.Add(scene);
        scene.UiInputObject = new SceneObject("EventSystem").Add<PointerSwitch>().Object;

        // looked at without a player, the village is grown, and nobody is at work
        if (PlayerDataRegistry.Instance.Profile != null) scene.Object.Add<XMainGameScene>();
        else foreach (var building in scene.BuildingViews) BuildingModels.Show(building.BuildingId, stage: 3, building.ModelRoot);
    }

    static void BuildCamera()
    {
        var camera = SceneCamera.Add(10);
        camera.Near = 0.1f;
        camera.Far = 120;
        var control = camera.Object.Add<XCameraControl>();
        (control.MinX, control.MaxX, control.MinZ, control.MaxZ) = (-3, 3, -29.484f, -24.784f);

        // what the camera looks at is where its ray meets this
        var ground = new SceneObject("Plane") { LocalPosition = new(0, 0, -170) }.Add<FlatCollider>();
        ground.Size = new(120, 460);
    }

    static MainGameBuilding AddBuilding(SceneObject village, VillagePlan.Site site)
    {
        var building = village.AddPart($"building {site.Id}").Add<MainGameBuilding>();
        building.BuildingId = site.Id;
        building.ModelRoot = building.Object.AddPart("model", site.Anchor);

        var signs = building.Object.AddPlaces("signs", site.Signs);
        foreach (var sign in signs.Children) sign.LocalEuler = new(45, 0, 0);
        (building.Point0, building.Point1, building.Point2, building.Point3, building.Point4) =
            (signs.Children[0], signs.Children[1], signs.Children[2], signs.Children[3], signs.Children[4]);

        building.TapArea = building.Object.AddTapArea(site.TapMiddle, site.TapSize);
        return building;
    }

    static void AddWorkPlaces(MainGameScene scene)
    {
        var village = scene.Object;
        scene.PondSpawnPoints = village.AddPlaces("berths", VillagePlan.Berths);
        scene.PondHomePoints = village.AddPlaces("cleaning places", VillagePlan.CleaningPlaces);
        scene.PondSharedPoint = village.AddPart("cleaning target", VillagePlan.CleaningTarget);
        scene.TransportStart = village.AddPart("road start", VillagePlan.RoadStart);
        scene.TransportStoragePoint = village.AddPart("pool stop", VillagePlan.PoolStop);
        scene.TransportMarketPoint = village.AddPart("market stop", VillagePlan.MarketStop);
    }

    static void AddGuestPlaces(MainGameScene scene)
    {
        var places = scene.Object.AddPlaces("event places", VillagePlan.EventPlaces);
        foreach (var place in places.Children) place.LocalEuler = new(0, 180, 0);
        scene.EventRoleSlots = [.. places.Children];
        scene.DecorationRoot = Decorations.Add(scene.Object);
    }
}
