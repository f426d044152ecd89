namespace Game.Progress.Tutorial;

/// <summary>Something that the script can wait for. It is asked in every frame, with the whole text of the script.</summary>
public delegate bool GuideCondition(string where);
