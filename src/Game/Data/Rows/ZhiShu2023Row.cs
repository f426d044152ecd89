namespace Game.Data.Rows;

/// <summary>A prize of the tree planting's wheel.</summary>
public sealed class ZhiShu2023Row : WheelRow;
