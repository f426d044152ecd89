using System.Globalization;

namespace Economy.Planning;

/// <summary>
/// How far simulated games have got in the plan. They are a little ahead: after 8 minutes of playing time, the player has caught as much as
/// the formulas of <see cref="Forecast"/> expect in minute 10. The command "tune" measures this and keeps it in a file.
/// </summary>
public sealed class Measured
{
    /// <summary>Playing times, in minutes, at which games are compared with the plan. The file has a line for each.</summary>
    public static readonly double[] Marks = [5, 10, 20, 30, 45, 75, 110, 160, 230, 320, 430, 560, 740, 960, 1250, 1620, 2000];

    readonly string path;

    public Measured(string path)
    {
        this.path = path;
        var planMinutes = File.ReadLines(path).Skip(1).Select(line => double.Parse(line.Split(',')[1], CultureInfo.InvariantCulture));
        PlanMinutes = new Curve([(0, 0), .. Marks.Zip(planMinutes)]);
    }

    /// <summary>Converts playing time to the minute of the plan.</summary>
    public Curve PlanMinutes { get; }

    /// <summary>Returns the largest difference between the file and new games, in percent.</summary>
    /// <param name="planMinutes">the minutes of the plan that the games have reached at the <see cref="Marks"/></param>
    public double DifferenceTo(IEnumerable<double> planMinutes) =>
        Marks.Zip(planMinutes, (mark, minute) => Math.Abs(minute / PlanMinutes.At(mark) - 1) * 100).Max();

    public void Write(IEnumerable<double> planMinutes)
    {
        var lines = Marks.Zip(planMinutes, (mark, minute) => string.Create(CultureInfo.InvariantCulture, $"{mark},{minute:0.#}\n"));
        File.WriteAllText(path, $"Minute,PlanMinute\n{string.Concat(lines)}");
    }
}
