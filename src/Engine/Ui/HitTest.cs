using System.Numerics;

namespace Engine;

/// <summary>Finds the objects that a tap at a point of the screen can hit, from front to back.</summary>
internal static class HitTest
{
    /// <summary>Returns the frontmost widget at this point, or null.</summary>
    public static SceneObject? OfInterface(Vector2 position)
    {
        if (!IsOnScreen(position)) return null;
        var search = new Search(position, all: null);
        search.Run();
        return search.First;
    }

    /// <summary>Returns all objects at this point: first widgets, then signs, then those with colliders in the world.</summary>
    public static List<SceneObject> All(Vector2 position)
    {
        var found = new List<SceneObject>();
        if (!IsOnScreen(position)) return found;
        new Search(position, found).Run();
        if (Camera.Main is { } camera) found.AddRange(Rays.All(camera.RayThrough(position)).Select(hit => hit.Object));
        return found;
    }

    /// <summary>Whether a point lies on the game's screen. Widgets that reach into the bars beside it cannot be tapped there.</summary>
    static bool IsOnScreen(Vector2 position) => position == Vector2.Clamp(position, Vector2.Zero, Screen.Size);

    /// <summary>One search for the widgets at a point.</summary>
    /// <param name="all">gets all widgets found; null: the search ends with the first one</param>
    struct Search(Vector2 screenPoint, List<SceneObject>? all)
    {
        readonly Vector2 point = screenPoint - Screen.Center;
        CanvasSpace space; // of the canvas that is being searched

        public SceneObject? First { get; private set; }

        readonly bool IsOver => First != null && all == null;

        public void Run()
        {
            var canvases = Canvas.BackToFront;
            for (var i = canvases.Count - 1; i >= 0 && !IsOver; i--)
            {
                if (!canvases[i].TakesTouches) continue;
                space = canvases[i].Space;
                SearchDescendants(canvases[i].Object);
                if (!IsOver) AddIfHit(canvases[i].Object);
            }
        }

        /// <summary>Searches the descendants of an object, which are drawn in front of it.</summary>
        void SearchDescendants(SceneObject parent)
        {
            var mask = parent.Get<Mask>();
            var isClipped = mask is { IsRunning: true } && !IsInside(mask.Rect);
            if (isClipped) return;

            for (var i = parent.Children.Count - 1; i >= 0 && !IsOver; i--)
            {
                var child = parent.Children[i];
                if (!child.IsActiveSelf) continue;
                if (child.Get<Canvas>() is { IsRunning: true }) continue; // Run searches every canvas separately
                SearchDescendants(child);
                if (!IsOver) AddIfHit(child);
            }
        }

        void AddIfHit(SceneObject thing)
        {
            var graphic = thing.Get<Graphic>();
            var isHit = graphic is { IsRunning: true, CatchesPointer: true } && IsInside(graphic.Rect);
            if (!isHit) return;
            First ??= thing;
            all?.Add(thing);
        }

        /// <summary>Whether the point lies in a rectangle.</summary>
        readonly bool IsInside(Rect rect)
        {
            var hasSize = Matrix3x2.Invert(space.LocalToCanvas(rect.Object), out var canvasToLocal);
            return hasSize && rect.Contains(Vector2.Transform(point, canvasToLocal));
        }
    }
}
