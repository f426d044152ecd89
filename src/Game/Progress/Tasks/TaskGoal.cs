using System.Globalization;

namespace Game.Progress.Tasks;

/// <summary>
/// What a task wants, and how near the player is. Some things are counted as they happen; the others are read from the
/// player's records whenever somebody asks.
/// </summary>
public sealed class TaskGoal(string type, string parameters, int targetIndex, int countMode)
{
    readonly string[] parts = parameters.Split(',');

    static PlayerDataRegistry Player => PlayerDataRegistry.Instance;

    public static TaskGoal? Of(TaskRow? row) => row == null ? null : new(row.Type, row.Params, row.TargetIndex, row.CountMode);

    /// <summary>None when the tables lack the task's kind.</summary>
    public static TaskGoal? Of(TaskDanRow? row) => row != null && XStaticMgr.Instance.GetTaskTypeRow(row.TypeId) is { } type
        ? new TaskGoal(type.Type, row.Params, type.TargetIndex, type.CountMode) : null;

    public bool IsCounted => countMode == 1;

    public long Target => IsCounted ? targetIndex < parts.Length ? long.Parse(parts[targetIndex], CultureInfo.InvariantCulture) : 1 : Measure().Target;

    /// <summary>For what is not counted.</summary>
    public long Progress => Measure().Progress;

    public bool IsReached(long count) => IsCounted ? count >= Target : Measure() is var (progress, target) && progress >= target;

    public bool Hears(string reported) => IsCounted && type == reported;

    int Number(int index) => int.Parse(parts[index], CultureInfo.InvariantCulture);

    (long Progress, long Target) Measure()
    {
        if (countMode != 0) return (0, 1);
        switch (type)
        {
            case TaskTypes.BuildingLevel:
                return (Player.GetBuilding(parts[0]) is { } leveled && (leveled.Level, leveled.SubLevel).CompareTo((Number(1), Number(2))) >= 0 ? 1 : 0, 1);
            case TaskTypes.BuildingStage:
                return (Player.GetBuilding(parts[0])?.Level ?? 0, Number(1));
            case TaskTypes.BuyTech:
                return (BoughtTech(), Number(4));
            case TaskTypes.FishersAtWork:
                return (StaffOf(RabbitEventConsts.FishPondId), Number(0));
            case TaskTypes.CarriersAtWork:
                return (StaffOf(RabbitEventConsts.TransportTeamId), Number(0));
            case TaskTypes.Employees:
                return (Math.Min(Player.Hiring?.EmployeeIds.Count ?? 0, Number(0)), Number(0));
            case TaskTypes.TrainedEmployees:
                var level = Number(1);
                return (Math.Min(Player.Employees.Values.Count(employee => employee.Level >= level), Number(0)), Number(0));
            case TaskTypes.OpenStand:
                return (Player.GetShowroom(Number(0))?.SlotFlags.ElementAtOrDefault(Number(1)) is > 0 or < 0 ? 1 : 0, 1);
            default:
                return (0, 1);
        }
    }

    /// <summary>Purchases start anew with each stage of the building, so a later stage counts as all of them.</summary>
    int BoughtTech()
    {
        var stage = Player.GetBuilding(parts[0])?.Level ?? 0;
        if (Player.GetTechRecord(parts[0], stage, parts[2]) is not { } tech) return 0;
        return tech.Stage > Number(3) ? Number(4) : tech.Stage == Number(3) ? tech.Count : 0;
    }

    static int StaffOf(string building) => Player.GetBuilding(building)?.Staff.Count() ?? 0;
}
