namespace Game.Trips.Cleaning;

/// <summary>Hands the finger on to the big shovel.</summary>
public sealed class XShoveDireNewUi : XCleaningUi
{
    const int Lesson = 2;

    ShoveCleanUi view = null!;
    XShoveDirtNew trip = null!;

    protected override CleaningUi Common => view;
    protected override XPoolTrip Trip => trip;

    public static bool IsShovelSettlementShown => IsSettled<XShoveDireNewUi>();

    public static void Show(XShoveDirtNew trip) => GameUtils.OpenPanel<XShoveDireNewUi>(XGameConsts.UiShoveClean).trip = trip;

    protected override void Started()
    {
        view = Object.Get<ShoveCleanUi>()!;
        base.Started();
        view.PlayGroup.SetActive(false);
        view.BackButton.Object.SetActive(false);
        trip.StartIntro(Begin);
    }

    void Begin()
    {
        view.PlayGroup.SetActive(true);
        view.BackButton.Object.SetActive(true);
        view.TouchArea.DownHandler = press => trip.PointerDown(press.Position);
        view.TouchArea.UpHandler = _ => trip.PointerUp();
        view.DragArea.DragHandler = drag => trip.DragTo(drag.Position, drag.Delta.Y);
        XJiaoXueUi.Show(Lesson);
    }

    protected override void EndWork() => view.PlayGroup.SetActive(false);
}
