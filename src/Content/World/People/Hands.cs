using Content.World.Life;

namespace Content.World.People;

/// <summary>Carries all of a fisher's tools and shows only the one in use.</summary>
sealed class Hands : Component
{
    public Tool Held { get; private set; }

    /// <summary>The tools, indexed by <see cref="Tool"/>; null for <see cref="Tool.None"/>.</summary>
    public SceneObject?[] Tools { get; set; } = [];

    /// <summary>The place where the dip net or the fishing line touches the water.</summary>
    public SceneObject Tip { get; set; } = null!;

    public void Hold(Tool tool)
    {
        if (tool == Held) return;
        Tools[(int)Held]?.SetActive(false);
        Held = tool;
        Tools[(int)Held]?.SetActive(true);

        var floatPosition = ToolMeshes.RodTip - new Vector3(0, ToolMeshes.LineLength, 0);
        var netPosition = new Vector3(0, 0, 0.7f);
        Tip.LocalPosition = tool == Tool.Rod ? floatPosition : netPosition;
    }

    /// <summary>Adds the tools to a person's body, all hidden.</summary>
    public static Hands Add(SceneObject body)
    {
        var hands = body.Add<Hands>();
        var grip = body.AddPart(Person.Grip, new(0.02f, 0.27f, 0.2f));
        hands.Tip = grip.AddPart("tip");
        var rod = grip.AddPart("rod", default, Models.Mesh(ToolMeshes.BuildRod));
        rod.AddPart("line", ToolMeshes.RodTip, Models.Mesh(ToolMeshes.BuildLine)).Add<Plumb>();
        hands.Tools =
        [
            null, // Tool.None
            grip.AddPart("dip net", new(-0.02f, 0.03f, 0), Models.Mesh(ToolMeshes.BuildDipNet)),
            rod,
            grip.AddPart("shovel", default, Models.Mesh(ToolMeshes.BuildShovel)),
            grip.AddPart("water gun", default, Models.Mesh(ToolMeshes.BuildWaterGun)),
            body.AddPart(Person.Oar, new(0.17f, 0.42f, -0.12f), Models.Mesh(ToolMeshes.BuildOar)),
        ];
        foreach (var tool in hands.Tools) tool?.SetActive(false);
        return hands;
    }
}
