using Content.World.Seas;

namespace Content.World.Village;

/// <summary>
/// The village without anything that moves, shown behind the loading screen. It lets the renderer paint the pictures of the ground
/// (<see cref="Panorama"/>) while the loading bar fills, so that they are ready for the village scene.
/// </summary>
static class VillageAhead
{
    public static void Register() => Resources.Register<Template>(XGameConsts.VillageAheadModel, () => new(Build));

    /// <summary>Adds the scenery of the village and of the first sea, and the buildings that the player has.</summary>
    static void Build(SceneObject village)
    {
        var isGameLoading = PlayerDataRegistry.Instance.Profile != null; // otherwise the model is only a preview (./run --show)
        if (isGameLoading) AddCameraBeside(village);

        VillageScenery.AddStaticScenery(village);
        SeaScenery.AddHomeWater(village.AddPart("sea"));
        var firstSea = village.AddPart("sea 1", SeaPlan.FirstSea - SeaPlan.ViewMiddle); // puts the middle of its scenery at FirstSea
        SeaViews.AddStaticScenery(firstSea, SeaTheme.FirstSeas[0]);
        foreach (var site in VillagePlan.Sites)
        {
            var building = PlayerDataRegistry.Instance.GetBuilding(site.Id);
            if (building != null) GameUtils.Instantiate(XMainGameBuilding.ModelOf(building), village.AddPart("model", site.Anchor));
        }
    }

    /// <summary>
    /// Adds a camera that looks past the village. Ground in view must be painted within one frame; other ground nearby is painted piece by
    /// piece.
    /// </summary>
    static void AddCameraBeside(SceneObject village)
    {
        const float offset = 42, viewSize = 1;
        var camera = SceneCamera.Add(viewSize).Object;
        camera.SetParent(village);
        camera.LocalPosition += new Vector3(offset, 0, 0);
    }
}
