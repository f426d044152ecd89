using Content.World.Buildings;
using Content.World.Village;

namespace Content.World.Effects;

/// <summary>
/// Fits an effect to the building at whose anchor the game has placed it: turns the effect parallel to the screen, moves it in front of the
/// building's centre, and scales it to cover both the old and the new look of the building.
/// </summary>
sealed class BuildingFit : Component
{
    /// <summary>Half the side length of a square building that effects fit without scaling.</summary>
    const float UsualHalfSize = 1.6f;

    /// <summary>Distance of the effect from the building's anchor, towards the camera. No part of a building reaches that far.</summary>
    const float Nearness = 6;

    /// <summary>Half the width and half the height of the building on the screen, in units of the effect.</summary>
    public Vector2 HalfSize { get; private set; } = new(UsualHalfSize);

    /// <summary>Adds the object that will contain the parts of an effect.</summary>
    public static BuildingFit Add(SceneObject effect) => effect.AddPart("in front").Add<BuildingFit>();

    protected override void Started()
    {
        // the area that the building covers on the screen, before and after its upgrade
        var site = VillagePlan.Sites.MinBy(site => Vector3.Distance(site.Anchor, Object.Position))!;
        var newStage = PlayerDataRegistry.Instance.GetBuilding(site.Id)?.Level ?? 1; // no building in a preview (--show)
        var (oldLow, oldHigh) = BuildingModels.OutlineOf(site.Id, newStage - 1);
        var (newLow, newHigh) = BuildingModels.OutlineOf(site.Id, newStage);
        var low = Vector2.Min(oldLow, newLow);
        var high = Vector2.Max(oldHigh, newHigh);

        // the mean of width and height gives the scale, and HalfSize keeps the proportions
        var halfSize = (high - low) / 2;
        var scale = MathF.Sqrt(halfSize.X * halfSize.Y) / UsualHalfSize;
        HalfSize = halfSize / scale;
        Object.LocalEuler = new(45, 0, 0); // the camera looks down at 45 degrees
        Object.LocalPosition += Vector3.Transform(new((low + high) / 2, -Nearness), Object.LocalRotation);
        Object.LocalScale = new(scale);
        Object.Get<Animator>()!.Play("play", 0); // restarts the clip, whose first pose did not know the size yet
    }
}
