using System.Reflection;

namespace Game.Tests.Panels;

/// <summary>Every panel that is made can be opened, and the game finds all its parts.</summary>
public sealed class PanelTemplateTests : StageTest
{
    static readonly float[] fontSizes = [28, 32, 36, 42, 50, 60, 84, 108];

    static PanelTemplateTests() => Content.GameContent.Register();

    public static TheoryData<string> Panels => [.. Resources.Paths<Template>().Where(path => path.StartsWith("XUIs/"))];

    [Theory, MemberData(nameof(Panels))]
    public void NoPartIsMissing(string path)
    {
        var panel = Make(path);
        var missing = panel.AllInChildren<Component>(hiddenToo: true).SelectMany(MissingParts);
        Assert.Empty(missing);
    }

    [Theory, MemberData(nameof(Panels))]
    public void TextsKeepToTheSizesOfTheGame(string path) =>
        Assert.All(Make(path).AllInChildren<Text>(hiddenToo: true), text => Assert.Contains(text.FontSize, fontSizes));

    static SceneObject Make(string path) => Resources.Load<Template>(path)!.Make(path[(path.LastIndexOf('/') + 1)..]);

    static IEnumerable<string> MissingParts(Component view)
    {
        var nullability = new NullabilityInfoContext();
        return view.GetType().GetFields()
            .Where(field => !field.FieldType.IsValueType && nullability.Create(field).WriteState == NullabilityState.NotNull)
            .Where(field => field.GetValue(view) is null or Array { Length: 0 })
            .Select(field => $"{view.GetType().Name}.{field.Name}");
    }
}
