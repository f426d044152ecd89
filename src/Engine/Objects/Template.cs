namespace Engine;

/// <summary>Builds a panel, a model or an effect in code, as often as needed.</summary>
/// <param name="build">adds children and components to the empty object that it is given</param>
public sealed class Template(Action<SceneObject> build)
{
    /// <summary>Creates a new object. The hooks of its components run only when the whole tree has been built.</summary>
    public SceneObject Make(string name, SceneObject? parent = null)
    {
        SceneObject made = null!;
        Stage.Assemble(() =>
        {
            made = new SceneObject(name, parent);
            build(made);
        });
        return made;
    }
}
