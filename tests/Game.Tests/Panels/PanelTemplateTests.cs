using System.Reflection;

namespace Game.Tests.Panels;

/// <summary>Tests rules for the templates of all panels.</summary>
public sealed class PanelTemplateTests : StageTest
{
    static readonly float[] fontSizes = [28, 32, 36, 42, 50, 60, 84, 108];

    static PanelTemplateTests() => Content.GameContent.Register();

    public static TheoryData<string> Panels => [.. Resources.Paths<Template>().Where(path => path.StartsWith("XUIs/"))];

    [Theory, MemberData(nameof(Panels))]
    public void TemplateSetsAllPartsThatTheGameNeeds(string path)
    {
        var panel = Make(path);
        var missingParts = panel.AllInChildren<Component>(includeInactive: true).SelectMany(FindMissingParts);
        Assert.Empty(missingParts);
    }

    [Theory, MemberData(nameof(Panels))]
    public void TextsHaveOneOfTheAllowedFontSizes(string path) =>
        Assert.All(Make(path).AllInChildren<Text>(includeInactive: true), text => Assert.Contains(text.FontSize, fontSizes));

    static SceneObject Make(string path) => Resources.Load<Template>(path)!.Make(path[(path.LastIndexOf('/') + 1)..]);

    /// <summary>Returns the required fields of a component that are null or empty.</summary>
    static IEnumerable<string> FindMissingParts(Component view)
    {
        var nullability = new NullabilityInfoContext();
        return view.GetType().GetFields()
            .Where(field => !field.FieldType.IsValueType && nullability.Create(field).WriteState == NullabilityState.NotNull)
            .Where(field => field.GetValue(view) is null or Array { Length: 0 })
            .Select(field => $"{view.GetType().Name}.{field.Name}");
    }
}
