using static Content.World.Kit.Palette;

namespace Content.World.Trips.Cleaning;

/// <summary>A jet of drops that fly in an arc from one object to another. Once shown, it takes half a second to arrive.</summary>
sealed class WaterJet : Component
{
    const int Drops = 60;
    const float FlightSeconds = 0.5f, ArcHeight = 0.5f;

    readonly SceneObject[] drops = new SceneObject[Drops];
    float secondsShown;

    public SceneObject From { get; set; } = null!;
    public SceneObject To { get; set; } = null!;

    protected override void Created()
    {
        for (var i = 0; i < Drops; i++) drops[i] = Object.AddPart("drop", default, Models.Mesh(BuildDrop, i % 3 == 0));
    }

    protected override void Shown()
    {
        secondsShown = 0;
        MoveDrops();
    }

    protected override void LateFrame()
    {
        secondsShown += Time.Delta;
        MoveDrops();
    }

    /// <summary>Moves the drops along the jet in an endless loop. Drops that have not left the gun yet are hidden.</summary>
    void MoveDrops()
    {
        for (var i = 0; i < Drops; i++)
        {
            var flight = (secondsShown / FlightSeconds + i / (float)Drops) % 1;
            var hasLeft = flight * FlightSeconds <= secondsShown;
            drops[i].Position = PositionOf(i, flight);
            drops[i].LookAt(PositionOf(i, flight + 0.01f));
            drops[i].LocalScale = new(hasLeft ? 0.045f + 0.045f * flight : 0);
        }
    }

    /// <summary>Returns the position of a drop in flight. The farther the drops fly, the more they scatter.</summary>
    /// <param name="flight">share of the way, from 0 to 1</param>
    Vector3 PositionOf(int drop, float flight)
    {
        var scatter = new Vector3(MathF.Sin(drop * 2.4f), MathF.Cos(drop * 1.7f), 0) * 0.09f * flight;
        var arc = new Vector3(0, 4 * ArcHeight * flight * (1 - flight), 0);
        return Vector3.Lerp(From.Position, To.Position, flight) + scatter + arc;
    }

    /// <summary>Builds a long drop, so that all drops together look like one stream.</summary>
    static void BuildDrop(MeshBuilder mesh, bool isFoam) =>
        mesh.Glow(90).Ball(1, 1, 3.6f, segments: 9, rows: 6, isFoam ? Foam : Shallow.Mix(Foam, 0.4f));
}
