namespace Game.Aquarium;

/// <summary>Counts the aquarium's income while the game runs, in whatever scene: every second, or faster during a boost.</summary>
public sealed class XGameFishShowMoney : Component
{
    float elapsed, interval;

    static float CurrentTickInterval => XZhanlanguanScene.IsIncomeBoostActive ? 1f / GameBalance.IncomeBoostFactor : 1;

    protected override void Started() => interval = CurrentTickInterval;

    protected override void FixedStep()
    {
        elapsed += Time.FixedStep;
        if (elapsed < interval) return;
        elapsed = 0;
        FishLogic.TickShowroomIncome();
        interval = CurrentTickInterval;
    }
}
