using System.Reflection;

namespace Game.Core;

/// <summary>For what is written down field by field.</summary>
static class PublicFields
{
    /// <summary>In the order in which they stand in the code, inherited ones first.</summary>
    public static IEnumerable<FieldInfo> Of(Type type) => type == typeof(object) ? [] : Of(type.BaseType!).Concat(
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly).OrderBy(field => field.MetadataToken));
}
