using Content.World.Kit;
using static Content.World.Kit.Palette;

namespace Content.World.Buildings;

/// <summary>Registers the six buildings in all their stages; stage 0 is a locked one.</summary>
static class BuildingModels
{
    const int Stages = 4;

    public static void Register()
    {
        Register(XGameConsts.BuildingFishPondModel, FishPond.Build);
        Register(XGameConsts.BuildingTransportModel, TransportShed.Build);
        Register(XGameConsts.BuildingMarketModel, FishMarket.Build);
        Register(XGameConsts.BuildingBroadcastModel, Loudspeaker.Build);
        Register(XGameConsts.BuildingAquariumModel, Aquarium.Build);
        Resources.Register<Template>($"{XGameConsts.BuildingAquariumModel}_face_2023ZhiShu", () => new(model => model.ShowStanding(Models.Mesh(Aquarium.BuildPlanted))));
        for (var stage = 0; stage <= Stages; stage++)
        {
            var own = stage;
            Resources.Register<Template>($"{XGameConsts.BuildingStorageModel}_lv{stage}", () => new(model => BuildPool(model, own)));
        }
    }

    static void Register(string path, Action<MeshBuilder, int> build)
    {
        for (var stage = 0; stage <= Stages; stage++)
        {
            var own = stage;
            Resources.Register<Template>($"{path}_lv{stage}", () => new(model => model.ShowStanding(Models.Mesh(build, own))));
        }
    }

    static void BuildPool(SceneObject model, int stage)
    {
        model.ShowStanding(Models.Mesh(StoragePool.Build, stage));
        if (stage == 0) return;
        var clean = model.AddPart("clean", StoragePool.WaterMiddle);
        StoragePool.FillWith(clean, Turquoise, Sea);
        var dirty = model.AddPart("dirty", StoragePool.WaterMiddle);
        dirty.Show(Models.Mesh(StoragePool.Mud));
        StoragePool.FillWith(dirty, Leaf.Mix(DarkWood, .45f), Leaf.Mix(DarkWood, .6f));
        dirty.SetActive(false);
        model.Add<MainGameBuildingStateComp>().StateObjects = [clean, dirty];
    }
}
