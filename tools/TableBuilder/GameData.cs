using TableBuilder.Checks;

namespace TableBuilder;

/// <summary>Turns the designers' tables and the tutorial script into the files that the game loads.</summary>
public static class GameData
{
    const string Script = "Guide3s.json";

    /// <summary>The table of the player's levels. It has no file of its own, because it is computed from the other tables.</summary>
    const string PlayerLevels = "splayerlv";

    /// <summary>
    /// Checks and writes data set A and, for players of test group B, data set B. Returns the faults. A set with a fault is not written.
    /// </summary>
    public static IReadOnlyCollection<string> Build(string content, string output)
    {
        var faults = new Faults();
        LookChecks.Run(Path.Combine(content, "tables", "fish-looks.csv"), faults);
        var lines = ReadLines(content, faults);
        CheckAndWrite(Pack(lines, faults), "Static/Client", "Jsons");
        Differences.Apply(Path.Combine(content, "tables", "set-b.csv"), lines, faults);
        CheckAndWrite(Pack(lines, faults), "Static/Client_b", "Jsons_b");
        return faults.Found;

        void CheckAndWrite(DataSet set, string tableFolder, string scriptFolder)
        {
            var script = Path.Combine(content, "jsons", Script);
            if (faults.Found.Count == 0) Check(set, script, faults);
            if (faults.Found.Count > 0) return;
            WriteFile(Path.Combine(output, scriptFolder, Script), File.ReadAllBytes(script));
            foreach (var (name, bytes) in set.Files) WriteFile(Path.Combine(output, tableFolder, name + "Data.bytes"), bytes);
        }
    }

    /// <summary>Returns data set A, for the tools that plan prices and simulate games.</summary>
    public static DataSet Load(string content, Faults faults) => Pack(ReadLines(content, faults), faults);

    static Dictionary<string, List<TableLine>> ReadLines(string content, Faults faults)
    {
        var names = new XStaticMgr().Tables.Select(table => table.Name).Where(name => name != PlayerLevels);
        return names.ToDictionary(name => name, name => TableFile.Read(Path.Combine(content, "tables", name + ".csv"), faults));
    }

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
