using System.Numerics;

namespace Engine.Tests;

/// <summary>Tests what happens when an object changes again while it is still growing, shrinking or gliding.</summary>
public sealed class PicturesTests : WatchableTest
{
    readonly SceneObject place = new("place");
    readonly SceneObject thing;

    public PicturesTests()
    {
        Stage.DefaultDraw ??= () => { }; // makes the frames count as drawn, because otherwise nothing grows or shrinks
        thing = new SceneObject("thing", place);
        thing.Add<MeshView>();
        Seconds(0.1);
    }

    static float DrawnSizeOf(SceneObject thing)
    {
        var view = thing.GetInChildren<MeshView>()!;
        return view.DrawnSize * view.Object.WorldScale.X;
    }

    static void Seconds(double seconds)
    {
        for (var i = 0; i < seconds * 60; i++) Stage.Frame(1.0 / 60);
    }

    [Fact]
    public void ThingThatIsHiddenWhileItGrows_HasItsSizeWhenItIsShownAgain()
    {
        // hidden after half of its growth
        thing.Grow(seconds: 1);
        Seconds(0.5);
        thing.SetActive(false);
        Seconds(1);
        thing.SetActive(true);
        Assert.Equal(1, DrawnSizeOf(thing));
    }

    [Fact]
    public void ThingThatGrowsAgain_StartsFromNothing()
    {
        // its growth starts again after half of the time
        thing.Grow(seconds: 1);
        Seconds(0.5);
        thing.Grow(seconds: 1);
        Seconds(0.1);
        Assert.InRange(DrawnSizeOf(thing), 0.01f, 0.3f);

        // it ends at the full size
        Seconds(1);
        Assert.Equal(1, DrawnSizeOf(thing));
    }

    [Fact]
    public void ThingThatIsRemovedWhileItGrows_LeavesAPictureThatShrinksFromThere()
    {
        // removed after a fifth of its growth
        thing.Grow(seconds: 1);
        Seconds(0.2);
        var size = DrawnSizeOf(thing);
        thing.LeaveShrinkingPicture(seconds: 1);
        thing.Destroy();

        // the picture begins with the size that the thing had
        var picture = Assert.Single(place.Children);
        Assert.Equal(size, DrawnSizeOf(picture));
        Seconds(0.2);
        Assert.InRange(DrawnSizeOf(picture), 0.01f, size - 0.01f);

        // it disappears when it has shrunk to nothing
        Seconds(1);
        Assert.Empty(place.Children);
    }

    [Fact]
    public void PartsOfAThingThatGrows_StayTogether()
    {
        // the head belongs 1 above the thing, and comes out of its middle
        var head = new SceneObject("head", thing) { LocalPosition = new Vector3(0, 1, 0) }.Add<MeshView>();
        thing.Grow(seconds: 1);
        Assert.Equal(thing.Position, head.DrawnPosition);

        // half-way, its height has grown as much as its size
        Seconds(0.5);
        Assert.InRange(head.DrawnSize, 0.1f, 0.9f);
        Assert.Equal(head.DrawnSize, head.DrawnPosition.Y, tolerance: 0.001f);

        // at the end it is in its place
        Seconds(1);
        Assert.Equal(head.Object.Position, head.DrawnPosition);
    }

    [Fact]
    public void PartsOfAPictureThatShrinks_StayTogether()
    {
        new SceneObject("head", thing) { LocalPosition = new Vector3(0, 1, 0) }.Add<MeshView>();
        thing.LeaveShrinkingPicture(seconds: 1);
        thing.Destroy();
        Seconds(0.5);

        // the distance between the thing and its head was 1, and has shrunk as much as their size
        var parts = place.AllInChildren<MeshView>();
        var distance = Vector3.Distance(parts[0].Object.Position, parts[1].Object.Position);
        Assert.Equal(DrawnSizeOf(place), distance, tolerance: 0.001f);
        Assert.InRange(distance, 0.01f, 0.9f);
    }

    [Fact]
    public void CopyOfAThingThatGrows_HasItsSizeAtOnce()
    {
        thing.Grow(seconds: 1);
        var copy = thing.Copy();
        Assert.Equal(1, DrawnSizeOf(copy));
    }

    [Fact]
    public void ThingThatIsPutSomewhereElseWhileItGlides_GoesOnFromWhereItIsSeen()
    {
        // the first move: the thing begins to glide from the origin
        MoveTo(new(10, 0, 0), seconds: 1);
        Assert.Equal(default, thing.Position);
        Seconds(0.5);
        var seenAt = thing.Position;
        Assert.InRange(seenAt.X, 5, 9);

        // another one before the thing has arrived
        MoveTo(new(0, 0, 10), seconds: 1);
        Assert.Equal(seenAt.X, thing.Position.X, tolerance: 0.001f);
        Seconds(0.2);
        Assert.InRange(thing.Position.X, 1, seenAt.X);

        // one without gliding
        MoveTo(default, seconds: 0);
        Seconds(0.1);
        Assert.Equal(default, thing.Position);

        void MoveTo(Vector3 newPlace, float seconds)
        {
            var position = thing.Position;
            place.Position = newPlace;
            thing.GlideFrom(position, Quaternion.Identity, seconds);
        }
    }
}
