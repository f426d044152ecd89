using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>A field that a copy of its component does not take over.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>
/// Copies an object with everything below it. Fields that point into the original point into the copy; listeners
/// added at run time stay behind.
/// </summary>
internal sealed class ObjectCopier
{
    static readonly Dictionary<Type, FieldInfo[]> fields = [];
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Copy(SceneObject original)
    {
        SceneObject copy = null!;
        Stage.Assemble(() =>
        {
            var copier = new ObjectCopier();
            copy = copier.CopyTree(original, original.Parent, active: true);
            foreach (var (from, to) in copier.copies)
                if (from is Component) copier.CopyFields(from, to);
        });
        return copy;
    }

    SceneObject CopyTree(SceneObject original, SceneObject? parent, bool active)
    {
        var copy = new SceneObject(original.Name, parent, active)
        {
            Layer = original.Layer,
            LocalPosition = original.LocalPosition,
            LocalRotation = original.LocalRotation,
            LocalScale = original.LocalScale,
        };
        copies[original] = copy;
        foreach (var component in original.Components)
            copies[component] = copy.Add((Component)Activator.CreateInstance(component.GetType())!);
        foreach (var child in original.Children.ToArray()) CopyTree(child, copy, child.IsActiveSelf);
        return copy;
    }

    void CopyFields(object from, object to)
    {
        ((Component)to).Enabled = ((Component)from).Enabled;
        foreach (var field in FieldsOf(from.GetType())) field.SetValue(to, Translate(field.GetValue(from)));
    }

    object? Translate(object? value)
    {
        if (value == null) return null;
        if (copies.TryGetValue(value, out var copy)) return copy;
        if (value is Array { Rank: 1 } array)
        {
            var items = (Array)array.Clone();
            for (var i = 0; i < items.Length; i++) items.SetValue(Translate(items.GetValue(i)), i);
            return items;
        }
        if (value is IList list && value.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var items = (IList)Activator.CreateInstance(type)!;
            foreach (var item in list) items.Add(Translate(item));
            return items;
        }
        return value;
    }

    static FieldInfo[] FieldsOf(Type type)
    {
        if (fields.TryGetValue(type, out var known)) return known;
        var found = new List<FieldInfo>();
        for (var level = type; level != typeof(Component); level = level!.BaseType!)
            found.AddRange(level!.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !HoldsListeners(field.FieldType) && !field.IsInitOnly && field.GetCustomAttribute<NotCopiedAttribute>() == null));
        return fields[type] = [.. found];
    }

    static bool HoldsListeners(Type type) =>
        type.IsAssignableTo(typeof(Delegate)) || type.IsGenericType && type.GetGenericArguments().Any(HoldsListeners);
}
