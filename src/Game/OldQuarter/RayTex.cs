namespace Game.OldQuarter;

/// <summary>A tool to try out brushes: its object's camera wipes a mud layer wherever the pointer is held over something flat.</summary>
public sealed class RayTex : Component
{
    const byte Half = 128;

    public MudLayer TargetRenderer { get; set; } = null!;
    public Texture SourceTexture { get; set; } = null!;
    public Texture Brush { get; set; } = null!;

    protected override void Started() => TargetRenderer.Texture = RayErase.BlendTextures(SourceTexture, SourceTexture);

    protected override void Frame()
    {
        if (!Pointer.IsHeld || Rays.Nearest(Object.Get<Camera>()!.RayThrough(Pointer.Position)) is not { Collider: FlatCollider, Coordinate: var place }) return;
        RayErase.Touch(TargetRenderer.Texture, place, (Brush.Width, Brush.Height), (int x, int y, ref Pixel point) =>
        {
            if (Brush[x, y] is { Red: >= Half, Alpha: >= Half }) point = default;
        });
    }
}
