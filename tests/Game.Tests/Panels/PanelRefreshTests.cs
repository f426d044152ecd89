namespace Game.Tests.Panels;

/// <summary>Panels set all their texts and colours in every frame. Tests that this allocates no memory while nothing changes.</summary>
public sealed class PanelRefreshTests : StageTest
{
    /// <summary>
    /// At least one of this many refreshes must allocate nothing. The first ones still allocate, because the panel is opening.
    /// </summary>
    const int MaxRefreshes = 10;

    [Fact]
    public void RefreshThatChangesNothing_AllocatesNoMemory()
    {
        // the panel of a building, with all its rows
        var panel = GameUtils.Instantiate(XGameConsts.UiBuildingYangZhi)!;
        var common = panel.Get<BuildingUiBase>()!.Common;
        AddRows(common.PropRowParent, XGameConsts.UiBuildingPropItem, 3);
        AddRows(common.TechRowParent, XGameConsts.UiBuildingPropLvUpItem, 3);
        AddRows(common.EmployeeSlotParent!, XGameConsts.UiBuildingEmployeeItem, 8);
        var texts = panel.AllInChildren<Text>().ToArray();
        var buttons = panel.AllInChildren<Button>().ToArray();

        var allocatedBytes = Enumerable.Range(0, MaxRefreshes).Select(_ => MeasureRefresh()).ToArray();
        Assert.Contains(0, allocatedBytes);

        // does what a panel does in each frame, and returns how many bytes that allocates
        long MeasureRefresh()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < texts.Length; i++)
                GameUtils.SetTextIfChanged(texts[i], $"{GameUtils.FormatBigNumber(1234567 + i)}/{i}级");
            foreach (var button in buttons)
            {
                UiGray.ClearGray(button);
                UiGray.SetGray(button);
            }
            Stage.Frame(1.0 / 60);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    static void AddRows(SceneObject parent, string template, int count)
    {
        for (var i = 0; i < count; i++) GameUtils.Instantiate(template)!.SetParent(parent);
    }
}
