using System.Numerics;

namespace Engine.Window.Drawing;

/// <summary>Draws every sheet of water.</summary>
sealed class WaterPainter
{
    readonly ShaderProgram program = new("water.vert", "water.frag");
    readonly Shape square = Shape.Square();
    readonly uint net = Patterns.Net();
    readonly CloudShadows clouds;
    readonly ShoreTools tools;
    readonly Dictionary<Water, ShoreMap> shores = [];

    public WaterPainter(SceneryPainter scenery, MeshPainter meshes, CloudShadows clouds)
    {
        this.clouds = clouds;
        tools = new ShoreTools(scenery, meshes);
        MeshesOnStage.SceneryChanged += view => ForgetShores(near: view.Ball);
    }

    /// <summary>Finds the shores that are not known yet.</summary>
    public void Prepare()
    {
        foreach (var (water, shore) in shores)
            if (!water.IsRunning) Forget(water, shore);
        foreach (var water in Water.All)
            if (!water.IsBasin && !shores.ContainsKey(water)) shores[water] = new ShoreMap(water, tools);
    }

    public void Draw(in View view)
    {
        if (Water.All.Count == 0) return;
        Raster.Glaze();
        program.Use().Set("view", view).SetTime().Set("net", 2, net).Set("sunTone", Atmosphere.Current.SunTone);
        clouds.SetForWorld(program);
        foreach (var water in Water.All)
            if (view.Sees(water.Ball)) Draw(water);
    }

    void Draw(Water water)
    {
        var middle = water.Object.Position;
        var colours = water.Colours;
        program.Set("area", new Vector4(middle.X - water.Size.X / 2, middle.Z - water.Size.Y / 2, middle.X + water.Size.X / 2, middle.Z + water.Size.Y / 2))
            .Set("level", middle.Y).Set("basin", water.IsBasin ? 1f : 0f).Set("depths", new Vector2(water.ShallowZ, water.DeepZ))
            .Set("shallow", colours.Shallow).Set("turquoise", colours.Turquoise).Set("sea", colours.Sea).Set("deep", colours.Deep).Set("foamColour", colours.Foam);
        if (shores.TryGetValue(water, out var shore)) program.Set("shore", 1, shore.Texture);
        square.Draw();
    }

    void ForgetShores((Vector3 Middle, float Radius) near)
    {
        foreach (var (water, shore) in shores)
        {
            var way = Vector3.Abs(near.Middle - water.Object.Position) - new Vector3(near.Radius);
            if (way.X < water.Size.X / 2 && way.Z < water.Size.Y / 2) Forget(water, shore);
        }
    }

    void Forget(Water water, ShoreMap shore)
    {
        shores.Remove(water);
        shore.Dispose();
    }
}
