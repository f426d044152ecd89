namespace Game.Village;

/// <summary>Places on a model at which others hang something.</summary>
public sealed class HangPoints : Component
{
    public SceneObject[] Points { get; set; } = [];
}
