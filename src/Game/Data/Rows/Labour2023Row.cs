namespace Game.Data.Rows;

/// <summary>A prize on the wheel of the Labour Day festival.</summary>
public sealed class Labour2023Row : WheelRow;
