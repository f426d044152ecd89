using System.Numerics;
using Content.World.Kit;
using Engine;

namespace Launcher;

/// <summary>Puts one template alone on stage, where one can look at it.</summary>
static class Showcase
{
    const string Scene = "showcase";
    const float Margin = 1.15f;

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
        AddCamera(shown.AllInChildren<MeshView>().Any() ? ShowBothSides(template, shown) : []);
    }

    /// <summary>Some models look at the viewer and some away, so a second one stands behind the first, turned round.</summary>
    static MeshView[] ShowBothSides(Template template, SceneObject shown)
    {
        var size = new Extent(shown.AllInChildren<MeshView>(), Quaternion.Identity).Size;
        var turned = template.Make("turned");
        turned.LocalRotation = Angles.Yaw(180);
        turned.LocalPosition = new Vector3(0, 0, size.Y + size.Z);
        return [.. shown.AllInChildren<MeshView>(), .. turned.AllInChildren<MeshView>()];
    }

    /// <summary>Looks down as the village's camera does, at a ground of sand.</summary>
    static void AddCamera(MeshView[] subject)
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Object.LocalEuler = new Vector3(45, 0, 0);
        if (subject.Length == 0) return;
        var extent = new Extent(subject, camera.Object.Rotation);
        camera.Size = extent.ViewSize(camera.Aspect) * Margin;
        camera.Object.LocalPosition = extent.Middle - camera.Object.Forward * 40;

        var ground = new MeshBuilder();
        ground.Disc(camera.Size * 4, 0, 24, Palette.Sand);
        var floor = new SceneObject("ground").Add<MeshView>();
        (floor.Mesh, floor.Stands) = (ground.ToMesh(), true);
        new SceneObject("air").Add<Atmosphere>().Haze = new Vector2(1000, 2000);
    }
}
