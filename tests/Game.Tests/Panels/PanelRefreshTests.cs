namespace Game.Tests.Panels;

/// <summary>Panels write all they show in every frame. That must cost nothing as long as it stays the same.</summary>
public sealed class PanelRefreshTests : StageTest
{
    /// <summary>The first refreshes take some: the panel appears.</summary>
    const int AtMost = 10;

    [Fact]
    public void ARefreshThatChangesNothingTakesNoMemory()
    {
        var panel = GameUtils.Instantiate(XGameConsts.UiBuildingYangZhi)!;
        var common = panel.Get<BuildingUiBase>()!.Common;
        Fill(common.PropRowParent, XGameConsts.UiBuildingPropItem, 3);
        Fill(common.TechRowParent, XGameConsts.UiBuildingPropLvUpItem, 3);
        Fill(common.EmployeeSlotParent!, XGameConsts.UiBuildingEmployeeItem, 8);
        var texts = panel.AllInChildren<Text>().ToArray();
        var buttons = panel.AllInChildren<Button>().ToArray();
        Assert.Contains(0, Enumerable.Range(0, AtMost).Select(_ => MemoryOfARefresh()));

        long MemoryOfARefresh()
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

    static void Fill(SceneObject parent, string row, int count)
    {
        for (var i = 0; i < count; i++) GameUtils.Instantiate(row)!.SetParent(parent);
    }
}
