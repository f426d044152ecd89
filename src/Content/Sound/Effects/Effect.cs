using Content.Sound.Kit;

namespace Content.Sound.Effects;

/// <summary>One effect, as a recipe: what is heard, in order.</summary>
public sealed record Effect(string Path, Kind Kind, double Seconds, Room Room, Action<Studio> Recipe)
    : Recording(Path, Kind, Seconds, Room)
{
    protected override void Perform(Take take) => Recipe(new Studio(take, Chance.For(Path)));
}
