using Content.World.Buildings;
using Content.World.Village;

namespace Content.World.Effects;

/// <summary>
/// Fits the parts of an effect to the building at whose anchor the game has put the effect: turns them parallel to the screen, moves them
/// in front of the middle of the building, and makes them as large as the old and the new look together.
/// </summary>
sealed class BuildingFit : Component
{
    /// <summary>Half the size of a square building for which an effect is not scaled.</summary>
    const float UsualHalfSize = 1.6f;

    /// <summary>Distance of the effect from the building's anchor, towards the player. No part of a building is so near.</summary>
    const float Nearness = 6;

    /// <summary>Half the width and half the height of the building on the screen, in units of the effect.</summary>
    public Vector2 HalfSize { get; private set; } = new(UsualHalfSize);

    /// <summary>Adds an object for the parts of an effect.</summary>
    public static BuildingFit Add(SceneObject effect) => effect.AddPart("in front").Add<BuildingFit>();

    protected override void Started()
    {
        var site = VillagePlan.Sites.MinBy(site => Vector3.Distance(site.Anchor, Object.Position))!;
        var newStage = PlayerDataRegistry.Instance.GetBuilding(site.Id)?.Level ?? 1; // without a game, the effect is only looked at
        var (oldLow, oldHigh) = BuildingModels.OutlineOf(site.Id, newStage - 1);
        var (newLow, newHigh) = BuildingModels.OutlineOf(site.Id, newStage);
        var low = Vector2.Min(oldLow, newLow);
        var high = Vector2.Max(oldHigh, newHigh);

        var halfSize = (high - low) / 2;
        var scale = MathF.Sqrt(halfSize.X * halfSize.Y) / UsualHalfSize;
        HalfSize = halfSize / scale;
        Object.LocalEuler = new(45, 0, 0); // the camera looks down at 45 degrees
        Object.LocalPosition += Vector3.Transform(new((low + high) / 2, -Nearness), Object.LocalRotation);
        Object.LocalScale = new(scale);
        Object.Get<Animator>()!.Play("play", 0); // once more: the first pose does not know the size yet
    }
}
