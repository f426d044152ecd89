using TableBuilder;

if (args.Length != 2)
{
    Console.Error.WriteLine("TableBuilder CONTENT OUTPUT: checks the tables and scripts of the content folder and packs them for the game.");
    return 2;
}

var (content, output) = (args[0], args[1]);
var faults = new Faults();
var lines = new XStaticMgr().Tables.ToDictionary(table => table.Name, table => TableFile.Read(Path.Combine(content, "tables", table.Name + ".csv")));
var script = Path.Combine(content, "jsons", "Guide3s.json");

Build("Static/Client", "Jsons");
Differences.Apply(Path.Combine(content, "tables", "set-b.csv"), lines, faults);
Build("Static/Client_b", "Jsons_b");
faults.Print();
return faults.Count == 0 ? 0 : 1;

void Build(string tableFolder, string scriptFolder)
{
    TaskNotes.Add(lines);
    var set = new DataSet(lines, faults);
    if (faults.Count > 0) return;
    Write(Path.Combine(output, scriptFolder, "Guide3s.json"), File.ReadAllBytes(script));
    foreach (var (name, bytes) in set.Files) Write(Path.Combine(output, tableFolder, name + "Data.bytes"), bytes);
}

static void Write(string path, byte[] bytes)
{
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    File.WriteAllBytes(path, bytes);
}
