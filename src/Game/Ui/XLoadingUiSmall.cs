namespace Game.Ui;

/// <summary>A turning ring, and no touches, while the game waits for something outside it.</summary>
public static class XLoadingUiSmall
{
    public static LoadingUiHandle Show() => XLoadingUiAlpha.Show(nameof(XLoadingUiSmall), spinner: true);
}
