using System.Numerics;

namespace Engine;

/// <summary>A value from 0 to 1 as a bar, a handle or both, along the longer side of its rectangle.</summary>
public sealed class Slider : Widget, IPressHandler, IDragHandler
{
    float value;

    /// <summary>Runs when the value changes, by the pointer or by code.</summary>
    public event Action<float>? Changed;

    /// <summary>Whether the pointer may move it. Bars that only show something say no.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Starts at the left or at the foot, and grows with the value.</summary>
    public Rect? Fill { get; set; }

    /// <summary>Sits at the end of the fill.</summary>
    public SceneObject? Handle { get; set; }

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (this.value == value) return;
            this.value = value;
            ShowValue();
            Changed?.Invoke(value);
        }
    }

    bool IsVertical => Rect.Height > Rect.Width;

    public void OnPress(PointerEvent press) => Follow(press);
    public void OnRelease(PointerEvent release) { }
    public void OnBeginDrag(PointerEvent drag) => Follow(drag);
    public void OnDrag(PointerEvent drag) => Follow(drag);
    public void OnEndDrag(PointerEvent drag) { }

    protected override void Started() => ShowValue();

    void Follow(PointerEvent pointer)
    {
        if (!Interactable) return;
        var share = (Canvas.ToLocal(Object, pointer.Position) - Rect.Min) / Rect.Size;
        Value = IsVertical ? share.Y : share.X;
    }

    void ShowValue()
    {
        var end = IsVertical ? new Vector2(Rect.Center.X, Rect.Min.Y + Rect.Height * value) : new Vector2(Rect.Min.X + Rect.Width * value, Rect.Center.Y);
        if (Handle != null) Handle.LocalPosition = new Vector3(end, 0);
        if (Fill == null) return;
        Fill.Size = IsVertical ? new Vector2(Fill.Width, Rect.Height * value) : new Vector2(Rect.Width * value, Fill.Height);
        var start = IsVertical ? new Vector2(end.X, Rect.Min.Y) : new Vector2(Rect.Min.X, end.Y);
        Fill.Object.LocalPosition = new Vector3((start + end) / 2 - Fill.Center, 0);
    }
}
