using System.Reflection;

namespace Engine;

/// <summary>The living components whose class has a certain hook, in order of creation.</summary>
internal sealed class HookList(Hook hook)
{
    readonly Dictionary<Type, bool> overriding = [];
    readonly List<Component> components = [];

    public void Add(Component component)
    {
        var type = component.GetType();
        if (!overriding.TryGetValue(type, out var has))
            overriding[type] = has = type.GetMethod(hook.ToString(), BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
        if (has) components.Add(component);
    }

    /// <summary>Components that a hook adds wait for the next time.</summary>
    public void Step()
    {
        for (int i = 0, count = components.Count; i < count; i++) components[i].Step(hook);
    }

    public void RemoveDestroyed() => components.RemoveAll(component => component.IsDestroyed);

    public void Clear() => components.Clear();
}
