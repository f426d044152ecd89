using Economy.Planning;
using Economy.Playing;

const string content = "content", measuredFile = "tools/Economy/measured.csv", usage = """
    Plans and plays the economy. From the top folder of the repository: dotnet run --project tools/Economy -c Release -- COMMAND
      plan                         writes all prices and thresholds into the tables
      play [none|some|all] [log]   plays a new game, with so many videos; "log" tells all that happened
      tune                         plans and plays in turn until both agree
    """;

// The game warns in its log whenever it saves the tasks, thousands of times in a long game. Here only errors matter.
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
        return 0;
    case ["play", .. var options]:
        var videos = options.Contains("none") ? Videos.None : options.Contains("all") ? Videos.All : Videos.Some;
        var timeline = new Timeline(content, videos);
        if (options.Contains("log")) Console.WriteLine(timeline.Diary);
        Console.WriteLine(timeline);
        return 0;
    case ["tune"]:
        for (var round = 0; round < 12; round++)
        {
            var measured = new Measured(measuredFile);
            measured.Correct(new Pricing(content).Write(measured), new Timeline(content, Videos.Some).Played);
        }
        new Pricing(content).Write(new Measured(measuredFile));
        return 0;
    default:
        errors.WriteLine(usage);
        return 2;
}
