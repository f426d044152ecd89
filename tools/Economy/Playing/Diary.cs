namespace Economy.Playing;

/// <summary>The log of a simulated game: what happened in which minute, and how long the player had to wait for it.</summary>
public sealed class Diary
{
    readonly List<(double Minute, string Text, bool IsNew)> entries = [];

    /// <summary>The current minute of the game, which new entries get.</summary>
    public double Minute { get; set; }

    public int Purchases { get; private set; }

    /// <summary>The finished tasks: in which minute, and how many minutes after the previous one.</summary>
    public List<(double Minute, double Wait, string Name)> Tasks { get; } = [];

    public void Add(string text) => entries.Add((Minute, text, false));

    /// <summary>Adds something that the player sees for the first time.</summary>
    public void AddNew(string text) => entries.Add((Minute, text, true));

    public void AddPurchase(string text, bool isNew)
    {
        Purchases++;
        entries.Add((Minute, text, isNew));
    }

    public void AddTask(string name)
    {
        var wait = Minute - (Tasks.Count > 0 ? Tasks[^1].Minute : 0);
        Tasks.Add((Minute, wait, name));
        Add($"{name} ({wait:0.0} min)");
    }

    /// <summary>Returns the entries with this prefix, without the prefix.</summary>
    public IEnumerable<(double Minute, string Text)> Entries(string start) =>
        entries.Where(entry => entry.Text.StartsWith(start)).Select(entry => (entry.Minute, entry.Text[start.Length..]));

    /// <summary>Returns the longest time without an entry, in minutes.</summary>
    public double LongestWait(double from, double to, bool onlyNew)
    {
        var minutes = entries
            .Where(entry => entry.Minute >= from && entry.Minute < to && (entry.IsNew || !onlyNew))
            .Select(entry => entry.Minute)
            .ToList();
        return minutes.Zip(minutes.Skip(1), (last, next) => next - last).DefaultIfEmpty().Max();
    }

    /// <summary>Returns one line for each entry. A star marks what is new.</summary>
    public override string ToString() =>
        string.Join('\n', entries.Select(entry => $"{entry.Minute,7:0.0}  {(entry.IsNew ? "*" : " ")} {entry.Text}"));
}
