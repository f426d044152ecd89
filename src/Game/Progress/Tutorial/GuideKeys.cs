namespace Game.Progress.Tutorial;

/// <summary>Keys by which the tutorial script finds the buttons and buildings that it asks the player to press.</summary>
public static class GuideKeys
{
    // ---- the HUD ----
    public const string Hire = "【主界面】渔村招聘-按钮";
    public const string Tasks = "【主界面】任务面板-按钮";
    public const string Handbook = "【主界面】员工手册";
    public const string Loudspeaker = "【主界面】加速按钮";
    public const string Boost = "【主界面】超级加速-按钮";
    public const string GoToSea = "【主界面】捕捞现场-按钮";
    public const string GoToVillage = "【主界面】返回鱼塘-按钮";
    public const string Dredge = "【主界面】清淤气泡-按钮";
    public const string Messages = "【主界面】短信-按钮";

    // ---- buildings and their panels ----
    public const string Pond = "【主场景】鱼塘";
    public const string Pool = "【主场景】储鱼池";
    public const string Team = "【主场景】运输队";
    public const string Broadcast = "【主场景】广播";
    public const string Aquarium = "【主场景】水族馆";
    public const string PondClose = "【鱼塘】关闭-按钮";
    public const string PondNewStage = "【鱼塘】大等级升级按钮-按钮";
    public const string PondAddStaff = "【鱼塘】添加员工-按钮";
    public const string PoolClose = "【储鱼池】关闭-按钮";
    public const string PoolTech = "【储鱼池】科技键升级-按钮";
    public const string TeamClose = "【运输队】关闭-按钮";
    public const string TeamAddStaff = "【运输队】添加员工-按钮";
    public const string TeamCapacity = "【运输队】运输容量-按钮";
    public const string TeamSpeed = "【运输队】运输速度-按钮";

    // ---- staff ----
    public const string HireBetter = "【渔村招聘】免费招聘（广告）";
    public const string HireClose = "【渔村招聘】关闭-按钮";
    public const string HandbookFishers = "【员工手册】捕捞页签-按钮";
    public const string HandbookCarriers = "【员工手册】运输页签-按钮";
    public const string HandbookUpgrade = "【员工手册】升级-按钮";
    public const string HandbookAssign = "【员工手册】员工列表分配-按钮";
    public const string HandbookClose = "【员工手册】关闭-按钮";

    // ---- the aquarium ----
    public const string FirstStand = "【水族馆内】解锁展台-按钮";
    public const string CollectAll = "【水族馆界面】一键拾取-按钮";
    public const string Promotion = "【水族馆界面】宣传-按钮";
    public const string AquariumBack = "【水族馆界面】返回主场景-按钮";
    public const string RareStore = "【主界面】珍稀仓库按钮";
    public const string ChooseRareFish = "【更换珍品】选择鱼-按钮";
    public const string PutOnStand = "【更换珍品】上架-按钮";

    // ---- tasks and offers ----
    public const string TaskGo = "【任务面板】前往-按钮";
    public const string TaskClaim = "【任务面板】领取-按钮";
    public const string TaskClose = "【任务面板】关闭-按钮";
    public const string BoostStart = "【超级加速】开启-按钮";
    public const string DredgeByHand = "【清淤弹窗】手动清理-按钮";
    public const string CastNet = "【捕捞气泡】撒网看看-按钮";
    public const string DonateTriple = "【宝物界面】三倍捐赠";
    public const string NetTripleSale = "【捕捞界面】三倍出售-按钮";
    public const string FirstMessage = "【短信气泡】第一条短信";
    public const string GoToPit = "【短信气泡】前往抽坑-按钮";
    public const string PitTripleSale = "【抽坑界面】三倍出售-按钮";
    public const string CleaningDone = "【清淤界面】点击任意位置-按钮";
    public const string NewFishClose = "【糊脸普通鱼】关闭-按钮";

    public static IReadOnlySet<string> All { get; } =
        typeof(GuideKeys).GetFields().Select(field => (string)field.GetRawConstantValue()!).ToHashSet();
}
