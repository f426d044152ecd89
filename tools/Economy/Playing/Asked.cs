namespace Economy.Playing;

/// <summary>What the current task wants bought.</summary>
static class Asked
{
    static TaskRow? Task => XTask.Instance.CurrentTask;
    static string[] Parts => Task!.Params.Split(',');

    public static bool For(string taskType) => Task?.Type == taskType;

    /// <summary>Technologies and places for people come with levels.</summary>
    public static bool ForLevel(string building) => Task?.Type switch
    {
        TaskTypes.BuildingLevel or TaskTypes.BuildingStage or TaskTypes.BuyTech => Parts[0] == building,
        TaskTypes.FishersAtWork => building == RabbitEventConsts.FishPondId,
        TaskTypes.CarriersAtWork => building == RabbitEventConsts.TransportTeamId,
        _ => false,
    };

    public static bool ForTech(string building, string tech) => For(TaskTypes.BuyTech) && Parts[0] == building && Parts[2] == tech;

    public static bool ForTraining(EmployeeRecord person) =>
        For(TaskTypes.TrainEmployee) || For(TaskTypes.TrainedEmployees) && person.Level < int.Parse(Parts[1]);
}
