namespace Game.Events2023;

/// <summary>
/// The frame that runs around the ring of prizes. The prize is known before it starts: it runs once around, goes on more slowly,
/// and hesitates before each of the last steps.
/// </summary>
public sealed class XZhiShuChouJiang : Component
{
    const int LastSteps = 5;

    /// <summary>Seconds that a step takes in the first round, and after it. The last steps take twice, three times … as long.</summary>
    const float FirstPace = 0.04f, Pace = 0.107f;

    int place;

    /// <summary>Clockwise.</summary>
    public SceneObject[] Ring { get; set; } = [];

    public void StandAt(int prize)
    {
        place = prize;
        Object.LocalPosition = Ring[prize].LocalPosition;
    }

    public Routine TurnTo(int prize) => StartRoutine(Turn(prize));

    IEnumerator<Wait?> Turn(int target)
    {
        var round = Ring.Length - 1;
        var untilLast = round + (target - place - LastSteps + 1 + 2 * Ring.Length) % Ring.Length;
        for (var step = 1; step <= untilLast + LastSteps; step++)
        {
            yield return Wait.RealSeconds(step <= round ? FirstPace : Pace * Math.Max(1, step - untilLast + 1));
            StandAt((place + 1) % Ring.Length);
        }
    }
}
