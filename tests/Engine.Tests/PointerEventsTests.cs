using System.Numerics;

namespace Engine.Tests;

public sealed class PointerEventsTests : WatchableTest
{
    readonly List<string> events = [];
    readonly SceneObject canvas = new("canvas");

    public PointerEventsTests() => canvas.Add<Canvas>();

    sealed class EventRecorder : Component, IPressHandler, IClickHandler, IDragHandler, IDropHandler
    {
        public List<string> Events = null!;

        public void OnPress(PointerEvent press) => Events.Add($"press {Object.Name}");
        public void OnRelease(PointerEvent release) => Events.Add($"release {Object.Name}");
        public void OnClick(PointerEvent click) => Events.Add($"click {Object.Name}");
        public void OnBeginDrag(PointerEvent drag) => Events.Add($"begin drag {Object.Name}");
        public void OnDrag(PointerEvent drag) { }
        public void OnEndDrag(PointerEvent drag) => Events.Add($"end drag {Object.Name}");
        public void OnDrop(PointerEvent drop) => Events.Add($"drop on {Object.Name}");
    }

    static SceneObject AddImage(string name, SceneObject parent, float x = 0, float y = 0, float size = 100)
    {
        var image = new SceneObject(name, parent) { LocalPosition = new Vector3(x, y, 0) };
        image.Add<Image>().Rect.Size = new Vector2(size);
        return image;
    }

    /// <summary>Adds an image that handles pointer events, and records them.</summary>
    SceneObject AddButton(string name, float x = 0)
    {
        var button = AddImage(name, canvas, x);
        RecordEvents(button);
        return button;
    }

    void RecordEvents(SceneObject target) => target.Add<EventRecorder>().Events = events;

    static string[] HitsAt(Vector2 position) => [.. PointerEvents.HitsAt(position).Select(hit => hit.Name)];

    [Fact]
    public void TapGoesToTheNearestAncestorThatHandlesIt()
    {
        var button = AddButton("button");
        var icon = AddImage("icon", button);
        Player.Tap(icon);
        Assert.Equal(["press button", "release button", "click button"], events);
    }

    [Fact]
    public void PressThatEndsOnAnotherObject_IsADropInsteadOfAClick()
    {
        // the player drags from the left button to the right one
        var left = AddButton("left", x: -200);
        var right = AddButton("right", x: 200);
        Player.Press(left);
        Player.MoveTo(Player.PlaceOf(right));
        Assert.Equal(["press left", "begin drag left"], events);

        // and lets go there
        events.Clear();
        Player.Release();
        Assert.Equal(["release left", "drop on right", "end drag left"], events);
    }

    /// <param name="fingerMovement">in screen units; a tap always moves a little</param>
    [Theory]
    [InlineData(5, false, "press fish,release fish,click fish")]
    [InlineData(100, false, "press fish,begin drag fish,release fish,end drag fish")] // a drag
    [InlineData(5, true, "press fish,release fish")] // a panel opens
    public void FishThatSwimsOnDuringAPress_IsClicked_UnlessTheFingerMovesOrAPanelOpens(
        float fingerMovement, bool opensPanel, string expectedEvents)
    {
        new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var fish = new SceneObject("fish");
        fish.Add<BoxCollider>();
        RecordEvents(fish);

        // at the release, the fish is no longer under the finger
        Player.Press(fish);
        fish.LocalPosition = new Vector3(3, 0, 0);
        if (opensPanel) AddImage("panel", canvas, size: 500);
        Player.MoveTo(Pointer.Position + new Vector2(fingerMovement, 0), frames: 1);
        Player.Release();

        Assert.Equal(expectedEvents.Split(','), events);
    }

    [Fact]
    public void TapHitsWidgetsBeforeSigns_AndSignsBeforeTheWorld()
    {
        // two things in the world, and a sign that stands farther away
        var camera = new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var near = new SceneObject("near") { LocalPosition = new Vector3(0, 0, 1) };
        near.Add<BoxCollider>();
        new SceneObject("far") { LocalPosition = new Vector3(0, 0, 5) }.Add<BoxCollider>();
        var sign = new SceneObject("sign") { LocalPosition = new Vector3(0, 0, 20), LocalEuler = new Vector3(30, 40, 0) };
        var signCanvas = sign.Add<Canvas>();
        signCanvas.StandsInWorld = true;
        signCanvas.Order = 50; // counts only among signs
        AddImage("on the sign", sign);

        // two canvases of the interface
        AddImage("first", canvas);
        AddImage("last", canvas);
        var upper = new SceneObject("upper");
        var upperCanvas = upper.Add<Canvas>();
        upperCanvas.Order = 10;
        AddImage("on the upper canvas", upper);

        var middle = camera.ToScreen(default);
        Assert.Equal(["on the upper canvas", "last", "first", "on the sign", "near", "far"], HitsAt(middle));

        // without the interface the tap reaches the world
        upperCanvas.TakesTouches = false;
        canvas.SetActive(false);
        sign.SetActive(false);
        RecordEvents(near);
        Player.Tap(near);
        Assert.Equal(["press near", "release near", "click near"], events);
        Assert.False(PointerEvents.IsOverInterface(Pointer.Position));
    }

    [Fact]
    public void SignInTheWorld_FollowsItsPlace_ButKeepsItsSizeAndFacesTheScreen()
    {
        // a rotated sign, with a badge 50 screen units to the right of its middle
        const float screenUnitsPerWorldUnit = 100;
        new SceneObject("camera").Add<Camera>().Size = Screen.Height / 2 / screenUnitsPerWorldUnit;
        var sign = new SceneObject("sign") { LocalPosition = new Vector3(2, 3, 10), LocalEuler = new Vector3(0, 60, 0) };
        sign.Add<Canvas>().StandsInWorld = true;
        var badge = AddImage("badge", sign, x: 50);

        var expectedSignPosition = Screen.Center + new Vector2(2, 3) * screenUnitsPerWorldUnit;
        var expectedBadgePosition = expectedSignPosition + new Vector2(50, 0);
        Assert.Equal(0, Vector2.Distance(expectedBadgePosition, Player.PlaceOf(badge)), 0.1f);
    }

    [Fact]
    public void PartOfAWidgetBeyondTheScreen_CannotBeTapped()
    {
        AddButton("button", x: Screen.Width / 2); // half of it is beyond the right edge
        Player.TapAt(new Vector2(Screen.Width + 20, Screen.Center.Y));
        Assert.Empty(events);

        // the other half can be tapped
        Player.TapAt(new Vector2(Screen.Width - 20, Screen.Center.Y));
        Assert.Equal(["press button", "release button", "click button"], events);
    }

    [Fact]
    public void PartOfAWidgetThatAMaskCutsOff_CannotBeTapped()
    {
        var window = AddImage("window", canvas, size: 200); // reaches up to 100
        window.Add<Mask>();
        AddImage("row", window, y: 150, size: 200); // reaches from 50 to 250, so the part above 100 is cut off
        Assert.Equal(["row", "window"], HitsAt(Screen.Center + new Vector2(0, 80)));
        Assert.Empty(HitsAt(Screen.Center + new Vector2(0, 120)));
    }

    [Fact]
    public void SwitchingPointerEventsOff_ReleasesThePressedObjectWithoutAClick()
    {
        var button = AddButton("button");
        Player.Press(button);
        Assert.True(PointerEvents.IsOverInterface(Pointer.Position));

        // switched off while the player presses
        PointerEvents.Enabled = false;
        Assert.False(PointerEvents.IsOverInterface(Pointer.Position));
        Player.WaitFrame();

        // switched on again before the player lets go
        PointerEvents.Enabled = true;
        Player.Release();
        Assert.Equal(["press button", "release button"], events);
    }

    [Fact]
    public void LosingFocus_ReleasesThePressedObject()
    {
        var button = AddButton("button");
        Player.Press(button);
        Stage.SetFocus(false);
        Assert.Equal(["press button", "release button"], events);
    }

    [Fact]
    public void WidgetThatCoversAPressedButton_PreventsItsClickButNotItsRelease()
    {
        var button = AddButton("button");
        Player.Press(button);
        AddImage("cover", canvas, size: 2000);
        Player.Release();
        Assert.Equal(["press button", "release button"], events);

        Assert.Throws<InvalidOperationException>(() => Player.Tap(button)); // the simulated player cannot tap it either
    }
}
