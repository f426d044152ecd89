namespace Game.Data.Rows;

/// <summary>A prize of the Labour day's wheel.</summary>
public sealed class Labour2023Row : WheelRow;
