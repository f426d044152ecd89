namespace Game.Trips.Cleaning;

/// <summary>What the HUDs of all shovels do.</summary>
public abstract class XShovelUi : XCleaningUi
{
    /// <summary>The page that explains this shovel.</summary>
    protected virtual int Lesson => 2;

    protected override ShovelUi Common => field ??= Object.Get<ShovelUi>()!;
    protected abstract override XShovelTrip Trip { get; }

    protected override void Started()
    {
        base.Started();
        Common.PlayGroup.SetActive(false);
        Common.BackButton.Object.SetActive(false);
        Trip.StartIntro(Begin);
    }

    /// <summary>The player has the shovel.</summary>
    protected virtual void Begin()
    {
        Common.PlayGroup.SetActive(true);
        Common.BackButton.Object.SetActive(true);
        if (IsGuided) XJiaoXueUi.Show(Lesson);
    }

    protected override void EndWork() => Common.PlayGroup.SetActive(false);
}
