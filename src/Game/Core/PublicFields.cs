using System.Reflection;

namespace Game.Core;

/// <summary>Lists the fields of saved records and table rows, which are read and written field by field.</summary>
static class PublicFields
{
    /// <summary>Returns the public instance fields of a type in the order in which they are declared, inherited ones first.</summary>
    public static IEnumerable<FieldInfo> Of(Type type)
    {
        if (type == typeof(object)) return [];
        var ownFields = type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly);
        return Of(type.BaseType!).Concat(ownFields.OrderBy(field => field.MetadataToken)); // tokens increase in declaration order
    }
}
