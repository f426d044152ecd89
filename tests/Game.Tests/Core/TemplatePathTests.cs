using System.Reflection;
using Xunit.Abstractions;

namespace Game.Tests.Core;

public sealed class TemplatePathTests(ITestOutputHelper output)
{
    /// <summary>Heads of paths whose templates are all made. Who finishes a group adds it here.</summary>
    static readonly string[] done = ["Prefabs/Fish/", "Prefabs/EventRole/", "Prefabs/Path/", "Prefabs/Role/Employee/", "Prefabs/building_states/"];

    static IEnumerable<string> TemplatePaths => typeof(XGameConsts).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(constant => constant.GetValue(null)).OfType<string>()
        .Where(path => path.StartsWith("XUIs/") || path.StartsWith("Prefabs/") || path.StartsWith("GuanShangFish/"))
        .Where(path => !path.EndsWith('_'));

    [Fact]
    public void WhatIsDoneHasItsTemplates()
    {
        Content.GameContent.Register();
        var missing = TemplatePaths.Where(path => !Resources.Exists<Template>(path)).ToList();
        output.WriteLine($"{missing.Count} of {TemplatePaths.Count()} templates are not made yet:");
        foreach (var path in missing) output.WriteLine(path);
        Assert.DoesNotContain(missing, path => done.Any(path.StartsWith));
    }
}
