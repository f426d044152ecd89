using Economy.Planning;
using Economy.Playing;

const string content = "content", measuredFile = "tools/Economy/measured.csv", usage = """
    Plans prices and simulates whole games. Run it in the top folder of the repository:
    dotnet run --project tools/Economy -c Release -- COMMAND
      plan                         writes all prices and thresholds into the tables
      play [none|some|all] [log]   simulates a new game in which the player watches no, some or all videos; "log" lists all events
      tune                         plans and plays in turn, until the games agree with the "(Minute)" columns
    """;

const int success = 0, failure = 1, wrongArguments = 2; // exit codes

// Hides the game's messages, but not its errors: it logs a warning whenever it saves the tasks, thousands of times in a long game.
var output = Console.Out;
var errors = Console.Error;
Console.SetOut(TextWriter.Null);
Console.SetError(TextWriter.Null);
Log.Written += entry =>
{
    if (entry.Kind is LogKind.Error or LogKind.Exception) errors.WriteLine(entry.Message);
};

switch (args)
{
    case ["plan"]:
        new Pricing(content, new Measured(measuredFile)).Write();
        return success;
    case ["play", .. var options]:
        var videos = Videos.Some;
        if (options.Contains("all")) videos = Videos.All;
        if (options.Contains("none")) videos = Videos.None;
        var timeline = new Timeline(content, videos);
        if (options.Contains("log")) output.WriteLine(timeline.Diary);
        output.WriteLine(timeline);
        return success;
    case ["tune"]:
        return Tune();
    default:
        errors.WriteLine(usage);
        return wrongArguments;
}

int Tune()
{
    const double tolerance = 5; // in percent; luck alone makes a difference of up to 3
    const int maxRounds = 10;
    for (var round = 1; ; round++)
    {
        var measured = new Measured(measuredFile);
        var forecast = new Pricing(content, measured).Write();
        var planMinutes = PlayGames().Select(forecast.MinuteOf).ToList();
        var difference = measured.DifferenceTo(planMinutes);
        output.WriteLine($"Games and tables differ by up to {difference:0.0} %.");
        if (difference <= tolerance)
        {
            output.WriteLine("They agree.");
            return success;
        }
        if (round == maxRounds)
        {
            errors.WriteLine($"They still do not agree after {maxRounds} rounds. Some of the last changes may be too large.");
            return failure;
        }
        measured.Write(planMinutes);
    }
}

// Simulates several games and returns their average total catch at each mark. The seeds are fixed, so that the same tables always give the
// same result.
double[] PlayGames()
{
    const int games = 8;
    var averages = new double[Measured.Marks.Length];
    for (var seed = 0; seed < games; seed++)
    {
        Luck.Source = new Random(seed);
        var game = new Timeline(content, Videos.Some);
        for (var mark = 0; mark < averages.Length; mark++) averages[mark] += game.TotalCatch[mark] / games;
    }
    return averages;
}
