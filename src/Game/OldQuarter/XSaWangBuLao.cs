namespace Game.OldQuarter;

/// <summary>Four neighbours with a net each. Whoever visits them may cast all four, for nothing but the fun of it.</summary>
public sealed class XSaWangBuLao : Component
{
    /// <summary>Real seconds.</summary>
    const float HudDelay = 0.6f;

    /// <summary>Set by the scene.</summary>
    public SaWangBuLaoScene View { get; set; } = null!;

    public IReadOnlyList<NetSpot> Spots { get; private set; } = [];

    protected override void Started()
    {
        XMainGameNew.Instance.PlayMusic(XGameConsts.MusicBuLao);
        View.RippleTemplate.SetActive(false);
        View.SplashTemplate.SetActive(false);
        Spots = [.. View.Nets.Select((_, i) => AddSpot(i))];
        XLater.Delay(() => XSaWangBuLaoUi.Show(this), HudDelay, isRealtime: true);
    }

    NetSpot AddSpot(int index)
    {
        var spot = Object.Add<NetSpot>();
        (spot.Scene, spot.Index) = (View, index);
        return spot;
    }

    public Tween GoTo(int spot) => Camera.Main!.Object.MoveTo(View.CameraPoints[spot].Position, View.CameraMoveTime);

    public Routine CastNet(int spot)
    {
        Move(spot, XGameConsts.AnimCast);
        return Spots[spot].Cast([.. XGameConsts.NetCastFishLists[spot].Split(',').Select(int.Parse)]);
    }

    /// <summary>The neighbour casts, pulls or is glad.</summary>
    public void Move(int spot, string action) => View.Nets[spot].Fisher.Play(action, 0);

    public static void BackToMain()
    {
        XSound.Play(XGameConsts.SoundGameUi);
        XMainGame.BackToMain();
    }
}
