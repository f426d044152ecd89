namespace Engine;

/// <summary>A line that the player writes, with the system's input method. Only one has the focus.</summary>
public sealed class TextInput : Widget, IClickHandler
{
    static TextInput? focused;
    string value = "";

    /// <summary>Runs when the text changes, by typing or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>Shows what was written.</summary>
    public Text Text { get; set; } = null!;

    /// <summary>Shown while nothing is written.</summary>
    public SceneObject? Hint { get; set; }

    public int MaxLength { get; set; } = int.MaxValue;

    public string Value
    {
        get => value;
        set
        {
            if (value.Length > MaxLength) value = value[..MaxLength];
            if (this.value == value) return;
            this.value = value;
            Changed?.Invoke(value);
        }
    }

    public bool HasFocus => focused == this;

    public void Focus() => focused = this;

    public void LoseFocus()
    {
        if (HasFocus) focused = null;
    }

    public void OnClick(PointerEvent click) => Focus();

    protected override void Hidden() => LoseFocus();
}
