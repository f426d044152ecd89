using Content.World.Buildings;
using Content.World.Village;

namespace Content.World;

/// <summary>Registers all models and the village scene.</summary>
static class WorldContent
{
    public static void Register()
    {
        BuildingModels.Register();
        VillageScene.Register();
    }
}
