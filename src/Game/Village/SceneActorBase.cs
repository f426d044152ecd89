namespace Game.Village;

/// <summary>
/// What stands or walks in the village: its buildings and its people. Their classes build on each other, so each hook first
/// runs that of its base class.
/// </summary>
public abstract class SceneActorBase : Component;
