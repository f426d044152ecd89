using Content.World.Fish;

namespace TableBuilder.Checks;

/// <summary>Checks fish-looks.csv, which the game reads as plain CSV.</summary>
public static class LookChecks
{
    public static void Run(string file, Faults faults)
    {
        foreach (var line in TableFile.Read(file, faults))
        {
            try
            {
                FishLook.Read([.. line.Cells.Values]);
            }
            catch (FormatException error)
            {
                faults.Add(file, line.Number, error.Message);
            }
        }
    }
}
