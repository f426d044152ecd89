namespace Game.Trips.Cleaning;

/// <summary>The pool is cleaned in three steps: the net takes out what floats, the water runs off, the spray gun washes the floor.</summary>
public sealed class XPoolClean : XPoolTrip
{
    /// <summary>Water needs so long to arrive.</summary>
    const float SprayDelay = 0.5f;

    const float PumpVolume = 0.4f;

    /// <summary>From here on a point counts as washed.</summary>
    const byte Washed = 128;

    /// <summary>The net holds what is so little behind it.</summary>
    const float NetReach = 0.05f;

    readonly Dictionary<SceneObject, (float Z, Vector3 Scale)> caught = [];
    XSound? netSound;
    float sprayedFor;
    bool isScooping, isWashing, isSpraying;

    /// <summary>Set by the scene.</summary>
    public PoolCleanScene View { get; set; } = null!;

    protected override MudLayer Mud => View.PoolRenderer;
    protected override RayErase Eraser => View.Eraser;
    protected override SceneObject Shine => View.ShineEffect;

    protected override bool IsClean(Pixel point) => point.Red >= Washed;

    protected override void Started()
    {
        View.SprayGunModel.SetActive(false);
        View.ShineEffect.SetActive(false);
        View.Net.LocalPosition = View.Net.LocalPosition with { Z = View.NetStartZ };
        XPoolCleanUi.Show(this);
    }

    protected override void Frame()
    {
        if (isWashing) Wash();
    }

    protected override void LateFrame()
    {
        if (View.ScoopGroup.IsActive) Catch();
    }

    // ---- the net ----

    /// <summary>The finger pulls it down the screen. At the end it comes out of the water by itself, and the callback runs.</summary>
    public void DragNet(float up, Action onOut)
    {
        if (isScooping || up >= 0) return;
        View.NetAnimator.Play(XGameConsts.AnimPoolNetMoves);
        if (!netSound.IsAlive()) netSound = XSound.Play(XGameConsts.SoundFishUp);
        var way = up / Screen.Height / View.NetDragScreens * (View.NetStartZ - View.NetEndZ);
        var place = View.Net.LocalPosition;
        View.Net.LocalPosition = place with { Z = Math.Max(place.Z + way, View.NetEndZ) };
        if (place.Z + way <= View.NetEndZ) Scoop(onOut);
    }

    public void StopNet()
    {
        if (!isScooping) View.NetAnimator.Play(XGameConsts.AnimPoolNetRests);
    }

    void Scoop(Action onOut)
    {
        isScooping = true;
        View.NetAnimator.Play(XGameConsts.AnimPoolNetScoops);
        XSound.Play(XGameConsts.SoundFishUpNew);
        XLater.Delay(() =>
        {
            View.ScoopGroup.SetActive(false);
            onOut();
        }, View.NetAnimator.ClipLength(XGameConsts.AnimPoolNetScoops));
    }

    void Catch()
    {
        foreach (var item in View.FloatingItems)
            if (!caught.ContainsKey(item) && item.LocalPosition.Z >= View.Net.LocalPosition.Z - NetReach)
            {
                item.SetParent(View.NetHold, keepWorldPose: true);
                caught[item] = (item.Position.Z, item.LocalScale);
            }
        foreach (var item in View.DeformItems)
            if (caught.TryGetValue(item, out var rest))
            {
                var share = Math.Clamp((rest.Z - item.Position.Z) / View.DeformRise, 0, 1);
                item.LocalScale = rest.Scale * Vector3.Lerp(Vector3.One, new(View.DeformWidthX, 1, View.DeformDepthZ), share);
            }
    }

    // ---- the water ----

    public void Drain(Action onDone)
    {
        var seconds = View.WaterAnimator.ClipLength(XGameConsts.AnimPoolDrains);
        View.WaterAnimator.Play(XGameConsts.AnimPoolDrains);
        XSound.Play(XGameConsts.SoundPump, PumpVolume);
        ClipDirt(View.DrainClip, seconds);
        XLater.Delay(() =>
        {
            View.WaterAnimator.Object.SetActive(false);
            onDone();
        }, seconds);
    }

    // ---- the spray gun ----

    public void BeginWash()
    {
        isWashing = true;
        View.SprayGunModel.SetActive(true);
        SetSpraying(false);
        Aim(Screen.Center);
    }

    public void SetSpraying(bool on)
    {
        isSpraying = on;
        sprayedFor = 0;
        View.SprayJet.SetActive(on);
        View.HitMarker.SetActive(false);
    }

    /// <summary>The water goes where the finger is.</summary>
    public void Aim(Vector2 place)
    {
        if (PointAt(place) is not { } point) return;
        View.HitMarker.Position = point;
        View.SprayGun.LookAt(point);
    }

    void Wash()
    {
        if (isSpraying && (sprayedFor += Time.Delta) >= SprayDelay)
        {
            View.HitMarker.SetActive(true);
            var nozzle = View.Nozzle.Position;
            Eraser.StrokeAtRay(new Ray(nozzle, Vector3.Normalize(View.HitMarker.Position - nozzle)), clearAlpha: false);
        }
        Report(CleanShare / View.TargetShare);
    }

    public override void PlayFinish(float seconds)
    {
        isWashing = false;
        View.ScoopGroup.SetActive(false);
        View.WaterAnimator.Object.SetActive(false);
        View.SprayGunModel.SetActive(false);
        base.PlayFinish(seconds);
    }
}
