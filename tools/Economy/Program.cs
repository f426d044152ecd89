using Economy.Planning;
using Economy.Playing;

const string content = "content", measuredFile = "tools/Economy/measured.csv", usage = """
    Plans prices and simulates whole games. Run it in the top folder of the repository:
    dotnet run --project tools/Economy -c Release -- COMMAND
      plan                         writes all prices and thresholds into the tables
      play [none|some|all] [log]   simulates a new game in which the player watches no, some or all videos; "log" lists all events
      tune                         plans and plays in turn, until the plan fits the games
    """;

const int success = 0, wrongArguments = 2; // exit codes
const int tuningRounds = 12;

// Hides the game's warnings, but not its errors: it logs a warning whenever it saves the tasks, thousands of times in a long game.
var errors = Console.Error;
Console.SetError(TextWriter.Null);
Log.Written += entry =>
{
    if (entry.Kind is LogKind.Error or LogKind.Exception) errors.WriteLine(entry.Message);
};

switch (args)
{
    case ["plan"]:
        new Pricing(content).Write(new Measured(measuredFile));
        return success;
    case ["play", .. var options]:
        var videos = Videos.Some;
        if (options.Contains("all")) videos = Videos.All;
        if (options.Contains("none")) videos = Videos.None;
        var timeline = new Timeline(content, videos);
        if (options.Contains("log")) Console.WriteLine(timeline.Diary);
        Console.WriteLine(timeline);
        return success;
    case ["tune"]:
        for (var round = 0; round < tuningRounds; round++)
        {
            var measured = new Measured(measuredFile);
            var forecast = new Pricing(content).Write(measured);
            var game = new Timeline(content, Videos.Some);
            measured.Correct(forecast, game.Played);
        }
        new Pricing(content).Write(new Measured(measuredFile));
        return success;
    default:
        errors.WriteLine(usage);
        return wrongArguments;
}
