namespace Game.Media;

/// <summary>Where packed data that comes with the program lies: as folders and as addresses. Fixed from the first call on.</summary>
[Unreached]
public sealed class StreamingAssetsPaths
{
    static StreamingAssetsPaths? instance;

    public readonly bool useWritableFolder = false;
    public readonly string platformFolder = "Android";
    public readonly string rootPath, rootUrl, platformPath, platformUrl;

    StreamingAssetsPaths()
    {
        rootPath = RootPath();
        rootUrl = "file:///" + rootPath;
        platformPath = rootPath + platformFolder + "/";
        platformUrl = rootUrl + platformFolder + "/";
    }

    public static StreamingAssetsPaths GetInstance() => instance ??= new();

    public string RootPath() => useWritableFolder
        ? DataFolder.Path + "/" : Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory) + "!assets/";
}
