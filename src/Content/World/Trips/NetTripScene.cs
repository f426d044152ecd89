using Content.World.Boats;
using Content.World.Effects;
using Content.World.Fish;
using Content.World.Life;
using Content.World.People;
using Content.World.Seas;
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

    /// <summary>The boat keeps to one side of the sea, so that some of its rocks and beaches can be seen.</summary>
    static readonly Vector3 offShore = new(1, 0, 0);

    /// <summary>Ahead of the edge of the screen, clear of the buttons there.</summary>
    static readonly Vector3 berth = new(0, 0, 3.6f);

    /// <summary>From the school to the bow.</summary>
    static readonly Vector3 bow = new(0, 0.6f, -3.6f);

    public static void Register() => Scenes.Register(XGameConsts.NetTripScene, Build);

    static void Build()
    {
        var camera = SceneCamera.Add(ViewSize);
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

    /// <summary>The trip goes to the newest sea that is open.</summary>
    static void AddSea()
    {
        var sea = new SceneObject("sea") { LocalPosition = offShore - SeaPlan.ViewMiddle };
        SeaViews.Build(sea, SeaTheme.Of(PlayerDataRegistry.Instance.Fish?.CurrentSea ?? 1));

        // the boat stands where the player looks at this at the foot of the screen
        new SceneObject("shipcheck").Add<FlatCollider>().Size = new(60, 60);
    }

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

    /// <summary>The fish that the player has met last, round and round.</summary>
    static SceneObject AddSchool(SceneObject place)
    {
        const int count = 16, species = 3;
        int[] ids = PlayerDataRegistry.Instance.Fish?.UnlockedFishIds is { Count: > 0 } known ? [.. known.TakeLast(species)] : [10001];
        var circle = place.AddPart("school", school + new Vector3(0, -0.14f, 0));
        for (var i = 0; i < count; i++)
        {
            var fish = circle.AddPart("fish");
            FishModels.Build(fish, FishLooks.All[ids[i % ids.Length]]);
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
