namespace Game.Staff;

/// <summary>
/// Base class of the characters that move through a scene on their own: fishers, carriers and aquarium visitors. There is a subclass for
/// each way of moving: <see cref="XBaseRoleAStar"/>, <see cref="XBaseRoleDoPath"/> and <see cref="XbaseRoleTarMove"/>.
/// </summary>
public abstract class XBaseRole : SceneActorBase
{
    /// <summary>The character's body. Not set yet while <see cref="Created"/> runs.</summary>
    public BaseRole View { get; private set; } = null!;

    /// <summary>Multiplies every speed that is set on the character.</summary>
    public float BaseSpeed { get; set; } = 1;

    /// <summary>The model's animator, or null if there is no model.</summary>
    public Animator? Anim { get; private set; }

    /// <summary>Creates a character from a body template and a model template. Returns null if the body template is missing.</summary>
    public static T? CreateRole<T>(string bodyPath, string modelPath, Vector3 position) where T : XBaseRole, new()
    {
        if (GameUtils.Instantiate(bodyPath) is not { } character) return null;
        character.Position = position;
        var view = character.Get<BaseRole>()!;
        var model = GameUtils.Instantiate(modelPath, view.ModelRoot);
        if (model != null) character.Name = model.Name;
        var role = character.Add<T>(); // after the model, because Created looks for its animator
        role.View = view;
        return role;
    }

    public virtual void Despawn() => Object.Destroy();

    protected override void Created() => Anim = Object.GetInChildren<Animator>();
}
