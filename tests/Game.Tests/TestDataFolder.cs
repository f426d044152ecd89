using System.Runtime.CompilerServices;

namespace Game.Tests;

/// <summary>Gives the tests a temporary data folder, so that they never touch a real saved game on this computer.</summary>
static class TestDataFolder
{
    [ModuleInitializer]
    internal static void Use()
    {
        var folder = Directory.CreateTempSubdirectory("fishing-village-tests-").FullName;
        DataFolder.Path = folder;
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            SaveTest.FinishWriting(); // otherwise new files could appear while the folder is deleted
            Directory.Delete(folder, recursive: true);
        };
    }
}
