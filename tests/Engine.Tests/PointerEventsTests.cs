using System.Numerics;

namespace Engine.Tests;

public sealed class PointerEventsTests : WatchableTest
{
    readonly List<string> calls = [];
    readonly SceneObject canvas = new("canvas");

    public PointerEventsTests() => canvas.Add<Canvas>();

    sealed class Witness : Component, IPressHandler, IClickHandler, IDragHandler, IDropHandler
    {
        public List<string> Calls = null!;

        public void OnPress(PointerEvent press) => Calls.Add($"press {Object.Name}");
        public void OnRelease(PointerEvent release) => Calls.Add($"release {Object.Name}");
        public void OnClick(PointerEvent click) => Calls.Add($"click {Object.Name}");
        public void OnBeginDrag(PointerEvent drag) => Calls.Add($"begin {Object.Name}");
        public void OnDrag(PointerEvent drag) { }
        public void OnEndDrag(PointerEvent drag) => Calls.Add($"end {Object.Name}");
        public void OnDrop(PointerEvent drop) => Calls.Add($"drop {Object.Name}");
    }

    static SceneObject Picture(string name, SceneObject parent, float x = 0, float y = 0, float size = 100)
    {
        var picture = new SceneObject(name, parent) { LocalPosition = new Vector3(x, y, 0) };
        picture.Add<Image>().Rect.Size = new Vector2(size);
        return picture;
    }

    SceneObject Watched(SceneObject thing)
    {
        thing.Add<Witness>().Calls = calls;
        return thing;
    }

    List<string> Taken()
    {
        var taken = calls.ToList();
        calls.Clear();
        return taken;
    }

    [Fact]
    public void ATapOnAPictureReachesTheNearestAncestorThatHandlesIt()
    {
        var button = Watched(Picture("button", canvas));
        var icon = Picture("icon", button);
        Player.Tap(icon);
        Assert.Equal(["press button", "release button", "click button"], Taken());
    }

    [Fact]
    public void TheReleaseGoesToWhatWasPressed_AClickNeedsBothOnTheSameObject()
    {
        var left = Watched(Picture("left", canvas, -200));
        var right = Watched(Picture("right", canvas, 200));
        Player.Press(left);
        Player.MoveTo(Player.PlaceOf(right));
        Assert.Equal(["press left", "begin left"], Taken());
        Player.Release();
        Assert.Equal(["release left", "drop right", "end left"], Taken());
    }

    [Fact]
    public void TheFrontIsHitFirst_ThenSignsThenTheWorld()
    {
        var camera = new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var near = new SceneObject("near") { LocalPosition = new Vector3(0, 0, 1) };
        near.Add<BoxCollider>();
        new SceneObject("far") { LocalPosition = new Vector3(0, 0, 5) }.Add<BoxCollider>();
        var sign = new SceneObject("sign") { LocalPosition = new Vector3(0, 0, 20), LocalEuler = new Vector3(30, 40, 0) };
        sign.Add<Canvas>().StandsInWorld = true;
        sign.Get<Canvas>()!.Order = 50;
        Picture("on the sign", sign);
        Picture("first", canvas);
        Picture("last", canvas);
        var high = new SceneObject("high");
        high.Add<Canvas>().Order = 10;
        Picture("highest", high);

        Assert.Equal(["highest", "last", "first", "on the sign", "near", "far"], PointerEvents.HitsAt(camera.ToScreen(default)).Select(hit => hit.Name));

        high.Get<Canvas>()!.TakesTouches = false;
        canvas.SetActive(false);
        sign.SetActive(false);
        Watched(near);
        Player.Tap(near);
        Assert.Equal(["press near", "release near", "click near"], Taken());
        Assert.False(PointerEvents.IsOverInterface(Pointer.Position));
    }

    [Fact]
    public void ASignFollowsItsPlaceInTheWorldAndKeepsItsSize()
    {
        new SceneObject("camera").Add<Camera>().Size = 9.6f;
        var sign = new SceneObject("sign") { LocalPosition = new Vector3(2, 3, 10), LocalEuler = new Vector3(0, 60, 0) };
        sign.Add<Canvas>().StandsInWorld = true;
        var badge = Picture("badge", sign, 50);
        Assert.True(Vector2.Distance(new Vector2(540 + 200 + 50, 960 + 300), Player.PlaceOf(badge)) < 0.1f);
    }

    [Fact]
    public void BesideTheScreenThereIsNothingToTap()
    {
        Watched(Picture("button", canvas, Screen.Width / 2));
        Player.TapAt(new Vector2(Screen.Width + 20, 960));
        Assert.Empty(Taken());
        Player.TapAt(new Vector2(Screen.Width - 20, 960));
        Assert.Equal(3, Taken().Count);
    }

    [Fact]
    public void AMaskHidesFromTheFingerWhatItHidesFromTheEye()
    {
        var window = Picture("window", canvas, size: 200);
        window.Add<Mask>();
        Picture("row", window, y: 150, size: 200);
        Assert.Equal(["row", "window"], PointerEvents.HitsAt(Screen.Center + new Vector2(0, 80)).Select(hit => hit.Name));
        Assert.Empty(PointerEvents.HitsAt(Screen.Center + new Vector2(0, 120)));
    }

    [Fact]
    public void SwitchedOff_ThePressUnderWayIsForgotten()
    {
        var button = Watched(Picture("button", canvas));
        Player.Press(button);
        Assert.True(PointerEvents.IsOverInterface(Pointer.Position));
        PointerEvents.Enabled = false;
        Assert.False(PointerEvents.IsOverInterface(Pointer.Position));
        Player.WaitFrame();
        PointerEvents.Enabled = true;
        Player.Release();
        Assert.Equal(["press button", "release button"], Taken());
    }

    [Fact]
    public void WhenTheWindowLosesFocusWhatIsHeldIsLetGo()
    {
        Player.Press(Watched(Picture("speaker", canvas)));
        Stage.SetFocus(false);
        Assert.Equal(["press speaker", "release speaker"], Taken());
    }

    [Fact]
    public void ABlockerThatAppearsMeanwhileLetsTheReleaseArrive()
    {
        var speaker = Watched(Picture("speaker", canvas));
        Player.Press(speaker);
        Picture("blocker", canvas, size: 2000);
        Player.Release();
        Assert.Equal(["press speaker", "release speaker"], Taken());
        Assert.Throws<InvalidOperationException>(() => Player.Tap(speaker));
    }
}
