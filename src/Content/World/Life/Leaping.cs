namespace Content.World.Life;

/// <summary>Leaps out of the water again and again, to the left around its first place.</summary>
sealed class Leaping : Ornament
{
    const float Seconds = 2.6f, ShareInAir = 0.42f, Height = 0.95f, Distance = 1.2f;

    [NotCopied] Vector3 middle;

    protected override void Started() => middle = Object.LocalPosition;

    /// <summary>Under the surface it swims back to where it leaps.</summary>
    protected override void Move()
    {
        var time = (float)(Time.Real / Seconds % 1);
        var isInAir = time < ShareInAir;
        var way = isInAir ? time / ShareInAir : 1 - (time - ShareInAir) / (1 - ShareInAir);
        var height = isInAir ? 4 * Height * way * (1 - way) - 0.1f : -0.12f - 0.5f * way * (1 - way);
        Object.LocalPosition = middle + new Vector3((0.5f - way) * Distance, height, 0);
        Object.LocalEuler = isInAir ? new((way - 0.5f) * 130, -80, 0) : new(0, 100, 0);
    }
}
