using System.Numerics;

namespace Engine;

/// <summary>Shows a value from 0 to 1 as a bar, a handle or both. It runs along the longer side of its rectangle.</summary>
public sealed class Slider : Widget, IPressHandler, IDragHandler
{
    float value;

    /// <summary>Runs when the value changes, by the pointer or by code.</summary>
    public event Action<float>? Changed;

    /// <summary>Whether the player can change the value. Turn it off for bars that only display a value.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>The bar. It begins at the left or lower end and grows with the value.</summary>
    public Rect? Fill { get; set; }

    /// <summary>The knob at the end of the bar.</summary>
    public SceneObject? Handle { get; set; }

    public float Value
    {
        get => value;
        set
        {
            var clamped = Math.Clamp(value, 0, 1);
            if (this.value == clamped) return;
            this.value = clamped;
            ShowValue();
            Changed?.Invoke(clamped);
        }
    }

    bool IsVertical => Rect.Height > Rect.Width;

    public void OnPress(PointerEvent press) => SetValueAt(press);
    public void OnRelease(PointerEvent release) { }
    public void OnBeginDrag(PointerEvent drag) => SetValueAt(drag);
    public void OnDrag(PointerEvent drag) => SetValueAt(drag);
    public void OnEndDrag(PointerEvent drag) { }

    protected override void Started() => ShowValue();

    void SetValueAt(PointerEvent pointer)
    {
        if (!Interactable) return;
        var share = (Canvas.ToLocal(Object, pointer.Position) - Rect.Min) / Rect.Size;
        Value = IsVertical ? share.Y : share.X;
    }

    /// <summary>Places the bar and the handle.</summary>
    void ShowValue()
    {
        // the line along the middle of the bar, from the lower or left edge to the value
        var length = (IsVertical ? Rect.Height : Rect.Width) * value;
        var start = IsVertical ? new Vector2(Rect.Center.X, Rect.Min.Y) : new Vector2(Rect.Min.X, Rect.Center.Y);
        var end = IsVertical ? start with { Y = start.Y + length } : start with { X = start.X + length };
        if (Handle != null) Handle.LocalPosition = new Vector3(end, 0);
        if (Fill == null) return;
        Fill.Size = IsVertical ? new Vector2(Fill.Width, length) : new Vector2(length, Fill.Height);
        Fill.Object.LocalPosition = new Vector3((start + end) / 2 - Fill.Center, 0);
    }
}
