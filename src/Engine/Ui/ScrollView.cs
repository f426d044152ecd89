using System.Numerics;

namespace Engine;

/// <summary>A window onto something larger, moved by finger and wheel. Put a <see cref="Mask"/> beside it.</summary>
public sealed class ScrollView : Widget, IPressHandler, IDragHandler, IWheelHandler
{
    /// <summary>What is moved. Its rectangle tells how far.</summary>
    public Rect Content { get; set; } = null!;

    public bool IsHorizontal { get; set; }

    /// <summary>0 shows the left or lower end, 1 the right or upper one.</summary>
    public float Position { get; set; } = 1;

    public void OnPress(PointerEvent press) { }
    public void OnRelease(PointerEvent release) { }
    public void OnBeginDrag(PointerEvent drag) { }
    public void OnDrag(PointerEvent drag) { }
    public void OnEndDrag(PointerEvent drag) { }
    public void OnWheel(float turns) { }
}
