using System.Globalization;

namespace Economy.Planning;

/// <summary>
/// How much more real play yields than the formula: trips, finds, stories, giants and tasks come on top. Each play corrects it,
/// until plan and play agree.
/// </summary>
public sealed class Measured
{
    /// <summary>Minutes at which plan and play are compared.</summary>
    public static readonly double[] Marks = [5, 10, 20, 30, 45, 75, 110, 160, 230, 320, 430, 560, 740, 960, 1250, 1620, 2000];

    readonly string path;
    readonly List<(double Minute, double Fish, double Money)> points;

    public Measured(string path)
    {
        this.path = path;
        points = [.. File.ReadLines(path).Skip(1).Select(line => line.Split(',').Select(cell => double.Parse(cell, CultureInfo.InvariantCulture)).ToArray()).Select(cells => (cells[0], cells[1], cells[2]))];
        MoreFish = new Curve([.. points.Select(point => (point.Minute, point.Fish))]);
        MoreMoney = new Curve([.. points.Select(point => (point.Minute, point.Money))]);
    }

    public Curve MoreFish { get; }
    public Curve MoreMoney { get; }

    /// <summary>Moves the curves towards what was played: the catch and the income up to each mark.</summary>
    public void Correct(Forecast forecast, IReadOnlyList<(double Catch, double Income)> played)
    {
        var ratios = Marks.Select((mark, place) =>
        {
            var (last, before) = place == 0 ? (0, (0, 0)) : (Marks[place - 1], played[place - 1]);
            return (Fish: (played[place].Catch - before.Item1) / (forecast.Caught(mark) - forecast.Caught(last)),
                Money: (played[place].Income - before.Item2) / forecast.Earned(last, mark));
        }).ToArray();
        File.WriteAllLines(path, points.Select((point, place) => string.Create(CultureInfo.InvariantCulture,
            $"{point.Minute},{Math.Round(point.Fish * Smooth(ratio => ratios[ratio].Fish, place), 2)},{Math.Round(point.Money * Smooth(ratio => ratios[ratio].Money, place), 2)}"))
            .Prepend("Minute,MoreFish,MoreMoney"));
    }

    /// <summary>Play is full of chance: neighbours count too, and only a third of the way is gone at once.</summary>
    static double Smooth(Func<int, double> ratio, int place) =>
        Math.Pow(ratio(Math.Max(0, place - 1)) * Math.Pow(ratio(place), 2) * ratio(Math.Min(Marks.Length - 1, place + 1)), .25 * .35);
}
