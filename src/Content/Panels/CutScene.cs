namespace Content.Panels;

/// <summary>The curtain between two scenes: deep sea, and a porthole that closes around what was tapped.</summary>
static class CutScene
{
    static readonly Colour deepSea = 0x0B2233;

    public static void Build(SceneObject root)
    {
        var screen = root.Screen(Layers.Curtain);
        var view = root.Add<CutSceneUi>();

        var covers = screen.Layer();
        view.CoverGroup = covers.Object;
        view.OpenCover = covers.Cover();
        view.CloseCover = covers.Cover();

        var iris = screen.Layer();
        view.IrisGroup = iris.Object;
        var mask = iris.Group(0, 0, Porthole.Side, Porthole.Side);
        view.IrisMask = mask.Object;
        view.IrisShade = mask.Object.Add<FadeGroup>();
        Surround(mask);
        view.IrisCover = iris.Cover();
    }

    /// <summary>The porthole, and around it enough sea to cover the screen also when it is small and at the edge.</summary>
    static void Surround(Board mask)
    {
        const float reach = 6000, overlap = 2, far = (reach + Porthole.Side) / 2 - overlap;
        mask.Image(new Porthole(deepSea), 0, 0, Porthole.Side, Porthole.Side);
        mask.Plain(-far, 0, reach, Porthole.Side);
        mask.Plain(far, 0, reach, Porthole.Side);
        mask.Plain(0, -far, 2 * reach + Porthole.Side, reach);
        mask.Plain(0, far, 2 * reach + Porthole.Side, reach);
    }

    static Image Cover(this Board board) => board.Plain(0, 0, Screen.Width, Screen.Height);

    static Image Plain(this Board board, float x, float y, float width, float height)
    {
        var image = board.Group(x, y, width, height).Object.Add<Image>();
        image.Colour = deepSea;
        return image;
    }
}
