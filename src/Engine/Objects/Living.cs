using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>The one test for a kept reference: true for neither null nor destroyed.</summary>
public static class Living
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? thing) =>
        thing is { IsDestroyed: false, Object.IsDestroyed: false };
}
