using System.Text.Json;
using System.Text.RegularExpressions;
using Game.Core;

namespace TableBuilder.Checks;

/// <summary>The tutorial runs from its first step to its end, and a player who follows it is never stuck.</summary>
public sealed partial class GuideChecks
{
    /// <summary>The loudspeaker's own speed-up lasts no longer.</summary>
    const float LongestHold = 17;

    /// <summary>The buildings that only a click of the script can open while it runs.</summary>
    static readonly Dictionary<string, string> buildingKeys = new()
    {
        ["【主场景】储鱼池"] = RabbitEventConsts.StoragePoolId, ["【主场景】运输队"] = RabbitEventConsts.TransportTeamId,
        ["【主场景】广播"] = RabbitEventConsts.BroadcastId, ["【主场景】水族馆"] = RabbitEventConsts.AquariumId,
    };

    readonly DataSet set;
    readonly Faults faults;
    readonly string path;
    readonly string[] lines;
    readonly Dictionary<int, GuideStep> steps = [];

    GuideStep step = new();

    // What the script has done so far.
    readonly HashSet<string> flags = [];
    readonly HashSet<string> opened = [];
    long weight;
    bool handsOff, isPaused, hasRareFish;
    float held = -1;

    GuideChecks(DataSet set, string path, Faults faults) => (this.set, this.path, this.faults, lines) = (set, path, faults, File.ReadAllLines(path));

    public static void Run(DataSet set, string path, Faults faults) => new GuideChecks(set, path, faults).Run();

    void Run()
    {
        if (!Read()) return;
        var next = 1;
        while (steps.Remove(next, out var current))
        {
            step = current;
            Require(step.Datas.Count > 0, "a step without an action is never left.");
            Require(step.Datas is not [{ Where: "" }, ..], "starts without waiting: after a restart it would run on any screen. Give its first action a \"where\".");
            Require(!step.Ends.OfType<GuideCommandAction>().Any(action => action.Cmd == GuideWords.SwitchOn), "switches something on in \"ends\", which a restart skips.");
            foreach (var action in step.Datas.Concat(step.Ends)) Check(action);
            next = step.NextId;
        }
        Require(next == 0, $"leads to step {next}, which does not exist or was there before. The last step leads to 0.");
        Require(!handsOff, "ends while the player's hands are off: a \"movie\" with time 0 is missing.");
        Require(!isPaused, $"ends while the game is paused: {GuideWords.Resume} is missing.");
        foreach (var left in steps.Values) Fault(left, "no step leads here.");
        foreach (var feature in XGameConsts.GuideUnlockedFeatures.Except(flags)) Fault(step, $"the tutorial ends and has never switched on {feature}.");
        foreach (var (key, id) in buildingKeys)
            Require(opened.Contains(id) || set.Tables.GetBuildingRow(id) is not { InitialStateFlag: 1 }, $"the tutorial ends and has never let the player press {key}: it stays locked.");
    }

    bool Read()
    {
        try
        {
            using var script = JsonDocument.Parse(File.ReadAllBytes(path));
            foreach (var json in script.RootElement.EnumerateArray())
            {
                step = GuideStep.Read(json);
                if (!steps.TryAdd(step.Id, step)) Fault(step, "this number stands twice.");
            }
            return true;
        }
        catch (JsonException error)
        {
            faults.Add(path, (int)(error.LineNumber ?? 0) + 1, error.Message);
        }
        catch (Exception error) when (error is FormatException or KeyNotFoundException or InvalidOperationException)
        {
            Fault(step, $"the step after this one cannot be read: {error.Message}");
        }
        return false;
    }

    void Check(GuideAction? action)
    {
        if (action == null)
        {
            Require(false, "has an action of an unknown type.");
            return;
        }
        Require(GuideWords.Conditions.Contains(action.Where) || Weight().IsMatch(action.Where), $"waits for \"{action.Where}\", which nobody knows.");
        if (Weight().Match(action.Where) is { Success: true } match) weight = Math.Max(weight, long.Parse(match.Groups[1].Value));
        hasRareFish |= action.Where == XGameConsts.FeatureRareStore;
        Require(!handsOff || action is not (GuideTextAction or GuideClickAction), "asks for a tap while the player's hands are off.");
        Require(!GuideWords.Results.Contains(action.Where) || action is not GuideClickAction || !flags.Contains(XGameConsts.FeatureBlockBack),
            $"{XGameConsts.FeatureBlockBack} must be off before a result is shown, or its buttons are dead.");
        switch (action)
        {
            case GuideTextAction text: Check(text); break;
            case GuideClickAction click: Check(click); break;
            case GuideMovieAction movie: Check(movie); break;
            case GuideCommandAction command: Check(command); break;
        }
    }

    void Check(GuideTextAction text)
    {
        Require(text.Texts.Count > 0 && !text.Texts.Contains(""), "somebody speaks without a word.");
        foreach (var line in text.Texts) Require(!Highlight().Replace(line, "").Contains('<'), $"\"{line}\" has a mark other than <color=#dc1818>…</color>.");
    }

    void Check(GuideClickAction click)
    {
        Require(GuideWords.ClickKeys.Contains(click.Key), $"asks for a press on \"{click.Key}\", which no screen has.");
        Require(click.Dir is GuideStep.TipAtTop or GuideStep.TipAtCenter or GuideStep.TipAtBottom, $"the tip cannot stand at \"{click.Dir}\".");
        Require(click is { ClickW: > 0, ClickH: > 0 } || !GuideWords.SceneKeys.Any(click.Key.StartsWith), $"{click.Key} stands in the scene: give click_w and click_h.");
        if (!buildingKeys.TryGetValue(click.Key, out var id) || !opened.Add(id)) return;
        var isReady = id == RabbitEventConsts.AquariumId ? hasRareFish : weight >= (set.Tables.GetBuildingRow(id)?.UnlockExp ?? 0);
        Require(isReady, $"{click.Key} is pressed before it can open. Wait for its catch, or for {XGameConsts.FeatureRareStore}, first.");
    }

    void Check(GuideMovieAction movie)
    {
        handsOff = movie.NoTime != 0;
        if (held >= 0) held += movie.Time;
        Require(held < LongestHold, $"holds the loudspeaker for {held} seconds; it works for {LongestHold}.");
    }

    void Check(GuideCommandAction command)
    {
        if (GuideWords.CameraCommands.Contains(command.Cmd)) Require(GuideWords.CameraTargets.Contains(command.Param), $"the camera cannot look at \"{command.Param}\".");
        else Require(GuideWords.OtherCommands.Contains(command.Cmd), $"there is no command \"{command.Cmd}\".");
        switch (command.Cmd)
        {
            case GuideWords.SwitchOn: flags.Add(command.Param); break;
            case GuideWords.SwitchOff: flags.Remove(command.Param); break;
            case GuideWords.Pause: isPaused = true; break;
            case GuideWords.Resume: isPaused = false; break;
            case GuideWords.Hold: held = 0; break;
            case GuideWords.Release: held = -1; break;
        }
    }

    void Require(bool isRight, string message)
    {
        if (!isRight) Fault(step, message);
    }

    void Fault(GuideStep where, string message) =>
        faults.Add(path, Array.FindIndex(lines, line => Regex.IsMatch(line, $"\"id\"\\s*:\\s*{where.Id}\\b")) + 1, $"step {where.Id} {where.Name}: {message}");

    [GeneratedRegex(@"^(\d+)斤$")]
    private static partial Regex Weight();

    [GeneratedRegex("<color=#dc1818>[^<]*</color>")]
    private static partial Regex Highlight();
}
