using System.Globalization;

namespace Game.Media.Assets;

/// <summary>Tells the log what an asset manager fetches.</summary>
[Unreached]
public sealed class XAssetProviderListener : Component
{
    const long Kilobyte = 1024;

    public void OnOpened() { }

    /// <param name="sizes">of the packages, in bytes</param>
    public void OnDownloadList(IReadOnlyCollection<long> sizes)
    {
        var (size, unit) = (sizes.Sum() / (double)Kilobyte, "KB");
        if (size > Kilobyte) (size, unit) = (size / Kilobyte, "MB");
        Log.Info($"需要下载文件数量: {sizes.Count} (共 {size.ToString("#.##", CultureInfo.InvariantCulture)} {unit})");
    }

    public void OnTaskStart(string name) => Log.Info("task start: " + name);
    public void OnTaskComplete(string name) => Log.Info("task complete: " + name);
}
