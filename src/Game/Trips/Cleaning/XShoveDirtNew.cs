namespace Game.Trips.Cleaning;

/// <summary>
/// The big shovel. Pushed up the screen it sinks to the floor and takes the mud along; pulled back it rises.
/// </summary>
public sealed class XShoveDirtNew : XPoolTrip
{
    const float IntroWait = 1.2f, IntroSeconds = 0.8f;
    const float ShovelSeconds = 0.05f;

    /// <summary>Mud flies for so many seconds after it was last moved.</summary>
    const float LongestMud = 0.2f;

    /// <summary>The shovel lies still when it has moved less in a frame.</summary>
    const float Still = 0.0001f;

    Tween? shovelWay;
    XSound? digging;
    Vector3 lastPosition;
    float cleanAtFirst, turnedAt, mudSeconds;
    bool isPressed, isPushing, isFinished;

    /// <summary>Set by the scene.</summary>
    public ShovelCleanScene View { get; set; } = null!;

    protected override MudLayer Mud => View.DirtRenderer;
    protected override RayErase Eraser => View.Eraser;
    protected override SceneObject Shine => View.ShineEffect;

    protected override bool IsClean(Pixel point) => point.Alpha < RayErase.Dirty;

    protected override void Started()
    {
        View.ShovelModel.SetActive(false);
        View.MudEffect.SetActive(false);
        View.ShineEffect.SetActive(false);
        View.ShovelAnchor.Position = View.RestPoint.Position;
        SetBlade(View.BladeMaxY);
        cleanAtFirst = CleanShare;
        XShoveDireNewUi.Show(this);
    }

    /// <summary>The camera comes nearer, and the player gets the shovel.</summary>
    public void StartIntro(Action onReady) => XLater.Delay(() =>
    {
        var eye = Camera.Main!.Object;
        eye.TurnLocalTo(View.CameraPose.Rotation, IntroSeconds);
        eye.MoveTo(View.CameraPose.Position, IntroSeconds).Then(() =>
        {
            View.ShovelModel.SetActive(true);
            onReady();
        });
    }, IntroWait);

    // ---- the finger ----

    public void PointerDown(Vector2 place)
    {
        if (isFinished || PointAt(place) is not { } point) return;
        (isPressed, turnedAt) = (true, place.Y);
        SendShovel(point);
    }

    public void DragTo(Vector2 place, float up)
    {
        if (!isPressed || PointAt(place) is not { } point) return;
        shovelWay?.Kill();
        var from = View.ShovelAnchor.Position;
        View.ShovelAnchor.Position = point;
        if (up != 0) MoveBlade(place.Y, up > 0);
        if (isPushing && View.Blade.Position.Y <= View.BladeMinY) Dig(from, point);
    }

    public void PointerUp()
    {
        if (!isPressed) return;
        isPressed = isPushing = false;
        StopSound();
        SendShovel(View.RestPoint.Position);
        SetBlade(View.BladeMaxY);
    }

    void SendShovel(Vector3 point)
    {
        shovelWay?.Kill();
        shovelWay = View.ShovelAnchor.MoveTo(point, ShovelSeconds);
    }

    // ---- the blade ----

    /// <summary>The farther the finger has gone since it turned, the faster the blade.</summary>
    void MoveBlade(float place, bool isUp)
    {
        if (isUp != isPushing) turnedAt = place;
        isPushing = isUp;
        var step = MathF.Abs(place - turnedAt) * View.BladeSpeed;
        SetBlade(Math.Clamp(View.Blade.Position.Y + (isUp ? -step : step), View.BladeMinY, View.BladeMaxY));
    }

    void SetBlade(float height) => View.Blade.Position = View.Blade.Position with { Y = height };

    /// <summary>Takes away the mud on the whole way, however fast the finger was.</summary>
    void Dig(Vector3 from, Vector3 to)
    {
        const float reach = 0.2f;
        var strokes = (int)MathF.Ceiling(Vector3.Distance(from, to) / reach);
        var moved = false;
        for (var i = 1; i <= strokes; i++)
            moved |= Eraser.StrokeAtRay(new Ray(Vector3.Lerp(from, to, i / (float)strokes) + Vector3.UnitY, -Vector3.UnitY), clearAlpha: true) > 0;
        if (!moved) return;
        mudSeconds = LongestMud;
        if (!digging.IsAlive()) digging = XSound.Play(XGameConsts.SoundShove);
    }

    // ---- every frame ----

    protected override void Frame()
    {
        if (isFinished) return;
        mudSeconds -= Time.Delta;
        View.MudEffect.SetActive(mudSeconds > 0);
        var position = View.ShovelAnchor.Position;
        if (Vector3.Distance(position, lastPosition) < Still) StopSound();
        lastPosition = position;

        Report((CleanShare - cleanAtFirst) / (1 - cleanAtFirst) / View.TargetShare);
    }

    public override void PlayFinish(float seconds)
    {
        isFinished = true;
        isPressed = false;
        StopSound();
        View.ShovelModel.SetActive(false);
        View.MudEffect.SetActive(false);
        base.PlayFinish(seconds);
    }

    protected override void Destroyed() => StopSound();

    void StopSound()
    {
        if (digging.IsAlive()) digging.Destroy();
        digging = null;
    }
}
