using Xunit.Abstractions;

namespace Game.Tests.Data;

/// <summary>Tables and tutorial name models and pictures: each must exist, or the player sees a stand-in.</summary>
public class TablePathTests(ITestOutputHelper output)
{
    /// <summary>Folders that are complete. In the others a missing path is only listed: add a folder here when it is done.</summary>
    static readonly string[] finished = ["Prefabs/", "Res/icons/", "Res/card", "Res/building/", "Res/fish"];

    [Fact]
    public void Everything_that_the_tables_name_exists()
    {
        Content.GameContent.Register();
        XStaticMgr.Instance.Init();

        var paths = XStaticMgr.Instance.Tables.SelectMany(table => table.AllRows.SelectMany(row => RowColumn.Of(table.RowType).Select(column => column.Get(row))))
            .OfType<string>().Where(text => text.StartsWith("Prefabs/") || text.StartsWith("Res/"))
            .Concat(XStaticMgr.Instance.GuideSteps.Values.SelectMany(step => step.Datas.Concat(step.Ends)).OfType<GuideTextAction>().Select(text => text.Icon));
        var missing = paths.Distinct().Where(path => path.StartsWith("Res/") ? Resources.Load<Sprite>(path) == null : !Resources.Exists<Template>(path)).Order().ToList();

        output.WriteLine($"{missing.Count} are missing:\n{string.Join("\n", missing)}");
        Assert.DoesNotContain(missing, path => finished.Any(path.StartsWith));
    }
}
