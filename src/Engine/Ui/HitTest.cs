using System.Numerics;

namespace Engine;

/// <summary>Looks for what takes taps at a point of the screen, from the front to the back.</summary>
internal static class HitTest
{
    /// <summary>The foremost part of the interface at that point.</summary>
    public static SceneObject? OfInterface(Vector2 position)
    {
        if (!IsOnScreen(position)) return null;
        var search = new Search(position, all: null);
        search.Interface();
        return search.First;
    }

    /// <summary>Interface, signs in the world, then colliders seen by the main camera.</summary>
    public static List<SceneObject> All(Vector2 position)
    {
        var found = new List<SceneObject>();
        if (!IsOnScreen(position)) return found;
        new Search(position, found).Interface();
        if (Camera.Main is { } camera) found.AddRange(Rays.All(camera.RayThrough(position)).Select(hit => hit.Object));
        return found;
    }

    /// <summary>In the bars beside the screen there is nothing to tap, whatever has slid out there.</summary>
    static bool IsOnScreen(Vector2 position) => position == Vector2.Clamp(position, Vector2.Zero, Screen.Size);

    /// <summary>Without a list it stops at the first hit.</summary>
    struct Search(Vector2 screenPoint, List<SceneObject>? all)
    {
        readonly Vector2 point = screenPoint - Screen.Center;
        CanvasSheet sheet;

        public SceneObject? First { get; private set; }

        readonly bool IsOver => First != null && all == null;

        public void Interface()
        {
            var canvases = Canvas.BackToFront;
            for (var i = canvases.Count - 1; i >= 0 && !IsOver; i--)
            {
                if (!canvases[i].TakesTouches) continue;
                sheet = canvases[i].Sheet;
                Below(canvases[i].Object);
                if (!IsOver) Self(canvases[i].Object);
            }
        }

        void Below(SceneObject parent)
        {
            if (parent.Get<Mask>() is { IsRunning: true } mask && !Touches(mask.Rect)) return;
            for (var i = parent.Children.Count - 1; i >= 0 && !IsOver; i--)
            {
                var child = parent.Children[i];
                if (!child.IsActiveSelf || child.Get<Canvas>() is { IsRunning: true }) continue;
                Below(child);
                if (!IsOver) Self(child);
            }
        }

        void Self(SceneObject thing)
        {
            if (thing.Get<Graphic>() is not { IsRunning: true, CatchesPointer: true } graphic || !Touches(graphic.Rect)) return;
            First ??= thing;
            all?.Add(thing);
        }

        readonly bool Touches(Rect rect) =>
            Matrix3x2.Invert(sheet.PlacingOf(rect.Object), out var toLocal) && rect.Contains(Vector2.Transform(point, toLocal));
    }
}
