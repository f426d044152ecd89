namespace Game.OldQuarter;

/// <summary>
/// A developer tool for testing brushes. While the pointer is held, a brush removes the mud under the pointer. Add this component to the
/// object of a camera.
/// </summary>
public sealed class RayTex : Component
{
    /// <summary>A pixel of the brush removes mud if its red and its alpha have at least this value.</summary>
    const byte MinBrushValue = 128;

    public MudLayer TargetRenderer { get; set; } = null!;
    public Texture SourceTexture { get; set; } = null!;
    public Texture Brush { get; set; } = null!;

    protected override void Started() => TargetRenderer.Texture = RayErase.BlendTextures(SourceTexture, SourceTexture); // a copy

    protected override void Frame()
    {
        if (!Pointer.IsHeld) return;
        if (Rays.Nearest(Object.Get<Camera>()!.RayThrough(Pointer.Position)) is not { } hit) return;
        if (hit.Collider is not FlatCollider) return; // only flat colliders have texture coordinates
        RayErase.ChangePixels(TargetRenderer.Texture, hit.TextureCoordinate, (Brush.Width, Brush.Height), RemoveMud);
    }

    void RemoveMud(int brushX, int brushY, ref Pixel pixel)
    {
        if (Brush[brushX, brushY] is { Red: >= MinBrushValue, Alpha: >= MinBrushValue }) pixel = default;
    }
}
