using static Content.World.Kit.Palette;

namespace Content.World.Trips.Cleaning;

/// <summary>Drops that fly in a bow from one thing to another, for as long as it is shown. The first of them need their time.</summary>
sealed class WaterJet : Component
{
    const int Drops = 60;
    const float FlightSeconds = 0.5f, Bow = 0.5f;

    readonly SceneObject[] drops = new SceneObject[Drops];
    float time;

    public SceneObject From { get; set; } = null!;
    public SceneObject To { get; set; } = null!;

    protected override void Created()
    {
        for (var i = 0; i < Drops; i++) drops[i] = Object.AddPart("drop", default, Models.Mesh(BuildDrop, i % 3 == 0));
    }

    protected override void Shown()
    {
        time = 0;
        Place();
    }

    protected override void LateFrame()
    {
        time += Time.Delta;
        Place();
    }

    void Place()
    {
        for (var i = 0; i < Drops; i++)
        {
            var way = (time / FlightSeconds + i / (float)Drops) % 1;
            var hasLeft = way * FlightSeconds <= time;
            drops[i].Position = PlaceOf(i, way);
            drops[i].LookAt(PlaceOf(i, way + 0.01f));
            drops[i].LocalScale = new(hasLeft ? 0.045f + 0.045f * way : 0);
        }
    }

    Vector3 PlaceOf(int drop, float way) => Vector3.Lerp(From.Position, To.Position, way)
        + new Vector3(MathF.Sin(drop * 2.4f), MathF.Cos(drop * 1.7f), 0) * 0.09f * way + new Vector3(0, 4 * Bow * way * (1 - way), 0);

    /// <summary>Long, so that many of them become a stream.</summary>
    static void BuildDrop(MeshBuilder mesh, bool isFoam) => mesh.Glow(90).Ball(1, 1, 3.6f, 9, 6, isFoam ? Foam : Shallow.Mix(Foam, 0.4f));
}
