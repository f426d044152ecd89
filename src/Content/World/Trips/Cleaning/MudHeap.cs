using Content.World.Effects;

namespace Content.World.Trips.Cleaning;

/// <summary>Mud gathers before the blade, and flies over the wall as soon as the shovel is lifted or gone.</summary>
sealed class MudHeap : Component
{
    const string Lump = "lump";
    const int Lumps = 9;

    /// <summary>Share of a full load for each unit of the way.</summary>
    const float Growth = 0.35f;

    static readonly Vector3 fullSize = new(0.54f, 1, 0.5f), beforeBlade = new(0, 0.12f, 0.2f);

    SceneObject heap = null!, thrown = null!;
    Vector3 last;
    float load;

    public ShovelCleanScene Shovel { get; set; } = null!;

    protected override void Started()
    {
        heap = Object.AddPart("heap", default, Models.Mesh(Build));
        thrown = Object.AddPart("thrown mud");
        Particles.Add(thrown, Lump, Lumps, Models.Mesh(ShovelWork.BuildLump));
        var animator = thrown.Add<Animator>();
        animator.HidesAtEnd = true;
        animator.Clips = [new Clip("fly", 0.6f, (parts, time) => Particles.Move(parts, Lump, Lumps, time, (i, random, time) =>
        {
            var way = Math.Clamp(time * 1.4f - 0.4f * random, 0, 1);
            var ahead = new Vector3((i - Lumps / 2) * 0.25f, 1, PoolPlace.Floor.Y / 2 + 1.3f - thrown.LocalPosition.Z);
            return (ahead * way + new Vector3(0, 7 * way * (1 - way), 0), new(500 * way, i * 40, 0), (0.14f + 0.1f * random) * (way < 1 ? 1 : 0));
        }))];
        thrown.SetActive(false);
    }

    protected override void LateFrame()
    {
        var place = Shovel.ShovelAnchor.Position;
        if (load > 0 && (Shovel.Blade.Position.Y > Shovel.BladeMinY || !Shovel.ShovelModel.IsActive)) Throw();
        else if (Shovel.MudEffect.IsActive) load = Math.Clamp(load + Growth * (place.Z - last.Z), 0, 1);
        last = place;
        heap.Position = place + beforeBlade;
        heap.LocalScale = fullSize * MathF.Cbrt(load);
    }

    void Throw()
    {
        load = 0;
        thrown.Position = last;
        thrown.SetActive(false);
        thrown.SetActive(true);
    }

    static void Build(MeshBuilder mesh)
    {
        for (var i = 0; i < 7; i++)
        {
            var colour = ShovelWork.Mud.Thick.Mix(ShovelWork.Mud.Thin, mesh.Random(0.1f, 0.4f));
            mesh.At((i - 3) * 0.27f, 0.12f * (i % 2), 0.16f * MathF.Sin(i * 2.3f))
                .Ball(0.42f, 0.6f - 0.08f * MathF.Abs(i - 3), 0.6f, 9, 6, colour, ShovelWork.Mud.Thin);
        }
    }
}
