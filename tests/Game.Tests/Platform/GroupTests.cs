namespace Game.Tests.Platform;

/// <summary>Tests the player's A/B test group, which selects the design tables.</summary>
public sealed class GroupTests : IDisposable
{
    // values of the setting
    const int NoGroup = 0, GroupA = 1, GroupB = 2;

    public GroupTests() => ForgetSavedGroup();

    public void Dispose()
    {
        ForgetSavedGroup();
        AnalyticsEvents.InitAbGroup(NoGroup);
    }

    static void ForgetSavedGroup() => Preferences.DeleteKey("abconfig");

    [Fact]
    public void SavedGroup_IsNeverReplaced()
    {
        AnalyticsEvents.InitAbGroup(GroupB); // saves the group, because there is none yet

        // neither another setting nor the publisher's SDK changes it
        AnalyticsEvents.InitAbGroup(GroupA);
        AnalyticsEvents.AdoptSdkAbGroup("velmor_testA1222");
        Assert.True(AnalyticsEvents.IsGroupB);
    }

    [Fact]
    public void WithoutASetting_ThePublishersSdkChoosesTheGroup()
    {
        AnalyticsEvents.InitAbGroup(NoGroup);
        Assert.False(AnalyticsEvents.IsGroupAOrB);

        AnalyticsEvents.AdoptSdkAbGroup("velmor_testB1222");
        Assert.True(AnalyticsEvents.IsGroupB);
    }

    [Fact]
    public void GroupB_HasOtherDesignTables()
    {
        AnalyticsEvents.InitAbGroup(NoGroup);
        var usualCells = LoadCells();

        AnalyticsEvents.InitAbGroup(GroupB);
        var cellsOfGroupB = LoadCells();
        Assert.NotEqual(usualCells, cellsOfGroupB);
    }

    /// <summary>Loads the design tables of the current group, and returns all their values.</summary>
    static List<object> LoadCells()
    {
        var manager = new XStaticMgr();
        manager.Init();
        var cells = new List<object>();
        foreach (var table in manager.Tables)
            foreach (var row in table.Rows.Values)
                cells.AddRange(RowColumn.Of(table.RowType).Select(column => column.Get(row)));
        return cells;
    }
}
