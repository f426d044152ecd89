namespace Game.Progress.Tutorial;

/// <summary>
/// Runs a command of the tutorial script. It may return before its effect is over, for example while the camera is still moving.
/// </summary>
/// <param name="cmd">name of the command; several names can share one delegate</param>
public delegate void GuideCommand(string cmd, string param);
