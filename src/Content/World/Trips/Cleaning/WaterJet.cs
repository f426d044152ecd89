using Content.World.Effects;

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
        for (var i = 0; i < Drops; i++) drops[i] = Object.AddPart("drop", default, Models.Mesh(EffectMeshes.Drop));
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
            var stray = new Vector3(MathF.Sin(i * 2.4f), MathF.Cos(i * 1.7f), 0) * 0.09f * way;
            drops[i].Position = Vector3.Lerp(From.Position, To.Position, way) + stray + new Vector3(0, 4 * Bow * way * (1 - way), 0);
            drops[i].LocalScale = new(hasLeft ? 0.06f + 0.07f * way : 0);
        }
    }
}
