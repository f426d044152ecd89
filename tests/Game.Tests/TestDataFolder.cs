using System.Runtime.CompilerServices;

namespace Game.Tests;

/// <summary>Tests leave the player's own game alone.</summary>
static class TestDataFolder
{
    [ModuleInitializer]
    internal static void Use()
    {
        var folder = Directory.CreateTempSubdirectory("fishing-village-tests-").FullName;
        DataFolder.Path = folder;
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            SaveTest.FinishWriting(); // a folder into which somebody writes cannot be deleted
            Directory.Delete(folder, recursive: true);
        };
    }
}
