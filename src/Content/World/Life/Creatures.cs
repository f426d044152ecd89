using Content.World.Animals;
using Content.World.Fish;
using Content.World.Seas;

namespace Content.World.Life;

/// <summary>Gulls, ducks, shoals and buoys that only decorate the scenery.</summary>
static class Creatures
{
    /// <summary>Adds a gull that circles over a place.</summary>
    /// <param name="seconds">duration of one lap. Negative: in the opposite direction</param>
    public static void AddGull(this SceneObject parent, Vector3 middle, Vector2 radii, float seconds)
    {
        var circling = parent.AddGull(middle).Add<Circling>();
        circling.Radii = radii;
        circling.Seconds = seconds;
        circling.Start = middle.X * 0.37f; // keeps gulls out of step
    }

    /// <summary>Adds a gull that flies along a closed Bézier curve, which passes through the first point and near the others.</summary>
    public static void AddGull(this SceneObject parent, float speed, params Vector3[] points)
    {
        var path = parent.AddPart("way of a gull");
        foreach (var point in (Vector3[])[.. points, points[0]]) path.AddPart("marker", point);
        var gull = parent.AddGull(points[0]);
        gull.Add<PathMove>().Pieces.Add(path.Add<BazierPath>());
        gull.Add<Riding>().Speed = speed;
    }

    static SceneObject AddGull(this SceneObject parent, Vector3 place)
    {
        var gull = parent.AddPart("gull", place, Models.Mesh(AnimalMeshes.BuildGull));
        var beat = gull.Add<WingBeat>();
        beat.Right = AddWing("right wing", x: 0.03f, isLeft: false);
        beat.Left = AddWing("left wing", x: -0.03f, isLeft: true);

        // the higher the gull flies, the farther its shadow on the water moves away from the sun
        var shadow = gull.Add<FlatMark>();
        shadow.HalfSize = new(0.2f, 0.12f);
        shadow.Alpha = 0.22f;
        shadow.Shift = new(0.64f * place.Y, 0.02f - place.Y, 0.6f * place.Y);
        return gull;

        SceneObject AddWing(string name, float x, bool isLeft) =>
            gull.AddPart(name, new(x, 0.02f, 0), Models.Mesh(AnimalMeshes.BuildGullWing, isLeft));
    }

    /// <summary>Adds a duck that swims in a small circle.</summary>
    /// <param name="start">where the duck begins, as a share of its lap</param>
    public static void AddDuck(this SceneObject parent, Vector3 middle, float start)
    {
        var duck = parent.AddPart("duck", middle);
        var circling = duck.Add<Circling>();
        circling.Radii = new(0.55f, 0.3f);
        circling.Seconds = 34;
        circling.Start = start;
        var wake = duck.Add<FlatMark>();
        wake.Kind = FlatMarkKind.Wake;
        wake.HalfSize = new(0.2f, 0.4f);
        wake.Alpha = 0.6f;
        duck.AddPart("body", new(0, 0.02f, 0), Models.Mesh(AnimalMeshes.BuildDuck)).Add<Rocking>().Rise = 0.01f;
    }

    public static SceneObject AddCat(this SceneObject parent, Vector3 place, float yaw)
    {
        var cat = parent.AddPart("cat", place, Models.Mesh(AnimalMeshes.BuildCat));
        cat.LocalEuler = new(0, yaw, 0);
        cat.AddShadow(halfWidth: 0.12f, halfLength: 0.18f);
        return cat;
    }

    public static void AddBuoy(this SceneObject parent, Vector3 place, bool isRed)
    {
        var buoy = parent.AddPart("buoy", place);
        buoy.AddShadow(halfWidth: 0.24f, halfLength: 0.24f, alpha: 0.3f);
        Ripples.Add(buoy, new(0.62f), alpha: 0.7f, seconds: 4.8f);
        buoy.AddPart("body", default, Models.Mesh(SeaFurnishings.BuildBuoy, isRed)).Add<Rocking>();
    }

    /// <summary>Adds a small shoal of fish that circles just below the surface. At sea, the shoal moves to free water nearby.</summary>
    /// <param name="length">length of one fish</param>
    /// <param name="seconds">duration of one lap. Negative: in the opposite direction</param>
    public static void AddShoal(this SceneObject parent, Vector3 middle, int fishId, int count, float length, float seconds)
    {
        var shoal = parent.AddPart("shoal", middle + new Vector3(0, -0.12f, 0));
        shoal.Add<OwnWater>().Size = new(4, 2.1f);
        var start = middle.Z * 0.13f; // keeps shoals out of step
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = MathF.SinCos(Spread.Angle(i));
            var distance = 0.65f * MathF.Sqrt(i + 0.3f) * length; // longer fish need more room
            var swimmer = shoal.AddPart("swimmer", new(cosine * distance * 1.25f, 0, sine * distance * 1.1f));
            var circling = swimmer.Add<Circling>();
            circling.Radii = new(1.1f, 0.3f);
            circling.Seconds = seconds;
            circling.Start = start + i * 0.004f; // the fish turn one after the other
            var fish = swimmer.AddPart("fish");
            FishModels.Build(fish, FishLooks.All[fishId]);
            fish.LocalScale = new(length / FishModels.Length);
            fish.Get<Animator>()!.Speed = 1 + i % 3 * 0.12f;
            fish.Add<Leaning>();
        }
    }
}
