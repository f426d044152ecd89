namespace Game.Tests.Data;

public class XStaticMgrTests
{
    [Fact]
    public void The_game_loads_all_its_tables_again_and_again()
    {
        XStaticMgr.Instance.Init();
        XStaticMgr.Instance.Init();

        Assert.All(XStaticMgr.Instance.Tables, table => Assert.NotEqual(0, table.Count));
        Assert.NotNull(XStaticMgr.Instance.GetGuideStep(1));
    }
}
