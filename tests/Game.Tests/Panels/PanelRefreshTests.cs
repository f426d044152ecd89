namespace Game.Tests.Panels;

/// <summary>Panels write all they show in every frame. That must cost nothing as long as it stays the same.</summary>
public sealed class PanelRefreshTests : StageTest
{
    const int Refreshes = 200;

    [Fact]
    public void ARefreshThatChangesNothingTakesNoMemory()
    {
        var panel = GameUtils.Instantiate(XGameConsts.UiBuildingYangZhi)!;
        var common = panel.Get<Game.Ui.Main.BuildingUiBase>()!.Common;
        Fill(common.PropRowParent, XGameConsts.UiBuildingPropItem, 3);
        Fill(common.TechRowParent, XGameConsts.UiBuildingPropLvUpItem, 3);
        Fill(common.EmployeeSlotParent!, XGameConsts.UiBuildingEmployeeItem, 8);
        var texts = panel.AllInChildren<Text>().ToArray();
        var buttons = panel.AllInChildren<Button>().ToArray();
        for (var i = 0; i < 60; i++) Refresh();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Refreshes; i++) Refresh();
        Assert.Equal(0, (GC.GetAllocatedBytesForCurrentThread() - before) / Refreshes);

        void Refresh()
        {
            for (var i = 0; i < texts.Length; i++)
                GameUtils.SetTextIfChanged(texts[i], $"{GameUtils.FormatBigNumber(1234567 + i)}/{i}级 {0.5f * i}");
            foreach (var button in buttons)
            {
                UiGray.ClearGray(button);
                UiGray.SetGray(button);
            }
            Stage.Frame(1.0 / 60);
        }
    }

    static void Fill(SceneObject parent, string row, int count)
    {
        for (var i = 0; i < count; i++) GameUtils.Instantiate(row)!.SetParent(parent);
    }
}
