using Content.World.Life;

namespace Content.World.Seas;

/// <summary>A small raft that floats on its place while somebody is there.</summary>
sealed class GuestRaft : Component
{
    SceneObject raft = null!;

    protected override void Created()
    {
        raft = Object.AddPart("raft", new(0, 0.03f, 0), Models.Mesh(SeaFurnishings.Raft));
        var rocking = raft.Add<Rocking>();
        (rocking.Roll, rocking.Pitch, rocking.Rise) = (1.5f, 1.5f, 0.01f);
        raft.SetActive(false);
    }

    protected override void Frame() => raft.SetActive(Object.Children.Count > 1);
}
