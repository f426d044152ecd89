namespace Game.Tests.Staff;

public sealed class HandbookTests : NewGameTest
{
    [Fact]
    public void WhoHasLeftTheTablesIsLeftOut()
    {
        foreach (var card in XStaticMgr.Instance.GetAllCardRows().Where(card => card.WorkerType == Pond.BuildingId).Take(3)) EmployeeService.CreateNew(card.Id);
        var people = Player.Hiring!.EmployeeIds.Select(id => Player.GetEmployee(id)!).ToArray();
        people[0].CardId = "gone";
        XEmployeeUi.Show();
        Seconds(1);
        var shown = Stage.FindAll<XEmployeeUi_Item>().Select(row => row.Employee).ToHashSet();
        Assert.True(shown.SetEquals(people[1..]));
        Assert.Empty(Errors);
    }
}
