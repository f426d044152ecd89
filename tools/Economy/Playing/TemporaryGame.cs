namespace Economy.Playing;

/// <summary>An empty data folder for a simulated game, so that the user's own saved game is left alone. It is deleted at the end.</summary>
sealed class TemporaryGame : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("economy-");

    public TemporaryGame()
    {
        DataFolder.Path = folder.FullName;
        PlayerDataRegistry.Clear();
        SaveStore.Instance.Cache.Clear();
        FlagStore.Instance.Flags.Clear();
        XTask.Instance = new XTask();
    }

    public void Dispose() => folder.Delete(recursive: true);
}
