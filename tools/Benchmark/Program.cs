using System.Diagnostics;
using Benchmark;
using Content;
using Engine.Window;
using Game.Core;
using Game.Core.Boot;
using Game.Economy;

// Prints what the game costs on this machine, each measure for a new player's village with a late player's crowd.
// Nothing else should run meanwhile.
const double Frame = 1.0 / Time.FramesPerSecond;
var sea = new Vector3(0, 0, -30);

Report.Begin();
DataFolder.Path = Directory.CreateTempSubdirectory("benchmark").FullName;
GameContent.Register();
using var window = new GameWindow("benchmark", (540, 960));
var windowOpened = Timing.SinceProcessStart;
Scenes.Register("start", () => new SceneObject("XMain").Add<XMain>().GuideOn = false);
Scenes.Load("start");
window.Frame(Frame);
var firstFrame = Timing.SinceProcessStart;
while (Stage.Find<MainGameScene>() == null) window.Frame(Frame);
var villageShown = Timing.SinceProcessStart;

Report.AddTitles();
Report.Add("start to first picture", firstFrame, windowOpened, 1500, "ms");
Report.Add("start to village", villageShown, windowOpened, 3000, "ms");
MeasureSaving();

Crowd.Employ();
Scenes.Load(XGameConsts.VillageScene);
MeasureLogic();
MeasureDrawing("village, 24 boats, 8 carriers");

Scenes.Load(XGameConsts.VillageScene);
for (var i = 0; i < 15 * Time.FramesPerSecond; i++) Stage.Frame(Frame);
Camera.Main!.Size = 7;
Camera.Main.Object.Position += sea;
MeasureDrawing("sea, 24 boats");
Report.Add("memory", Process.GetCurrentProcess().WorkingSet64 / 1e6, null, 350, "MB");

void MeasureSaving()
{
    var saving = Timing.Of(() => PlayerLogic.SaveAll());
    var bytes = new byte[new DirectoryInfo(DataFolder.Path).EnumerateFiles().Max(file => file.Length)];
    var writing = Timing.Of(() => File.WriteAllBytes(Path.Combine(DataFolder.Path, "bare"), bytes));
    Report.Add("full save", saving, writing, 4, "ms");
}

void MeasureLogic()
{
    for (var i = 1; i <= 600; i++)
    {
        Stage.Frame(Frame);
        if (i % 200 == 0) Thread.Sleep(300); // what runs often is compiled anew meanwhile
    }
    var time = Timing.Of(() => Stage.Frame(Frame), 600);
    var bytes = Timing.Typical(600, () =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        Stage.Frame(Frame);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });

    var moving = Stage.FindAll<MeshView>().Where(view => !view.Stands).Select(view => view.Object).ToArray();
    var bare = Timing.Of(() =>
    {
        foreach (var thing in moving) _ = Matrix4x4.CreateScale(thing.LocalScale) * Matrix4x4.CreateFromQuaternion(thing.LocalRotation);
    });
    Report.Add("logic of a frame", time, bare, 0.2, "ms");
    Report.Add("new memory of a frame", bytes, 0, 100, "bytes");
}

void MeasureDrawing(string name)
{
    for (var i = 0; i < 30; i++) window.Frame(Frame);
    var whole = Timing.Of(() => window.Frame(Frame));
    BareTriangles.Show(BareTriangles.Collect(), Camera.Main!);
    for (var i = 0; i < 30; i++) window.Frame(Frame);
    var bare = Timing.Of(() => window.Frame(Frame));
    Report.Add($"picture: {name}", whole, bare, Frame * 1000, "ms");
}
