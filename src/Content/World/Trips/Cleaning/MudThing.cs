using Content.World.Seas;
using static Content.World.Kit.Palette;

namespace Content.World.Trips.Cleaning;

/// <summary>A stone, plant or animal that lies on the mud. It sinks when the mud under it is dug away.</summary>
sealed class MudThing : Component
{
    static readonly (Action<MeshBuilder> Build, float X, float Z, float Yaw)[] things =
    [
        (BuildStones, -1.55f, 2.55f, 0), (BuildStones, 1.2f, 0.55f, 130),
        (BuildStones, -0.55f, -1.7f, 220), (BuildStones, 1.5f, -2.95f, 70),
        (BuildWeed, 0.35f, 2.95f, 20), (BuildWeed, -1.7f, -0.35f, 150), (BuildWeed, 0.95f, -1.45f, 260),
        (BuildScallop, 1.55f, 2.1f, 25), (BuildScallop, -1.35f, -2.75f, -40),
        (BuildStarfish, -0.45f, 0.95f, 15), (BuildCrab, 0.5f, -0.4f, 20),
    ];

    [NotCopied] float height = -1; // of the mud under the thing, as last shown; -1: not shown yet

    public MudLayer Mud { get; set; } = null!;

    /// <summary>Spreads things over the mud of a pool.</summary>
    public static void AddAll(MudLayer mud)
    {
        foreach (var (build, x, z, yaw) in things)
        {
            var thing = mud.Object.AddPart("thing", new(x, 0, z), Models.Mesh(build));
            thing.LocalEuler = new(0, yaw, 0);
            thing.Add<MudThing>().Mud = mud;
        }
    }

    protected override void LateFrame()
    {
        var position = Object.LocalPosition;
        var newHeight = Mud.SurfaceAt(new(position.X, position.Z));
        if (newHeight == height) return;
        height = newHeight;
        Object.LocalPosition = position with { Y = height };
        Object.LocalScale = new(1.25f * Math.Clamp(height * 10, 0, 1)); // gone before it touches the floor
    }

    static void BuildStones(MeshBuilder mesh)
    {
        mesh.Ball(0.13f, 0.08f, 0.1f, segments: 12, rows: 6, Stone, below: DarkStone);
        mesh.At(0.17f, 0, 0.06f, yaw: 40).Ball(0.08f, 0.055f, 0.06f, segments: 10, rows: 5, DarkStone.Mix(Tile, 0.4f));
        mesh.At(0.06f, 0, -0.15f).Ball(0.055f, 0.04f, 0.05f, segments: 8, rows: 4, Cream.Mix(Stone, 0.5f));
    }

    /// <summary>Builds a water plant that lies flat on the mud, with all its blades washed to one side.</summary>
    public static void BuildWeed(MeshBuilder mesh)
    {
        for (var i = -3; i <= 3; i++)
        {
            var blade = mesh.TurnY(i * 17).Scale(1, 0.5f, 1);
            var length = 0.28f + 0.17f * Spread.Share(i + 3);
            var bend = 0.05f * i;
            Vector3[] path = [default, new(0, 0.055f, length * 0.55f), new(bend, 0, length)];
            blade.SmoothTube(path, radius: 0.024f, segments: 4, i % 2 == 0 ? Leaf : Pine, endRadius: 0.006f);
        }
    }

    static void BuildScallop(MeshBuilder mesh)
    {
        const int ribs = 7;
        mesh.TurnX(-14).Surface(stepsU: ribs * 4, stepsV: 5, PointAt, ColourAt, facing: Vector3.UnitY);

        // u runs along the round edge, v from the hinge to the edge
        static Vector3 PointAt(float u, float v)
        {
            var (sine, cosine) = MathF.SinCos((0.08f + 0.84f * u) * MathF.PI);
            var rib = MathF.Abs(MathF.Sin(u * ribs * MathF.PI)); // 0 between two ribs, 1 on top of a rib
            var height = 0.01f + (0.2f + 0.04f * rib) * v * (1.1f - v); // domed between hinge and edge
            return new(cosine * v * 0.17f, height, sine * v * (0.18f + 0.01f * rib));
        }

        static Colour ColourAt(float u, float v) => Pink.Mix(Foam, 0.75f * MathF.Abs(MathF.Sin(u * ribs * MathF.PI)));
    }

    static void BuildStarfish(MeshBuilder mesh) => mesh.At(0, 0.03f, 0).Starfish(size: 0.2f, Orange);
    static void BuildCrab(MeshBuilder mesh) => mesh.At(0, 0.05f, 0).Scale(2.2f).Crab();
}
