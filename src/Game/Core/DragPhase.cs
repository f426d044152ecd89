namespace Game.Core;

public enum DragPhase { Begin, Move, End }
