namespace Game.Tests.Platform;

public sealed class GroupTests : IDisposable
{
    public GroupTests() => Preferences.DeleteKey("abconfig");

    public void Dispose()
    {
        Preferences.DeleteKey("abconfig");
        AnalyticsEvents.InitAbGroup(0);
    }

    [Fact]
    public void AGroupStaysForGood()
    {
        AnalyticsEvents.InitAbGroup(2);
        AnalyticsEvents.InitAbGroup(1);
        AnalyticsEvents.AdoptSdkAbGroup("velmor_testA1222");
        Assert.True(AnalyticsEvents.IsGroupB);
    }

    [Fact]
    public void WithoutASettingThePlatformChooses()
    {
        AnalyticsEvents.InitAbGroup(0);
        Assert.False(AnalyticsEvents.IsGroupAOrB);
        AnalyticsEvents.AdoptSdkAbGroup("velmor_testB1222");
        Assert.True(AnalyticsEvents.IsGroupB);
    }

    [Fact]
    public void GroupBPlaysWithOtherNumbers()
    {
        AnalyticsEvents.InitAbGroup(0);
        var numbers = LoadCells();
        AnalyticsEvents.InitAbGroup(2);
        Assert.NotEqual(numbers, LoadCells());
    }

    static List<object> LoadCells()
    {
        var manager = new XStaticMgr();
        manager.Init();
        return [.. manager.Tables.SelectMany(table => table.Rows.Values.SelectMany(row => RowColumn.Of(table.RowType).Select(column => column.Get(row))))];
    }
}
