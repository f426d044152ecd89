namespace Game.Aquarium;

/// <summary>Visitors of one room who come and go together.</summary>
sealed class VisitorGroup(IReadOnlyList<Xvisitor> visitors, Func<bool> wantsToCome)
{
    bool isTouring;

    public void Refresh()
    {
        if (wantsToCome() == isTouring) return;
        isTouring = !isTouring;
        foreach (var visitor in visitors)
            if (isTouring) visitor.Ai.GoToNextStand(run: true);
            else visitor.Ai.WalkToExit();
    }
}
