namespace Game.Events2023;

/// <summary>The reward of a finished line; the code is -1 when it was refused.</summary>
public readonly record struct AwardResult(int Code, string RewardType, string RewardValue)
{
    public static readonly AwardResult Refused = new(-1, "", "");
}
