namespace LongPlay.Tests;

/// <summary>Starts the whole game, and reads from it what several tests need to know.</summary>
static class RunningGame
{
    static PlayerDataRegistry Player => PlayerDataRegistry.Instance;

    /// <summary>Opens the first scene. From now on the computer's clock advances with the frames, starting at the given time.</summary>
    public static void Start(DateTime now, bool hasTutorial)
    {
        WallClock.Source = () => now.AddSeconds(Time.Real);
        Scenes.Register("start", () => new SceneObject("XMain").Add<XMain>().GuideOn = hasTutorial);
        Scenes.Load("start");
    }

    /// <summary>What the tutorial wants the player to tap: its dialogue box, or the highlighted thing.</summary>
    public static SceneObject? TutorialTarget
    {
        get
        {
            if (Stage.Find<NewHandTalkUi>() is { } dialogue) return dialogue.TapButton.Object;
            return Stage.Find<GuideUi>() is { HoleRoot.IsActive: true } highlight ? highlight.HoleRoot : null;
        }
    }

    /// <summary>Describes everything that the player would miss if it were lost.</summary>
    public static string DescribePossessions()
    {
        var buildings = Player.Buildings.Values.Select(
            building => $"{building.BuildingId}:{building.Level}.{building.SubLevel}[{string.Join(',', building.StaffIds)}]");
        var employees = Player.Employees.Values.Select(employee => $"{employee.CardId}:{employee.Level}");
        return $"""
            {Player.Profile!.Money} coins, {Player.Profile.Exp} caught, sea {Player.Fish!.CurrentSea}, task {XTask.Instance.CurrentTaskId}
            rare fish {string.Join(' ', Player.Fish.StoredFishIds)}, finds {string.Join(' ', Player.Fish.PendingSeaFindIds)}
            {string.Join(' ', buildings)}
            {string.Join(' ', employees)}
            """;
    }
}
