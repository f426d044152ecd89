using Content.Panels;

namespace Content;

/// <summary>Registers all panels, models, scenes, pictures and sounds under the paths that the game uses to load them.</summary>
public static class GameContent
{
    public static void Register()
    {
        Words.Learn(Resources.Load<RawFile>("words")!.Text); // line breaks must not split these words
        PicturePaths.Register();
        World.WorldContent.Register();
        Sound.Library.Register();
        PanelTemplates.Register();
        Scenes.Register(XGameConsts.TransitionScene, () => { }); // empty; the game passes through it on the way to another scene
    }
}
