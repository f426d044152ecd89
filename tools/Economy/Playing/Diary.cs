namespace Economy.Playing;

/// <summary>What happened in which minute, and how long the player had to wait for it.</summary>
public sealed class Diary
{
    readonly List<(double Minute, string Text, bool IsNew)> entries = [];

    public double Minute { get; set; }

    public int Purchases { get; private set; }

    public void Bought(string what, bool isNew)
    {
        Purchases++;
        entries.Add((Minute, what, isNew));
    }

    /// <summary>How long each task took, and when it was done.</summary>
    public List<(double Minute, double Wait, string Name)> Tasks { get; } = [];

    public void Finished(string task)
    {
        var wait = Minute - (Tasks.Count > 0 ? Tasks[^1].Minute : 0);
        Tasks.Add((Minute, wait, task));
        Did($"{task} ({wait:0.0} min)");
    }

    public void Did(string what) => entries.Add((Minute, what, false));

    /// <summary>Something that the player sees for the first time.</summary>
    public void New(string what) => entries.Add((Minute, what, true));

    /// <summary>Those that begin so.</summary>
    public IEnumerable<(double Minute, string Text)> Entries(string start) =>
        entries.Where(entry => entry.Text.StartsWith(start)).Select(entry => (entry.Minute, entry.Text[start.Length..]));

    public double LongestWait(double from, double to, bool onlyNew)
    {
        var minutes = entries.Where(entry => entry.Minute >= from && entry.Minute < to && (entry.IsNew || !onlyNew)).Select(entry => entry.Minute).ToList();
        return minutes.Zip(minutes.Skip(1), (last, next) => next - last).DefaultIfEmpty().Max();
    }

    public override string ToString() => string.Join('\n', entries.Select(entry => $"{entry.Minute,7:0.0}  {(entry.IsNew ? "*" : " ")} {entry.Text}"));
}
