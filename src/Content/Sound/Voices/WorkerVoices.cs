using Content.Sound.Kit;

namespace Content.Sound.Voices;

/// <summary>The voices of the employees.</summary>
public static class WorkerVoices
{
    /// <summary>All people who can be hired, with a description for <see cref="VoiceProfile.From"/> that fits their hiring card.</summary>
    public static readonly IReadOnlyDictionary<string, string> All = new Dictionary<string, string>
    {
        ["阿海"] = "man quick", ["老帅"] = "grandfather", ["老将"] = "grandfather slow", ["周一"] = "woman slow",
        ["马路"] = "man", ["丁点"] = "girl", ["胡来"] = "man soft", ["安静"] = "auntie loud high",
        ["石头"] = "man deep slow silent", ["巫小胆"] = "boy quick trembling",
        ["徐徐来"] = "man slow soft", ["季风"] = "boy quick",
        ["金婶"] = "auntie", ["银婶"] = "auntie high", ["颜料"] = "man soft", ["裴本"] = "man deep",
        ["大双"] = "man high", ["小双"] = "man high", ["晴姨"] = "auntie soft", ["灯爷"] = "grandfather deep",
        ["铃姐"] = "woman singing", ["郑想"] = "man slow", ["齐会计"] = "grandfather quick", ["梅调"] = "man loud singing",
        ["贾老师"] = "grandfather high", ["沙里来"] = "man deep soft", ["江湖"] = "man deep loud", ["田螺哥"] = "man soft high",
        ["白大夫"] = "man", ["祝平安"] = "man soft", ["余粮"] = "man deep", ["年有余"] = "woman singing high",
        ["鲁小班"] = "boy", ["针婆婆"] = "grandmother", ["信叔"] = "grandfather soft", ["孟真"] = "man slow soft",
        ["海燕"] = "woman quick", ["宋到家"] = "man quick", ["沈潜"] = "man soft deep", ["力婶"] = "auntie deep loud",
        ["何苗"] = "woman", ["卫来"] = "grandfather slow soft", ["梁心"] = "auntie quick", ["贺船长"] = "captain",
    };

    /// <param name="name">a person who is missing from <see cref="All"/> speaks like a man</param>
    public static SynthSound GreetingOf(string name) => new Greeting(name, All.GetValueOrDefault(name, "man"));
}
