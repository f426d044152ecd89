namespace Game.Events2023;

/// <summary>The door to the puzzle of Valentine's day.</summary>
public sealed class MainValentineUi : Component
{
    public SceneObject Body = null!;
    public SceneObject RedDot = null!;
    public Button EnterButton = null!;
}
