using Content.World.Seas.Art;
using Game.Save.Records;
using Game.Trips;
using Game.Trips.Cleaning;

namespace Content.World.Trips.Cleaning;

/// <summary>The scenes in which the player cleans the storage pool: one for each look, with all tools lying ready.</summary>
static class PoolScenes
{
    const float ViewSize = 5.2f, Pitch = 55;

    public static void Register()
    {
        Scenes.Register(XGameConsts.PoolCleanScene, () => Build(PoolLook.Planks));
        Scenes.Register("poolclean_shuini", () => Build(PoolLook.Cement));
        Scenes.Register("poolclean_cizhuan", () => Build(PoolLook.Tiles));
    }

    static void Build(PoolLook look)
    {
        var camera = new SceneObject("Main Camera") { LocalEuler = new(Pitch, 0, 0) }.Add<Camera>();
        camera.Size = ViewSize;
        var place = new SceneObject("storage pool");
        place.ShowStanding(Models.Mesh(PoolPlace.Build, look));
        place.Add<Panorama>().ViewSize = ViewSize;
        place.AddPart("ground", new(0, -0.01f, 0)).Add<FlatCollider>().Size = new(60, 60);

        var eye = place.AddPart("eye", EyeAbove(new(0, 0, -0.1f)));
        eye.LocalEuler = camera.Object.LocalEuler;
        camera.Object.LocalPosition = EyeAbove(new(0, 0, 2.2f));

        var trip = place.Add<VelmorScene>();
        trip.ShovelMarker = ShovelWork.Add(place, eye);
        if (PlayerDataRegistry.Instance.Profile != null) place.Add<XVelmor>();
        else camera.Object.LocalPosition = eye.Position;
    }

    static Vector3 EyeAbove(Vector3 point)
    {
        var (sine, cosine) = MathF.SinCos(Pitch * MathF.PI / 180);
        return point + new Vector3(0, sine, -cosine) * 40;
    }
}
