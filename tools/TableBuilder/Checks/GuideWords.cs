namespace TableBuilder.Checks;

/// <summary>The words that the tutorial's runner and the screens understand.</summary>
static class GuideWords
{
    public static readonly string[] Conditions =
        ["", "主场景", "展览馆", "捕捞结算", "抽坑结算", "大铲子结算", "小喷枪结算", "招聘列表", "开始抽坑按钮", "糊脸普通鱼", "糊脸珍稀鱼", "珍稀仓库"];

    /// <summary>A trip has ended and shows its result.</summary>
    public static readonly string[] Results = ["捕捞结算", "抽坑结算", "大铲子结算", "小喷枪结算"];

    public static readonly string[] CameraCommands = ["镜头缓动近看", "镜头缓动看", "镜头立即看", "镜头追镜"];
    public static readonly string[] CameraTargets = ["假人", "养殖员", "运输员", "养殖池", "储鱼池", "运输处", "大喇叭", "水族馆"];

    public const string SwitchOn = "开关", SwitchOff = "关闭开关", Pause = "暂停", Resume = "恢复暂停", Hold = "模拟按住大喇叭", Release = "模拟抬手大喇叭";

    public static readonly string[] OtherCommands =
        ["镜头取消追镜", "创建假人", "销毁假人", SwitchOn, SwitchOff, Pause, Resume, Hold, Release, "添加员工", "展示员工", "去渔村", "去捕捞现场"];

    public static readonly string[] ClickKeys =
    [
        "【主界面】任务面板-按钮", "【主界面】加速按钮", "【主界面】员工手册", "【主界面】捕捞现场-按钮", "【主界面】清淤气泡-按钮",
        "【主界面】珍稀仓库按钮", "【主界面】短信-按钮", "【主界面】超级加速-按钮", "【主界面】返回鱼塘-按钮", "【主界面】渔村招聘-按钮",
        "【主场景】鱼塘", "【主场景】储鱼池", "【主场景】运输队", "【主场景】广播", "【主场景】水族馆",
        "【任务面板】前往-按钮", "【任务面板】关闭-按钮", "【任务面板】领取-按钮",
        "【鱼塘】关闭-按钮", "【鱼塘】大等级升级按钮-按钮", "【鱼塘】添加员工-按钮", "【储鱼池】关闭-按钮", "【储鱼池】科技键升级-按钮",
        "【运输队】关闭-按钮", "【运输队】添加员工-按钮", "【运输队】运输容量-按钮", "【运输队】运输速度-按钮",
        "【员工手册】捕捞页签-按钮", "【员工手册】运输页签-按钮", "【员工手册】关闭-按钮", "【员工手册】升级-按钮", "【员工手册】员工列表分配-按钮",
        "【渔村招聘】免费招聘（广告）", "【渔村招聘】关闭-按钮",
        "【水族馆界面】一键拾取-按钮", "【水族馆界面】宣传-按钮", "【水族馆界面】返回主场景-按钮", "【水族馆内】解锁展台-按钮",
        "【更换珍品】上架-按钮", "【更换珍品】选择鱼-按钮", "【宝物界面】三倍捐赠", "【清淤弹窗】手动清理-按钮", "【清淤界面】点击任意位置-按钮",
        "【捕捞气泡】撒网看看-按钮", "【捕捞界面】三倍出售-按钮", "【抽坑界面】三倍出售-按钮", "【短信气泡】前往抽坑-按钮", "【短信气泡】第一条短信",
        "【糊脸普通鱼】关闭-按钮", "【超级加速】开启-按钮",
    ];

    /// <summary>Things in the scene have no size on the screen: the script must give one.</summary>
    public static readonly string[] SceneKeys = ["【主场景】", "【水族馆内】"];
}
