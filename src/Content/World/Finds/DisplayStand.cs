using Content.World.Fish;
using static Content.World.Kit.Palette;

namespace Content.World.Finds;

/// <summary>Registers the stand on which panels show a catch, large and from all sides. Only the interface sees it.</summary>
static class DisplayStand
{
    /// <summary>A fish is then about one unit long.</summary>
    const float ModelScale = 4.4f;

    const string Lift = "lift";

    /// <summary>The model floats a little over its stand.</summary>
    static readonly Clip floating = new("idle", 3, (parts, time) => parts[Lift].LocalPosition += new Vector3(0, 0.03f * MathF.Sin(time * MathF.Tau), 0), Loops: true);

    public static void Register() => Resources.Register<Template>(XGameConsts.DisplayStandModel, () => new(Build));

    static void Build(SceneObject thing)
    {
        thing.AddPart("plinth", default, Models.Mesh(Plinth));
        var stand = thing.Add<ZhanShiComp>();
        stand.TurnPivot = thing.AddPart("turntable", new(0, 0.62f, 0));
        var lift = stand.TurnPivot.AddPart(Lift);
        stand.ModelHolder = lift.AddPart("model");
        stand.ModelHolder.LocalScale = new(ModelScale);
        stand.Placeholder = lift.AddPart("nothing yet");
        stand.Placeholder.LocalScale = new(ModelScale);
        FishModels.BuildPlain(stand.Placeholder);
        stand.Animator = thing.Add<Animator>();
        stand.Animator.Clips = [floating];
        foreach (var part in thing.WithDescendants()) part.Layer = ModelWindow.ModelLayer;
    }

    static void Plinth(MeshBuilder mesh)
    {
        mesh.Lathe(28, [(0, 0), (0.62f, 0), (0.64f, 0.05f), (0.58f, 0.09f), (0.56f, 0.16f), (0.52f, 0.2f), (0, 0.2f)], DarkRed, DarkRed, Gold, Red, Gold, Cream);
        for (var i = 0; i < 14; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 14);
            mesh.At(cosine * 0.585f, 0.125f, sine * 0.585f).Ball(0.028f, 7, 5, Gold);
        }
    }
}
