namespace Game.Events2023;

/// <summary>Result of claiming the reward of a puzzle's row or column. Code: 0 when it was given, -1 when it was refused.</summary>
public readonly record struct AwardResult(int Code, string RewardType, string RewardValue)
{
    public static readonly AwardResult Refused = new(-1, "", "");
}
