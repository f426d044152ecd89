using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Tests whether a stored reference can still be used: false for null and for anything destroyed. A check for null is not enough,
/// because references do not become null when their object is destroyed.
/// </summary>
public static class Living
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? thing) =>
        thing is { IsDestroyed: false, Object.IsDestroyed: false };
}
