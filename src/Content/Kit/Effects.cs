namespace Content.Kit;

/// <summary>Short celebrations. Each plays once, whenever its object is shown.</summary>
public static class Effects
{
    const float StarWay = 90;

    static readonly string[] starNames = ["star0", "star1", "star2", "star3", "star4", "star5"];

    /// <summary>Something was bought: its row flashes, and stars fly from its picture.</summary>
    public static readonly Clip Bought = new("bought", 0.45f, (parts, time) =>
    {
        parts["flash"].Get<Image>()!.Colour = Colour.White.WithAlpha(0.6f * (1 - time));
        FlyStars(parts, time);
    });

    static readonly Clip burst = new("burst", 0.8f, FlyStars);

    /// <summary>Rays that grow behind a picture and keep turning.</summary>
    public static Animator Rays(this Board board, float x, float y, float size)
    {
        var rays = board.Icon("deco-rays", x, y, size);
        return rays.Moving(Motions.Turn).Object.Get<Animator>()!;
    }

    /// <summary>Stars that fly apart.</summary>
    public static Board StarBurst(this Board board, float x, float y)
    {
        var stars = board.Group(x, y, 0, 0);
        stars.Stars(x, y);
        stars.Playing(burst);
        return stars;
    }

    /// <summary>Moves the parts of a board, also while the game is paused. The first clip plays whenever it is shown.</summary>
    public static Animator Playing(this Board board, params Clip[] clips)
    {
        var animator = board.Object.Add<Animator>();
        (animator.Clips, animator.InRealTime) = (clips, true);
        return animator;
    }

    /// <summary>What <see cref="Bought"/> moves: a light over the whole board, and stars around one point of it.</summary>
    public static Board BoughtParts(this Board board, float width, float height, float starsX, float starsY)
    {
        var parts = board.Group(board.Middle.X, board.Middle.Y, width, height);
        parts.Image(Boxes.Tip, board.Middle.X, board.Middle.Y, width, height).Object.Name = "flash";
        parts.Stars(starsX, starsY);
        return parts;
    }

    static Board Stars(this Board board, float x, float y)
    {
        var stars = board.Group(x, y, 0, 0);
        stars.Object.Name = "stars";
        stars.Object.Add<FadeGroup>();
        foreach (var name in starNames) stars.Icon("star", x, y, 40).Object.Name = name;
        return stars;
    }

    static void FlyStars(Parts parts, float time)
    {
        for (var i = 0; i < starNames.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.25f) * MathF.Tau / starNames.Length);
            parts[starNames[i]].LocalPosition = new Vector3(cos, sin, 0) * StarWay * Ease.OutQuad(time);
        }
        parts["stars"].Get<FadeGroup>()!.Alpha = 1 - time * time;
    }
}
