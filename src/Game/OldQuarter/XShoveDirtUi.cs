namespace Game.OldQuarter;

/// <summary>Hands taps on to the shovel that digs.</summary>
public sealed class XShoveDirtUi : XShovelUi
{
    XShoveDirt trip = null!;

    protected override int Lesson => 4;
    protected override XShovelTrip Trip => trip;

    public static void Show(XShoveDirt trip) => GameUtils.OpenPanel<XShoveDirtUi>(XGameConsts.UiShoveDirt).trip = trip;

    protected override void Begin()
    {
        base.Begin();
        Common.TouchArea.ClickHandler = click => trip.Dig(click.Position);
    }
}
