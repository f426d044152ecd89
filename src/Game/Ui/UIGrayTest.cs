namespace Game.Ui;

/// <summary>Shows the image of its object in grey.</summary>
[Unreached]
public sealed class UIGrayTest : Component
{
    protected override void Started()
    {
        if (Object.Get<Image>() is { } image) UiGray.SetGray(image);
    }
}
