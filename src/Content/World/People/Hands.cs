using Content.World.Life;

namespace Content.World.People;

/// <summary>All tools of a person, of which they hold one at a time.</summary>
sealed class Hands : Component
{
    public Tool Held { get; private set; }

    /// <summary>One object a <see cref="Tool"/>, in order, the first for none.</summary>
    public SceneObject?[] Tools { get; set; } = [];

    /// <summary>Where the held tool touches the water.</summary>
    public SceneObject Tip { get; set; } = null!;

    public void Hold(Tool tool)
    {
        if (tool == Held) return;
        Tools[(int)Held]?.SetActive(false);
        Held = tool;
        Tools[(int)Held]?.SetActive(true);
        Tip.LocalPosition = tool == Tool.Rod ? ToolMeshes.RodTip - new Vector3(0, ToolMeshes.LineLength, 0) : new(0, 0, 0.7f);
    }

    public static Hands Add(SceneObject body)
    {
        var hands = body.Add<Hands>();
        var grip = body.AddPart(Person.Grip, new(0.02f, 0.27f, 0.2f));
        hands.Tip = grip.AddPart("tip");
        var rod = grip.AddPart("rod", default, Models.Mesh(ToolMeshes.Rod));
        rod.AddPart("line", ToolMeshes.RodTip, Models.Mesh(ToolMeshes.Line)).Add<Plumb>();
        hands.Tools =
        [
            null,
            grip.AddPart("dip net", new(-0.02f, 0.03f, 0), Models.Mesh(ToolMeshes.DipNet)),
            rod,
            grip.AddPart("shovel", default, Models.Mesh(ToolMeshes.Shovel)),
            grip.AddPart("water gun", default, Models.Mesh(ToolMeshes.WaterGun)),
            body.AddPart(Person.Oar, new(0.17f, 0.42f, -0.12f), Models.Mesh(ToolMeshes.Oar)),
        ];
        foreach (var tool in hands.Tools) tool?.SetActive(false);
        return hands;
    }
}
