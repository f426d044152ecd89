namespace Engine;

/// <summary>The recipe of a panel, a model or an effect: it fills the object that it is given.</summary>
public sealed class Template(Action<SceneObject> build)
{
    /// <summary>Makes a new object. All its hooks find the whole tree in place.</summary>
    public SceneObject Make(string name, SceneObject? parent = null)
    {
        SceneObject made = null!;
        Stage.Assemble(() => build(made = new SceneObject(name, parent)));
        return made;
    }
}
