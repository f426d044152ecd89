namespace Game.Events2023;

/// <summary>The tasks of the day at the foot of an event's panel. Each brings its reward for work, or for a video in place of the work.</summary>
sealed class EventTaskRows
{
    readonly ValentinTaskItemUi[] rows;
    readonly string eventId, reward, placement, category;
    readonly Action? onPaid;

    /// <param name="reward">the words for what the event itself gives</param>
    /// <param name="onPaid">runs for each task whose reward was taken</param>
    public EventTaskRows(ValentinTaskItemUi[] rows, string eventId, string reward, string placement, string category, Action? onPaid = null)
    {
        (this.rows, this.eventId, this.reward, this.placement, this.category, this.onPaid) = (rows, eventId, reward, placement, category, onPaid);
        for (var i = 0; i < rows.Length; i++)
        {
            var place = i;
            rows[i].ClaimButton.Clicked += () => Take(place, Tasks.ClaimTaskReward);
            rows[i].AdButton.Clicked += () => AnalyticsEvents.ShowRewardedVideo(() => Take(place, Tasks.CompleteAndClaimTask), placement, category);
        }
    }

    static EventTaskManager Tasks => EventTaskManager.Instance;

    /// <summary>The row says which task it is only now: others have come if midnight has passed.</summary>
    void Take(int place, Func<string, int, bool> take)
    {
        if (Tasks.GetTaskTargets(eventId) is { } tasks && take(eventId, tasks.ElementAt(place).Key)) onPaid?.Invoke();
    }

    public void Refresh()
    {
        if (Tasks.GetTaskTargets(eventId) is not { } targets) return;
        var (states, progress) = (Tasks.GetTaskStates(eventId)!, Tasks.GetTaskProgress(eventId)!);
        var place = 0;
        foreach (var (id, target) in targets) Show(rows[place++], XStaticMgr.Instance.GetTaskDanRow(id)!, states[id], progress[id], target);
    }

    void Show(ValentinTaskItemUi row, TaskDanRow task, TaskState state, long progress, long target)
    {
        var isMeasured = task.ShowProgress == 1;
        row.ProgressBar.Fill = isMeasured ? (float)progress / target : 0;
        if (isMeasured) GameUtils.SetTextIfChanged(row.Desc, $"{task.Name} {progress}/{target}");
        else GameUtils.SetTextIfChanged(row.Desc, task.Name);

        var money = TaskReward.Parse(task.Reward) is { Kind: XGameConsts.RewardMoney } paid ? paid.Amount : 0;
        row.RewardIcon.Sprite = row.RewardSprites[money > 0 ? 0 : 1];
        GameUtils.SetTextIfChanged(row.RewardText, money > 0 ? GameUtils.FormatBigNumber(money) : reward);

        row.ClaimButton.Object.SetActive(state == TaskState.Done);
        row.ClaimedMark.SetActive(state == TaskState.Claimed);
        AnalyticsEvents.ShowVideoButton(row.AdButton, state == TaskState.InProgress, placement, category);
    }
}
