using Content.World.Seas;

namespace Content.World.Village;

/// <summary>
/// The village without its life. It stands behind the loading screen, so that its pictures are painted while the bar fills: the
/// scene that follows finds them true.
/// </summary>
static class VillageAhead
{
    const float Aside = 42, SmallView = 1;

    public static void Register() => Resources.Register<Template>(XGameConsts.VillageAheadModel, () => new(Build));

    static void Build(SceneObject village)
    {
        if (PlayerDataRegistry.Instance.Profile != null) LookAside(village);
        VillageScenery.AddGround(village);
        SeaScenery.AddHomeWater(village.AddPart("sea"));
        SeaViews.AddGround(village.AddPart("sea 1", SeaPlan.FirstCamera - SeaPlan.ViewMiddle), SeaTheme.First[0]);
        foreach (var site in VillagePlan.Sites)
            if (PlayerDataRegistry.Instance.GetBuilding(site.Id) is { } building)
                GameUtils.Instantiate(XMainGameBuilding.ModelOf(building), village.AddPart("model", site.Anchor));
    }

    /// <summary>What nobody sees yet is painted bit by bit.</summary>
    static void LookAside(SceneObject village)
    {
        var camera = SceneCamera.Add(SmallView).Object;
        camera.SetParent(village);
        camera.LocalPosition += new Vector3(Aside, 0, 0);
    }
}
