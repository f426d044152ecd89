using TableBuilder;

const int success = 0, faultsFound = 1, wrongArguments = 2; // exit codes

if (args is not [var content, var output])
{
    Console.Error.WriteLine("Usage: TableBuilder CONTENT OUTPUT");
    Console.Error.WriteLine("Checks the tables and the tutorial in the folder CONTENT, and writes the game's files to the folder OUTPUT.");
    return wrongArguments;
}
var faults = GameData.Build(content, output);
foreach (var fault in faults) Console.Error.WriteLine(fault);
return faults.Count == 0 ? success : faultsFound;
