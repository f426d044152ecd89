using Content.World.Village;

namespace Content.World.Life;

/// <summary>Makes a fish leap out of the water again and again, towards -x. Each leap is centred on the fish's initial position.</summary>
sealed class Leaping : Ornament
{
    const float Seconds = 2.6f, ShareInAir = 0.42f, Height = 0.95f;

    /// <summary>Angles of the fish as it falls back into the water. It leaves the water with the opposite pitch.</summary>
    const float Pitch = 65, Yaw = -80;

    /// <summary>Distance between the points where the fish leaves the water and where it falls back in.</summary>
    public const float Distance = 1.2f;

    [NotCopied] Vector3 middle;

    /// <summary>When the first leap began.</summary>
    [NotCopied] double start;

    /// <summary>Two rings on the water: where the fish leaves it, and where it falls back in.</summary>
    public FlatMark[] Rings { get; set; } = [];

    protected override void Started()
    {
        middle = Object.LocalPosition;
        start = Time.Real;
    }

    protected override void Move()
    {
        var time = (float)((Time.Real - start) / Seconds % 1);
        if (time < ShareInAir) Leap(time / ShareInAir);
        else SwimBack((time - ShareInAir) / (1 - ShareInAir));

        // the second ring spreads when the fish falls back in
        SpreadRing(Rings[0], time);
        SpreadRing(Rings[1], (time + 1 - ShareInAir) % 1);
    }

    /// <param name="time">time since the fish touched the water there, as a share of the time from one leap to the next</param>
    static void SpreadRing(FlatMark ring, float time) => ring.Age = Math.Min(1, time * 1.5f);

    void Leap(float progress)
    {
        var height = 4 * Height * progress * (1 - progress) - 0.1f; // begins and ends just below the surface
        Object.LocalPosition = middle + new Vector3((0.5f - progress) * Distance, height, 0);
        Object.LocalEuler = new((progress * 2 - 1) * Pitch, Yaw, 0);
    }

    /// <summary>Moves the fish under water to where its next leap begins. It turns round at the start and at the end.</summary>
    void SwimBack(float progress)
    {
        var remaining = 1 - Ground.Smooth(0, 1, progress);
        var height = -0.1f - remaining * (1 - remaining); // deepest halfway
        Object.LocalPosition = middle + new Vector3((0.5f - remaining) * Distance, height, 0);
        var halfTurns = Ground.Smooth(0, 0.35f, progress) + Ground.Smooth(0.65f, 1, progress); // 0 to 2
        Object.LocalEuler = new((1 - halfTurns) * Pitch, Yaw + 180 * halfTurns, 0);
    }
}
