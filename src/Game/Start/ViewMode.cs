namespace Game.Start;

/// <summary>Which half of the village scene the camera shows.</summary>
public enum ViewMode { Village, Sea }
