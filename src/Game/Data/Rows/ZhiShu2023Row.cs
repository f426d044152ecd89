namespace Game.Data.Rows;

/// <summary>A prize on the wheel of the tree planting festival.</summary>
public sealed class ZhiShu2023Row : WheelRow;
