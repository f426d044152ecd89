using Content.Panels;

namespace Content;

/// <summary>Everything an artist and a designer made, under the paths by which the game asks for it.</summary>
public static class GameContent
{
    public static void Register()
    {
        Words.Learn(Resources.Load<RawFile>("words")!.Text);
        PicturePaths.Register();
        World.WorldContent.Register();
        Sound.Library.Register();
        PanelTemplates.Register();
        Scenes.Register(XGameConsts.TransitionScene, () => { });
    }
}
