namespace Game.Progress.Tutorial;

/// <summary>Something that the script can do to the game. What it starts may go on after it has returned.</summary>
public delegate void GuideCommand(string cmd, string param);
