namespace Game.Trips.Phone;

/// <summary>Fills one message of the list.</summary>
public sealed class XMessageItemUi : Component
{
    /// <param name="guideKey">the tutorial may wait for a tap on it</param>
    public void SetUp(ChouKengRow from, Action read, string guideKey = "")
    {
        var view = Object.Get<MessageItemUi>()!;
        view.Portrait.Sprite = Resources.Load<Sprite>(XGameConsts.NeighbourPictures + from.ContactName);
        view.SenderText.Value = from.ContactName;
        view.PreviewText.Value = from.Preview;
        if (guideKey != "") XGuide.Instance.Bind(guideKey, view.Button, read);
        else view.Button.Clicked += read;
    }
}
