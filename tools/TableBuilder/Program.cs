using TableBuilder;

if (args is not [var content, var output])
{
    Console.Error.WriteLine("TableBuilder CONTENT OUTPUT: checks the tables and scripts of the content folder and packs them for the game.");
    return 2;
}
var faults = GameData.Build(content, output);
foreach (var fault in faults) Console.Error.WriteLine(fault);
return faults.Count == 0 ? 0 : 1;
