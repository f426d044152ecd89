namespace Game.Events2023;

/// <summary>Result of claiming the reward of a puzzle's row or column.</summary>
/// <param name="Code"><see cref="ResultCodes.Done"/> or <see cref="ResultCodes.Refused"/></param>
public readonly record struct AwardResult(int Code, string RewardType, string RewardValue)
{
    public static readonly AwardResult Refused = new(ResultCodes.Refused, "", "");
}
