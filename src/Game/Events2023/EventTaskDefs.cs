namespace Game.Events2023;

/// <summary>The festivals' task lists, and what their tasks bring, in the words of the design tables and of saves.</summary>
public static class EventTaskDefs
{
    public const string ValentineId = "vd2023";
    public const string ZhiShuId = "zd2023";
    public const string TaChunId = "cd2023";
    public const string LabourId = "ld2023";

    public const string RewardValentinePiece = "vd2023_piece";
    public const string RewardTaChunPiece = "cd2023_piece";
    public const string RewardZhiShuTicket = "zd2023_quan";
    public const string RewardLabourTicket = "ld2023_quan";
}
