namespace Economy.Playing;

/// <summary>Keeps the player's own saved game out of this.</summary>
sealed class TemporaryGame : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("economy-");

    public TemporaryGame()
    {
        DataFolder.Path = folder.FullName;
        PlayerDataRegistry.Clear();
        SaveStore.Instance.Cache.Clear();
        FlagStore.Instance.Flags.Clear();
    }

    public void Dispose() => folder.Delete(recursive: true);
}
