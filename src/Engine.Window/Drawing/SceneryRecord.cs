using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Window.Drawing;

/// <summary>
/// A snapshot of the scenery around a point, used to find out later what has changed. All positions are relative to that point, so the same
/// scenery in another scene, or moved as a whole, counts as unchanged.
/// </summary>
sealed class SceneryRecord
{
    /// <summary>
    /// Positions are rounded to 1/1024 unit, because moving an object far away and back does not restore its exact position.
    /// </summary>
    const float Precision = 1024;

    public static readonly SceneryRecord None = new();

    /// <summary>All things with their bounding boxes.</summary>
    readonly Dictionary<Thing, Box> things = [];

    /// <summary>Records the scenery that is on the stage now.</summary>
    /// <param name="isRelevant">whether to record a thing with this bounding box, relative to <paramref name="middle"/></param>
    // AggressiveOptimization: otherwise the runtime optimises the loop while it is running, which has been seen to lose parts of the
    // matrices.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public SceneryRecord(Vector3 middle, Predicate<Box> isRelevant)
    {
        foreach (var (mesh, meshViews) in MeshesOnStage.Scenery)
        {
            foreach (var meshView in meshViews)
            {
                var world = meshView.Object.WorldMatrix;
                world.Translation = Vector3.Round((world.Translation - middle) * Precision) / Precision;
                var box = Box.Of(mesh, world);
                if (!isRelevant(box)) continue;
                var look = new Vector4(meshView.Outfit, meshView.Light, meshView.Flash, meshView.SwimPhase);
                things[new Thing(mesh, mesh.Version, world, look, meshView.CastsNoShadow)] = box;
            }
        }
    }

    SceneryRecord() { }

    /// <summary>Returns the bounding boxes of all things that are in only one of the two records.</summary>
    public IEnumerable<Box> DifferencesTo(SceneryRecord other) => BoxesMissingIn(other).Concat(other.BoxesMissingIn(this));

    IEnumerable<Box> BoxesMissingIn(SceneryRecord other) =>
        things.Where(thing => !other.things.ContainsKey(thing.Key)).Select(thing => thing.Value);

    /// <summary>Equal for things that look the same and are in the same place.</summary>
    readonly record struct Thing(Mesh Mesh, int Version, Matrix4x4 World, Vector4 Look, bool CastsNoShadow);
}
