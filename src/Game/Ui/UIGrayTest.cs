namespace Game.Ui;

/// <summary>Shows the picture on its object in grey.</summary>
[Unreached]
public sealed class UIGrayTest : Component
{
    protected override void Started()
    {
        if (Object.Get<Image>() is { } image) UiGray.SetGray(image);
    }
}
