using System.Reflection;

namespace Engine;

/// <summary>All components whose class overrides a given hook, in order of creation. Empty hooks are never called.</summary>
internal sealed class HookList(Hook hook)
{
    readonly Dictionary<Type, bool> isOverriddenIn = [];
    readonly List<Component> components = [];

    public void Add(Component component)
    {
        var type = component.GetType();
        if (!isOverriddenIn.TryGetValue(type, out var isOverridden))
        {
            isOverridden = IsOverridden(type);
            isOverriddenIn[type] = isOverridden;
        }
        if (isOverridden) components.Add(component);
    }

    /// <summary>Runs the hook of all running components. Those that are added meanwhile wait for the next call.</summary>
    public void Run()
    {
        for (int i = 0, count = components.Count; i < count; i++) components[i].RunIfStarted(hook);
    }

    public void RemoveDestroyed() => components.RemoveAll(component => component.IsDestroyed);

    public void Clear() => components.Clear();

    bool IsOverridden(Type type)
    {
        var method = type.GetMethod(hook.ToString(), BindingFlags.Instance | BindingFlags.NonPublic, [])!;
        return method.DeclaringType != typeof(Component);
    }
}
