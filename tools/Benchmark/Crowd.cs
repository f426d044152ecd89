using Game.Economy;
using Game.Staff;

namespace Benchmark;

/// <summary>Everyone whom a late village employs, always on the move.</summary>
static class Crowd
{
    const int Boats = 24, Carriers = 8;

    /// <summary>Boats sail to and fro around a place, as many as fit on the screen of that place.</summary>
    public static void Sail(Vector3 middle)
    {
        for (var i = 0; i < Boats; i++)
        {
            var boat = Make("Prefabs/Role/Employee/ship_lv3", middle + new Vector3(i % 4 * 1.9f - 2.85f, 0, i / 4 * 2.4f - 6));
            Make("Prefabs/Role/Employee/worker_yz", default, boat.Get<WorkerShip>()!.Seat);
            boat.MoveTo(boat.Position + new Vector3(0.4f, 0, 1), 3).Loop(andBack: true);
        }
    }

    /// <summary>Carriers walk between pool and market.</summary>
    public static void Carry(MainGameScene village)
    {
        var way = new Curve([village.TransportStart.Position, village.TransportStoragePoint.Position, village.TransportMarketPoint.Position], closed: true);
        for (var i = 0; i < Carriers; i++)
            Make("Prefabs/Role/Employee/worker_ys_lv3", default).Follow(way, 8 + i, faceForward: true).Loop();
    }

    static SceneObject Make(string path, Vector3 position, SceneObject? parent = null)
    {
        var made = Resources.Load<Template>(path)!.Make(path, parent);
        made.LocalPosition = position;
        return made;
    }
}
