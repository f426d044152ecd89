using Content.World.Life;

namespace Content.World.Seas;

/// <summary>Shows a small raft while a character with a story is at this place.</summary>
sealed class GuestRaft : Component
{
    SceneObject raft = null!;

    protected override void Created()
    {
        raft = Object.AddPart("raft", new(0, 0.03f, 0), Models.Mesh(SeaFurnishings.BuildRaft));
        var rocking = raft.Add<Rocking>();
        rocking.Roll = 1.5f;
        rocking.Pitch = 1.5f;
        rocking.Rise = 0.01f;
        raft.SetActive(false);
    }

    protected override void Frame()
    {
        var hasGuest = Object.Children.Count > 1; // one child is the raft itself
        raft.SetActive(hasGuest);
    }
}
