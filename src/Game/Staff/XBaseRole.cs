namespace Game.Staff;

/// <summary>A character that moves through a scene by itself. Each way of moving builds on it, and on those the characters do.</summary>
public abstract class XBaseRole : SceneActorBase
{
    /// <summary>Set by the time the character starts.</summary>
    public BaseRole View { get; private set; } = null!;

    /// <summary>Counts into every speed that the character is given.</summary>
    public float BaseSpeed { get; set; } = 1;

    /// <summary>Moves the model; none when there is no model.</summary>
    public Animator? Anim { get; private set; }

    /// <summary>Puts a character together from a body and a model. None when there is no such body.</summary>
    public static T? CreateRole<T>(string bodyPath, string modelPath, Vector3 position) where T : XBaseRole, new()
    {
        if (GameUtils.Instantiate(bodyPath) is not { } character) return null;
        character.Position = position;
        var view = character.Get<BaseRole>()!;
        if (GameUtils.Instantiate(modelPath, view.ModelRoot) is { } model) character.Name = model.Name;
        var role = character.Add<T>();
        role.View = view;
        return role;
    }

    public virtual void Despawn() => Object.Destroy();

    protected override void Created() => Anim = Object.GetInChildren<Animator>();
}
