using Content.World.Effects;
using static Content.World.Kit.Palette;

namespace Content.World.Trips.Cleaning;

/// <summary>The heap of mud that grows in front of the shovel. It flies over the wall when the shovel is lifted or put away.</summary>
sealed class MudHeap : Component
{
    const string Lump = "lump";
    const int Lumps = 9;

    /// <summary>How much the load (0 to 1) grows for each unit of distance that the shovel pushes mud.</summary>
    const float LoadPerUnit = 0.35f;

    static readonly Vector3 fullSize = new(0.54f, 1, 0.5f), beforeBlade = new(0, 0.12f, 0.2f);

    SceneObject heap = null!, thrownMud = null!;
    Vector3 lastShovelPosition;
    float load;

    public ShovelCleanScene Shovel { get; set; } = null!;

    protected override void Started()
    {
        heap = Object.AddPart("heap", default, Models.Mesh(BuildHeap));
        thrownMud = Object.AddPart("thrown mud");
        Particles.Add(thrownMud, Lump, Lumps, Models.Mesh(ShovelWork.BuildLump));
        var animator = thrownMud.Add<Animator>();
        animator.HidesAtEnd = true;
        animator.Clips = [new Clip("fly", Seconds: 0.6f, (parts, progress) => Particles.Move(parts, Lump, Lumps, progress, LumpPose))];
        thrownMud.SetActive(false);
    }

    /// <summary>Returns the pose of a lump of mud, which flies in an arc from the shovel to a place behind the wall.</summary>
    (Vector3 Position, Vector3 Euler, float Scale) LumpPose(int lump, float random, float progress)
    {
        var flight = Math.Clamp(progress * 1.4f - 0.4f * random, 0, 1); // each lump leaves at a different time
        var behindWall = new Vector3((lump - Lumps / 2) * 0.25f, 1, PoolPlace.Floor.Y / 2 + 1.3f - thrownMud.LocalPosition.Z);
        var position = behindWall * flight + new Vector3(0, 7 * flight * (1 - flight), 0);
        var isFlying = flight < 1;
        var scale = (0.14f + 0.1f * random) * (isFlying ? 1 : 0);
        return (position, new(500 * flight, lump * 40, 0), scale);
    }

    /// <summary>Keeps the heap in front of the shovel. It grows while the shovel pushes mud.</summary>
    protected override void LateFrame()
    {
        var position = Shovel.ShovelAnchor.Position;
        var isLifted = Shovel.Blade.Position.Y > Shovel.BladeMinY;
        var isPutAway = !Shovel.ShovelModel.IsActive;
        var isPushingMud = Shovel.MudEffect.IsActive;
        var pushedDistance = position.Z - lastShovelPosition.Z;
        if (load > 0 && (isLifted || isPutAway)) Throw();
        else if (isPushingMud) load = Math.Clamp(load + LoadPerUnit * pushedDistance, 0, 1);
        lastShovelPosition = position;
        heap.Position = position + beforeBlade;
        heap.LocalScale = fullSize * MathF.Cbrt(load);
    }

    /// <summary>Empties the shovel: the mud flies over the wall.</summary>
    void Throw()
    {
        load = 0;
        thrownMud.Position = lastShovelPosition;
        thrownMud.SetActive(false); // restarts the clip if it still plays
        thrownMud.SetActive(true);
    }

    /// <summary>Builds a heap from seven overlapping balls, side by side in front of the blade.</summary>
    static void BuildHeap(MeshBuilder mesh)
    {
        for (var i = 0; i < 7; i++)
        {
            var colour = Silt.Mix(DarkSilt, mesh.Random(0.1f, 0.4f));
            var fromMiddle = i - 3;
            var halfHeight = 0.6f - 0.08f * MathF.Abs(fromMiddle); // highest in the middle
            var ball = mesh.At(fromMiddle * 0.27f, 0.12f * (i % 2), 0.16f * MathF.Sin(i * 2.3f));
            ball.Ball(0.42f, halfHeight, 0.6f, segments: 9, rows: 6, colour, below: DarkSilt);
        }
    }
}
