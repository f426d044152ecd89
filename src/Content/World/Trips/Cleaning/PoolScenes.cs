using Game.Save.Records;
using Game.Trips;

namespace Content.World.Trips.Cleaning;

/// <summary>The scenes in which the player cleans the storage pool: one for each look, with all tools lying ready.</summary>
static class PoolScenes
{
    const float ViewSize = 5.2f, Pitch = 55;

    public static void Register()
    {
        Scenes.Register(XGameConsts.PoolCleanScene, () => Build(PoolLook.Planks));
        Scenes.Register(XGameConsts.CementPoolCleanScene, () => Build(PoolLook.Cement));
        Scenes.Register(XGameConsts.TiledPoolCleanScene, () => Build(PoolLook.Tiles));
    }

    static void Build(PoolLook look)
    {
        var camera = new SceneObject("Main Camera") { LocalEuler = new(Pitch, 0, 0) }.Add<Camera>();
        camera.Size = ViewSize;
        var place = new SceneObject("storage pool");
        place.ShowStanding(Models.Mesh(PoolPlace.Build, look));
        place.Add<Panorama>().ViewSize = ViewSize;
        var sea = place.AddPart("sea", new(0, -0.4f, 0)).Add<Water>();
        (sea.Size, sea.ShallowZ, sea.DeepZ) = (new(24, 30), 2, -16);
        place.AddPart("sea floor").ShowStanding(Models.Mesh(BuildSeaFloor));
        place.AddPart("ground", new(0, -0.01f, 0)).Add<FlatCollider>().Size = new(60, 60);

        var eye = place.AddPart("eye", EyeAbove(new(0, 0, -0.1f)));
        eye.LocalEuler = camera.Object.LocalEuler;
        camera.Object.LocalPosition = XVelmor.EntryMode == XGameConsts.TripShovel ? EyeAbove(new(0, 0, 2.2f)) : eye.Position;

        var trip = place.Add<VelmorScene>();
        trip.ShovelMarker = ShovelWork.Add(place, eye);
        trip.CleanMarker = WashWork.Add(place);
        if (PlayerDataRegistry.Instance.Profile != null) place.Add<XVelmor>();
        else (look == PoolLook.Planks ? trip.ShovelMarker : trip.CleanMarker).SetActive(true); // somebody only looks at it
    }

    static void BuildSeaFloor(MeshBuilder mesh) => mesh.At(0, -1.1f, 0).Glow(255).Box(24, 0.1f, 30, Palette.Sea);

    static Vector3 EyeAbove(Vector3 point)
    {
        var (sine, cosine) = MathF.SinCos(Pitch * MathF.PI / 180);
        return point + new Vector3(0, sine, -cosine) * 40;
    }
}
