namespace Content.World.Effects;

/// <summary>
/// Effects that play while a building gets a new look: first a hammer at work in front of dust, then confetti. <see cref="BuildingFit"/>
/// turns them parallel to the screen: x runs to the right, y up, and z away from the player. The origin is in front of the building.
/// </summary>
static class BuildingSite
{
    public const float ConfettiSeconds = 1.2f;

    /// <summary>
    /// Number of dust clouds. With fewer, the building would show through between them. Each lasts for four blows of the hammer.
    /// </summary>
    const int Clouds = 4 * NewClouds;

    /// <summary>
    /// Number of clouds that rise with each blow of the hammer. After this many steps of <see cref="Spread.Angle"/>, the directions nearly
    /// repeat, so the clip can loop without a jump.
    /// </summary>
    const int NewClouds = 8;

    /// <summary>A hammer at work, in front of dust that hides the building.</summary>
    public static void AddHammer(SceneObject effect)
    {
        const int stars = 6;
        var fit = BuildingFit.Add(effect);
        var site = fit.Object.AddPart("site");
        AddDust(site);
        Particles.Add(site, "star", stars, Models.Mesh(EffectMeshes.BuildStar));
        var hand = site.AddPart("hand", new(0.6f, -0.35f, -3.5f)); // where the hammer is gripped
        hand.LocalEuler = new(0, -75, 0); // shows the hammer from the side
        hand.LocalScale = new(1.4f);
        hand.AddPart("hammer", default, Models.Mesh(EffectMeshes.BuildHammer));
        var rollingCloud = RollingCloud; // creates the delegate only once, because that allocates
        // the site pops up once, and the hammer strikes again and again
        EffectModels.Animate(site, seconds: 0.2f, loops: false, (parts, progress) =>
            parts.Whole().LocalScale = new(Ease.OutBack(progress)));
        EffectModels.Animate(fit.Object, seconds: 0.4f, loops: true, (parts, progress) =>
        {
            parts["hammer"].LocalEuler = new(HammerAngle(progress), 0, 0);
            Particles.Move(parts, "dust", Clouds, progress, rollingCloud);
            Particles.Move(parts, "star", stars, progress, StarPose);
        });

        // each cloud rises in the middle, rolls outwards and thins out at the edge
        (Vector3 Position, Vector3 Euler, float Scale) RollingCloud(int i, float _, float progress)
        {
            // during the clip, each cloud moves outwards to where cloud i + NewClouds was at the start, so that the clip can loop
            var placesMoved = NewClouds * Ease.OutQuad(progress); // fast at first, driven by the blow at the start of the clip
            var hasReachedEdge = i + placesMoved >= Clouds;
            var startPlace = hasReachedEdge ? i - Clouds : i; // from the edge, the cloud returns to the middle and rises again
            var age = (startPlace + placesMoved) / Clouds;

            // Spread.Angle(NewClouds) is a little more than three full turns, and the cloud turns only by that little
            var turn = progress * (Spread.Angle(NewClouds) - 3 * MathF.Tau);
            return CloudPose(fit, i, Spread.Angle(startPlace) + turn, age, spread: 1, CloudSize(age));
        }

        // stars fly up and outwards from the blow of the hammer
        static (Vector3 Position, Vector3 Euler, float Scale) StarPose(int i, float random, float progress)
        {
            var angle = (i / (float)stars + 0.1f) * MathF.PI;
            var distance = 0.3f + 1.1f * progress;
            var position = new Vector3(-0.6f + MathF.Cos(angle) * distance, -0.7f + MathF.Sin(angle) * distance, -3);
            var scale = 0.15f * MathF.Sin(progress * MathF.PI) * (0.7f + 0.5f * random);
            return (position, new(0, 0, progress * 200 + i * 40), scale);
        }
    }

    /// <summary>Returns the pitch of the hammer in degrees: it is raised slowly and then strikes.</summary>
    static float HammerAngle(float progress)
    {
        const float raised = -85, struck = 5;
        if (progress < 0.6f) return float.Lerp(struck, raised, MathF.Sin(progress / 0.6f * MathF.PI / 2));
        return float.Lerp(raised, struck, Ease.InQuad((progress - 0.6f) / 0.4f));
    }

    /// <summary>
    /// Adds the dust clouds. When the hammer's clip restarts, each cloud jumps to the place of the one <see cref="NewClouds"/> before it.
    /// Both look alike, so the jump is invisible.
    /// </summary>
    static void AddDust(SceneObject site) =>
        Particles.Add(site, "dust", Clouds, i => Models.Mesh(EffectMeshes.BuildDust, i % NewClouds % 3));

    /// <summary>Returns the size of a dust cloud, from 0 to 1. It grows in the middle, and shrinks at the edge.</summary>
    static float CloudSize(float age) => MathF.Min(1, 0.7f + 2 * age) * MathF.Min(1, 4 * (1 - age));

    /// <summary>Returns the pose of a dust cloud. Together, the clouds hide the building.</summary>
    /// <param name="age">0: new, in the middle and in front of all others; 1: at the edge and behind them</param>
    static (Vector3 Position, Vector3 Euler, float Scale) CloudPose(
        BuildingFit fit, int cloud, float angle, float age, float spread, float size)
    {
        var (sine, cosine) = MathF.SinCos(angle);
        var corner = 1 + 1.6f * MathF.Pow(sine * cosine, 2); // farther out on the diagonals, because buildings have corners
        var distance = Spread.Distance(age) * spread * corner;
        var position = new Vector3(new Vector2(cosine, sine) * distance * fit.HalfSize, 2 * age - 2);
        var roll = float.RadiansToDegrees(angle + 2 * age);
        var ownSize = 0.58f + 0.16f * Spread.Share(cloud % NewClouds);
        return (position, new(0, 0, roll), size * ownSize);
    }

    /// <summary>Celebrates a finished building: the dust clears, and confetti and stars fly around.</summary>
    public static void AddConfetti(SceneObject effect)
    {
        const int papers = 36, stars = 8;
        var fit = BuildingFit.Add(effect);
        AddDust(fit.Object);
        Particles.Add(fit.Object, "paper", papers, i => Models.Mesh(EffectMeshes.BuildPaper, i % 6));
        Particles.Add(fit.Object, "star", stars, Models.Mesh(EffectMeshes.BuildStar));
        var burstingCloud = BurstingCloud; // creates the delegate only once, because that allocates
        EffectModels.Animate(fit.Object, ConfettiSeconds, loops: false, (parts, progress) =>
        {
            Particles.Move(parts, "dust", Clouds, progress, burstingCloud);
            Particles.Move(parts, "paper", papers, progress, PaperPose);
            Particles.Move(parts, "star", stars, progress, StarPose);
        });

        // the clouds burst apart and thin out, starting in the middle
        (Vector3 Position, Vector3 Euler, float Scale) BurstingCloud(int i, float random, float progress)
        {
            var age = (i + 0.5f) / Clouds;
            var burstDuration = 0.15f + 0.25f * age + 0.15f * random; // as a share of the clip; longer at the edge
            var vanished = MathF.Min(1, progress / burstDuration);
            var size = CloudSize(age) * (1 - vanished * vanished); // the size it has behind the hammer, until it bursts
            return CloudPose(fit, i, Spread.Angle(i), age, spread: 1 + 0.6f * Ease.OutQuad(vanished), size);
        }

        static (Vector3 Position, Vector3 Euler, float Scale) PaperPose(int i, float random, float progress)
        {
            var burst = Ease.OutQuart(progress); // how far the paper has flown outwards
            var angle = Spread.Angle(i);
            var distance = (1 + random) * burst;
            var height = (0.8f + 0.7f * random) * burst - 1.1f * progress * progress;
            var position = new Vector3(MathF.Cos(angle) * distance, height + MathF.Sin(angle) * distance * 0.6f, 0);
            var scale = Math.Min(1, (1 - progress) * 4) * 1.3f; // shrinks at the end
            return (position, new(progress * 700 + i * 60, i * 40, progress * 500), scale);
        }

        static (Vector3 Position, Vector3 Euler, float Scale) StarPose(int i, float _, float progress)
        {
            var angle = i * MathF.Tau / stars;
            var position = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * 1.8f * Ease.OutQuart(progress);
            return (position, new(0, 0, progress * 180), 0.22f * MathF.Sin(progress * MathF.PI));
        }
    }
}
