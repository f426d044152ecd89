namespace Game.Aquarium;

/// <summary>Visitors of one room in the aquarium who come and leave together.</summary>
/// <param name="shouldVisit">whether the visitors should be in the room at the moment</param>
sealed class VisitorGroup(IReadOnlyList<Xvisitor> visitors, Func<bool> shouldVisit)
{
    bool isVisiting;

    /// <summary>Sends the visitors to the display stands when their visit should begin, and to the exit when it should end.</summary>
    public void Refresh()
    {
        if (shouldVisit() == isVisiting) return;
        isVisiting = !isVisiting;
        foreach (var visitor in visitors)
        {
            if (isVisiting) visitor.Ai.GoToNextStand(run: true);
            else visitor.Ai.WalkToExit();
        }
    }
}
