using System.Globalization;

namespace Economy.Planning;

/// <summary>
/// Factors by which a played game yields more than the formulas of <see cref="Forecast"/>, because trips, finds, stories, giants and tasks
/// come on top. The command "tune" corrects them after each game, so that forecast and game agree. They are kept in a file.
/// </summary>
public sealed class Measured
{
    /// <summary>
    /// The minutes at which forecast and game are compared. For each interval that ends at one of them the file has a line, with the middle
    /// of the interval.
    /// </summary>
    public static readonly double[] Marks = [5, 10, 20, 30, 45, 75, 110, 160, 230, 320, 430, 560, 740, 960, 1250, 1620, 2000];

    /// <summary>Only this share of a correction is applied at once, because every game has its own luck.</summary>
    const double CorrectionShare = .35;

    readonly string path;
    readonly List<(double Minute, double Fish, double Money)> points;

    public Measured(string path)
    {
        this.path = path;
        points = [.. File.ReadLines(path).Skip(1).Select(Parse)];
        MoreFish = new Curve([.. points.Select(point => (point.Minute, point.Fish))]);
        MoreMoney = new Curve([.. points.Select(point => (point.Minute, point.Money))]);
    }

    public Curve MoreFish { get; }
    public Curve MoreMoney { get; }

    static (double Minute, double Fish, double Money) Parse(string line)
    {
        var numbers = line.Split(',').Select(cell => double.Parse(cell, CultureInfo.InvariantCulture)).ToArray();
        return (numbers[0], numbers[1], numbers[2]);
    }

    /// <summary>Writes corrected factors to the file.</summary>
    /// <param name="played">what the player had caught and earned at each of the <see cref="Marks"/></param>
    public void Correct(Forecast forecast, IReadOnlyList<(double Catch, double Income)> played)
    {
        // Played amount divided by forecast amount, for each interval.
        var fishRatios = new double[Marks.Length];
        var moneyRatios = new double[Marks.Length];
        var start = 0.0;
        var before = (Catch: 0.0, Income: 0.0);
        for (var i = 0; i < Marks.Length; i++)
        {
            var end = Marks[i];
            fishRatios[i] = (played[i].Catch - before.Catch) / (forecast.Caught(end) - forecast.Caught(start));
            moneyRatios[i] = (played[i].Income - before.Income) / forecast.Earned(start, end);
            start = end;
            before = played[i];
        }

        var lines = points.Select((point, index) =>
        {
            var fish = Math.Round(point.Fish * Correction(fishRatios, index), 2);
            var money = Math.Round(point.Money * Correction(moneyRatios, index), 2);
            return string.Create(CultureInfo.InvariantCulture, $"{point.Minute},{fish},{money}");
        });
        File.WriteAllLines(path, lines.Prepend("Minute,MoreFish,MoreMoney"));
    }

    /// <summary>
    /// Returns the factor that corrects an interval: the geometric mean of the interval's ratio, which counts twice, and the two next to
    /// it. Only the <see cref="CorrectionShare"/> of this mean is applied.
    /// </summary>
    static double Correction(double[] ratios, int index)
    {
        var previous = ratios[Math.Max(0, index - 1)];
        var next = ratios[Math.Min(Marks.Length - 1, index + 1)];
        var product = previous * Math.Pow(ratios[index], 2) * next;
        return Math.Pow(product, .25 * CorrectionShare); // .25: the fourth root, as for a mean of four
    }
}
