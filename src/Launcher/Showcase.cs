using System.Numerics;
using Content.World.Kit;
using Engine;

namespace Launcher;

/// <summary>Puts one template alone on stage, where one can look at it.</summary>
static class Showcase
{
    const string Scene = "showcase";

    /// <summary>Everything that can be shown.</summary>
    public static IEnumerable<string> AllPaths => Scenes.Names.Where(name => name != Scene).Concat(Resources.Paths<Template>()).Order().ToArray();

    /// <exception cref="FormatException">There is nothing at this path.</exception>
    public static void Open(string path)
    {
        if (Scenes.Exists(path)) Scenes.Load(path);
        else if (Resources.Exists<Template>(path))
        {
            Scenes.Register(Scene, () => Arrange(Resources.Load<Template>(path)!));
            Scenes.Load(Scene);
        }
        else throw new FormatException($"There is no template or scene \"{path}\".");
    }

    static void Arrange(Template template)
    {
        var shown = template.Make("shown");
        if (shown.AllInChildren<Graphic>(hiddenToo: true).Any() && shown.GetInChildren<Canvas>(hiddenToo: true) == null)
            shown.SetParent(new SceneObject("canvas").Add<Canvas>().Object);
        var views = shown.AllInChildren<MeshView>(hiddenToo: true).ToArray();
        AddCamera(views.Length > 0 ? ShowBothSides(template, shown, views) : (Vector3.Zero, 5));
    }

    /// <summary>Some models look at the viewer and some away, so a second one stands beside the first, turned round.</summary>
    static (Vector3 Middle, float Radius) ShowBothSides(Template template, SceneObject shown, MeshView[] views)
    {
        var (middle, radius) = Surround(views);
        shown.LocalPosition = new Vector3(-radius, 0, 0);
        var turned = template.Make("turned");
        turned.LocalRotation = Angles.Yaw(180);
        turned.LocalPosition = new Vector3(radius + 2 * middle.X, 0, 2 * middle.Z);
        var ground = new MeshBuilder();
        ground.Disc(radius * 20, 0, 24, Palette.Sand);
        var floor = new SceneObject("ground").Add<MeshView>();
        (floor.Mesh, floor.Stands) = (ground.ToMesh(), true);
        return (middle, radius * 2);
    }

    static (Vector3 Middle, float Radius) Surround(MeshView[] views)
    {
        Vector3 low = new(float.MaxValue), high = -low;
        foreach (var view in views)
        {
            var (middle, radius) = view.Ball;
            (low, high) = (Vector3.Min(low, middle - new Vector3(radius)), Vector3.Max(high, middle + new Vector3(radius)));
        }
        return ((low + high) / 2, (high - low).Length() / 3);
    }

    /// <summary>Looks down as the village's camera does.</summary>
    static void AddCamera((Vector3 Middle, float Radius) subject)
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Size = subject.Radius / camera.Aspect;
        camera.Object.LocalEuler = new Vector3(45, 0, 0);
        camera.Object.LocalPosition = subject.Middle - camera.Object.Forward * 40;
    }
}
