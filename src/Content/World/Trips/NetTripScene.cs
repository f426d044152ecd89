using Content.World.Boats;
using Content.World.Effects;
using Content.World.Fish;
using Content.World.Life;
using Content.World.People;
using Content.World.Seas;
using Content.World.Seas.Art;
using Game.Core.Boot;
using Game.Save.Records;
using Game.Trips;
using static Content.World.Kit.Palette;

namespace Content.World.Trips;

/// <summary>The scene "bulaoOneNewxin": the player's own boat at the foot of the screen, and a school of fish before its bow.</summary>
static class NetTripScene
{
    const float ViewSize = 5.2f;

    /// <summary>The boat is nearer, so it looks larger than those of the village.</summary>
    const float BoatScale = 1.75f;

    static readonly Vector3 school = new(0, 0, 1.1f);

    /// <summary>Ahead of the edge of the screen, clear of the buttons there.</summary>
    static readonly Vector3 berth = new(0, 0, 3.6f);

    /// <summary>From the school to the bow.</summary>
    static readonly Vector3 bow = new(0, 0.6f, -3.6f);

    public static void Register() => Scenes.Register(XGameConsts.NetTripScene, Build);

    static void Build()
    {
        var camera = new SceneObject("Main Camera") { LocalPosition = new(0, 28.284f, -28.284f), LocalEuler = new(45, 0, 0) }.Add<Camera>();
        camera.Size = ViewSize;
        AddSea();

        var place = new SceneObject("net trip");
        var view = place.Add<SaWangBuLaoScene>();
        view.CameraAnchor = place.AddPart("eye", camera.Object.LocalPosition);
        view.CameraAnchor.LocalEuler = camera.Object.LocalEuler;
        AddBoat(view);
        view.FishSchools = [AddSchool(place)];
        view.Nets = [CastNet.Add(place, school, bow, view.Fisher.Object.AddPart("hands", new(0, 0.42f, 0.3f)))];
        view.RippleTemplate = NetWater.AddRipple(place);
        view.SplashTemplate = NetWater.AddSplash(place);
        view.RippleAreas = [AddArea(place, new(2.4f, 0, 2))];
        view.SplashAreas = [AddArea(view.Nets[0].Reel, new(2, 0, 1.8f))];

        if (PlayerDataRegistry.Instance.Profile == null) return; // somebody only looks at it
        var trip = place.Add<XBuLaoOneNew>();
        trip.View = view;
        AddMarker(view).Add<XVelmor>();
    }

    static void AddSea()
    {
        var sea = new SceneObject("sea");
        var water = sea.Add<Water>();
        (water.Size, water.ShallowZ, water.DeepZ) = (new(24, 30), 9, -11);
        var art = sea.AddPart("art");
        art.ShowStanding(Models.Mesh(BuildScenery));
        art.AddPart("floor").ShowStanding(Models.Mesh(BuildFloor));
        art.Add<Panorama>().ViewSize = ViewSize;
        art.AddBuoy(new(2.3f, 0, 4.6f), isRed: true);
        art.AddGull(new(-1.2f, 2, 3.2f), new(1.3f, 1.8f), 14);
        art.AddShoal(new(-1.9f, 0, -2), 10001, 5, 0.42f, 24);

        // the boat stands where the player looks at this at the foot of the screen
        sea.AddPart("shipcheck").Add<FlatCollider>().Size = new(60, 60);
    }

    static void BuildScenery(MeshBuilder mesh)
    {
        mesh.At(-2.9f, -0.25f, 5.2f).Rock(0.95f, 0.75f, 0.8f, Stone, 21);
        mesh.At(-2.2f, -0.25f, 5.9f).Rock(0.5f, 0.45f, 0.5f, Stone.Times(0.95f), 8);
        mesh.At(-3, 0.35f, 5.3f).PineTree(0.8f, 5);
        mesh.At(3.1f, -0.25f, -1.2f).Rock(0.6f, 0.42f, 0.55f, Stone, 31);
        mesh.At(2.75f, -0.2f, -0.6f).Rock(0.3f, 0.26f, 0.3f, Stone, 4);
        mesh.Shallows(0, 1.4f, 5, 3.4f, 8, Sand, Sea);
        mesh.Shallows(-2, -3.4f, 3, 2, -14, Sand, Sea);
        mesh.Reef(2.3f, 2.6f, 1.1f, 5, Stone, Orange, Pink, Gold);
        mesh.Reef(-2.4f, -0.3f, 1, 3, Stone, Pink, Orange, Red);
        mesh.Weed(-1.9f, 2.6f, 2, Leaf);
        mesh.Weed(1.9f, -2.6f, 4, Leaf);
        mesh.Starfish(1.2f, 2.9f, Red);
        mesh.Starfish(-2, -3.2f, Orange);
    }

    static void BuildFloor(MeshBuilder mesh) => mesh.At(0, -0.75f, 0).Glow(255).Box(24, 0.1f, 30, Sea);

    static void AddBoat(SaWangBuLaoScene view)
    {
        view.Boat = view.Object.AddPart("boat");
        var hull = view.Boat.AddPart("hull", berth);
        hull.LocalScale = new(BoatScale);
        BoatModels.Build(hull, PlayerDataRegistry.Instance.GetBuilding(RabbitEventConsts.FishPondId)?.Level ?? 2);
        Ripples.Add(hull, new(1, 1.4f), 0.5f, 3.3f, 2);
        var fisher = hull.Get<WorkerShip>()!.Seat.AddPart("fisher");
        Person.Add(fisher, Headgear.Cap, Wardrobe.Clothes(1, 5, 1, 2, 1));
        view.Fisher = Person.Animate(fisher, PersonClips.Stand(), PersonClips.CastNet, PersonClips.Pull, PersonClips.Cheer with { Name = XGameConsts.AnimCheer });
    }

    /// <summary>Fish of the village's own waters, round and round.</summary>
    static SceneObject AddSchool(SceneObject place)
    {
        const int count = 16;
        var circle = place.AddPart("school", school + new Vector3(0, -0.14f, 0));
        for (var i = 0; i < count; i++)
        {
            var fish = circle.AddPart("fish");
            FishModels.Build(fish, FishLooks.All[i % 3 == 0 ? 4 : 10001]);
            fish.LocalScale = new(2.1f + 0.5f * (i * 0.618f % 1));
            var circling = fish.Add<Circling>();
            var distance = 0.35f + 0.75f * (i * 0.618f % 1);
            (circling.Radii, circling.Seconds, circling.Start) = (new(distance, distance * 0.85f), 4.5f + 2 * distance, i * 0.382f);
        }
        return circle;
    }

    static BoxCollider AddArea(SceneObject place, Vector3 size)
    {
        var area = place.AddPart("water", school).Add<BoxCollider>();
        (area.Size, area.IsTrigger) = (size, true);
        return area;
    }

    /// <summary>Shows where to cast. It goes with the school.</summary>
    static SceneObject AddMarker(SaWangBuLaoScene view)
    {
        var trip = view.Object.Add<VelmorScene>();
        trip.NetMarkerPoints = view.Object.AddPlaces("places to cast", [school]);
        trip.NetMarker = view.FishSchools[0].AddPart("marker");
        trip.NetMarker.AddPart("arrow", default, Models.Mesh(BuildArrow)).Add<Rocking>().Rise = 0.12f;
        trip.NetMarker.SetActive(false);
        return view.Object;
    }

    static void BuildArrow(MeshBuilder mesh)
    {
        Vector2[] outline = [new(0, 0), new(0.3f, 0.32f), new(0.13f, 0.32f), new(0.13f, 0.66f), new(-0.13f, 0.66f), new(-0.13f, 0.32f), new(-0.3f, 0.32f)];
        mesh.TurnX(45).Glow(150).Extrude(outline, 0.12f, Gold, Orange, 0.03f);
    }
}
