namespace Game.Trips.Phone;

/// <summary>A message in the list on the player's phone, in which a neighbour asks the player to drain a pond.</summary>
public sealed class XMessageItemUi : Component
{
    /// <summary>Fills the message from the table row of the neighbour's pond.</summary>
    /// <param name="onRead">runs when the player taps the message</param>
    /// <param name="guideKey">name by which the tutorial can point at the message, or empty</param>
    public void SetUp(ChouKengRow pit, Action onRead, string guideKey = "")
    {
        var view = Object.Get<MessageItemUi>()!;
        view.Portrait.Sprite = Resources.Load<Sprite>(XGameConsts.NeighbourPictures + pit.ContactName);
        view.SenderText.Value = pit.ContactName;
        view.PreviewText.Value = pit.Preview;
        if (guideKey != "") XGuide.Instance.Bind(guideKey, view.Button, onRead);
        else view.Button.Clicked += onRead;
    }
}
