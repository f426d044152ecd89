namespace Game.Trips.Fishing;

/// <summary>The older fight: the float rises as long as the player holds on. It grows wilder with time.</summary>
/// <param name="mostRise">in a frame, when it is at its wildest; the same for the fall</param>
/// <param name="wildAtFirst">share of its wildness that is there from the beginning</param>
/// <param name="isCalm">sinks slowly until the player holds for the first time</param>
public sealed class HeldFight(float mostRise, float mostFall, float wildAtFirst, bool isCalm) : SliderFight(Seconds, zoneLow: 0.3f, zoneHigh: 0.7f, canLose: true)
{
    const float Seconds = 10, LeastRise = 0.01f, LeastFall = 0.005f, CalmFall = 0.003f;

    /// <summary>Nobody has held on yet.</summary>
    public bool IsCalm { get; private set; } = isCalm;

    protected override float Move(float frames, bool isHeld)
    {
        IsCalm &= !isHeld;
        var wildness = Math.Min(1, Progress + wildAtFirst);
        return frames * (isHeld ? Draw(LeastRise, mostRise) : IsCalm ? -CalmFall : -Draw(LeastFall, mostFall));

        float Draw(float least, float most) => GameUtils.RandomBetween(least, float.Lerp(least, most, wildness));
    }
}
