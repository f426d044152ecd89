using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>Marks a component's field that <see cref="SceneObject.Copy"/> skips: in the copy it keeps its initial value.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>
/// Copies an object with its components and descendants. Where a field refers to something inside the original, the copy's
/// field refers to the copy of that. Delegates are not copied, so the listeners of the original do not hear the copy. Readonly fields
/// are not copied either: they keep what the constructor has set.
/// </summary>
/// <param name="onlyLook">
/// whether to copy only the components that are drawn in the world; the copies then have no names, so that no search finds them
/// </param>
internal sealed class ObjectCopier(bool onlyLook)
{
    static readonly Dictionary<Type, FieldInfo[]> copiedFields = [];

    /// <summary>The copy of each object and component of the original.</summary>
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Copy(SceneObject original, bool onlyLook = false)
    {
        SceneObject copy = null!;
        Stage.Assemble(() =>
        {
            var copier = new ObjectCopier(onlyLook);
            copy = copier.CopyTree(original, original.Parent, active: true);
            // fields come last, because they may refer to any other part of the tree
            foreach (var (from, to) in copier.copies)
                if (from is Component component) copier.CopyFields(component, (Component)to);
        });
        return copy;
    }

    /// <summary>Copies an object with its components and descendants, but not yet the fields of the components.</summary>
    SceneObject CopyTree(SceneObject original, SceneObject? parent, bool active)
    {
        var copy = new SceneObject(onlyLook ? "" : original.Name, parent, active)
        {
            Layer = original.Layer,
            LocalPosition = original.LocalPosition,
            LocalRotation = original.LocalRotation,
            LocalScale = original.LocalScale,
        };
        copies[original] = copy;
        foreach (var component in original.Components)
        {
            if (onlyLook && component is not WorldLook) continue;
            var newComponent = (Component)Activator.CreateInstance(component.GetType())!;
            copies[component] = copy.Add(newComponent);
        }
        foreach (var child in original.Children.ToArray()) CopyTree(child, copy, child.IsActiveSelf);
        return copy;
    }

    void CopyFields(Component from, Component to)
    {
        to.Enabled = from.Enabled;
        foreach (var field in CopiedFieldsOf(from.GetType())) field.SetValue(to, CopyValue(field.GetValue(from)));
    }

    /// <summary>Replaces references into the original with references into the copy, also inside arrays and lists.</summary>
    object? CopyValue(object? value)
    {
        if (value == null) return null;
        if (copies.TryGetValue(value, out var copy)) return copy;
        if (value is Array { Rank: 1 } array)
        {
            var items = (Array)array.Clone();
            for (var i = 0; i < items.Length; i++) items.SetValue(CopyValue(items.GetValue(i)), i);
            return items;
        }
        var type = value.GetType();
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var items = (IList)Activator.CreateInstance(type)!;
            foreach (var item in (IList)value) items.Add(CopyValue(item));
            return items;
        }
        return value;
    }

    static FieldInfo[] CopiedFieldsOf(Type component)
    {
        if (copiedFields.TryGetValue(component, out var known)) return known;
        var fields = new List<FieldInfo>();
        // one class at a time, because GetFields leaves out the private fields of base classes
        for (var type = component; type != typeof(Component); type = type.BaseType!)
        {
            var declared = type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);
            fields.AddRange(declared.Where(IsCopied));
        }
        FieldInfo[] copied = [.. fields];
        copiedFields[component] = copied;
        return copied;
    }

    static bool IsCopied(FieldInfo field) =>
        !HoldsDelegates(field.FieldType) && !field.IsInitOnly && field.GetCustomAttribute<NotCopiedAttribute>() == null;

    /// <summary>Whether the type is a delegate or a collection of delegates.</summary>
    static bool HoldsDelegates(Type type) =>
        type.IsAssignableTo(typeof(Delegate)) || (type.IsGenericType && type.GetGenericArguments().Any(HoldsDelegates));
}
