using TableBuilder.Checks;

namespace TableBuilder;

/// <summary>From the designers' folder to the files of the game.</summary>
public static class GameData
{
    const string Script = "Guide3s.json";

    /// <summary>The one table that nobody writes: it follows from the others.</summary>
    const string PlayerLevels = "splayerlv";

    /// <summary>Writes both data sets and gives the faults that were found. A set with a fault is not written.</summary>
    public static IReadOnlyCollection<string> Build(string content, string output)
    {
        var faults = new Faults();
        var lines = ReadLines(content, faults);
        Write(Pack(lines, faults), "Static/Client", "Jsons");
        Differences.Apply(Path.Combine(content, "tables", "set-b.csv"), lines, faults);
        Write(Pack(lines, faults), "Static/Client_b", "Jsons_b");
        return faults.Found;

        void Write(DataSet set, string tableFolder, string scriptFolder)
        {
            var script = Path.Combine(content, "jsons", Script);
            if (faults.Found.Count == 0) Check(set, script, faults);
            if (faults.Found.Count > 0) return;
            WriteFile(Path.Combine(output, scriptFolder, Script), File.ReadAllBytes(script));
            foreach (var (name, bytes) in set.Files) WriteFile(Path.Combine(output, tableFolder, name + "Data.bytes"), bytes);
        }
    }

    /// <summary>Set A, straight from the designers' files, for tools that play or plan with it.</summary>
    public static DataSet Load(string content, Faults faults) => Pack(ReadLines(content, faults), faults);

    static Dictionary<string, List<TableLine>> ReadLines(string content, Faults faults) => new XStaticMgr().Tables.Where(table => table.Name != PlayerLevels)
        .ToDictionary(table => table.Name, table => TableFile.Read(Path.Combine(content, "tables", table.Name + ".csv"), faults));

    static DataSet Pack(Dictionary<string, List<TableLine>> lines, Faults faults)
    {
        Notes.Add(lines);
        lines[PlayerLevels] = Notes.PlayerLevels(lines);
        return new DataSet(lines, faults);
    }

    static void Check(DataSet set, string script, Faults faults)
    {
        NameChecks.Run(set);
        BuildingChecks.Run(set);
        FishChecks.Run(set);
        TripChecks.Run(set);
        PeopleChecks.Run(set);
        TaskChecks.Run(set);
        HappeningChecks.Run(set);
        SeasonChecks.Run(set);
        GuideChecks.Run(set, script, faults);
    }

    static void WriteFile(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }
}
