namespace Engine;

/// <summary>A switch that is on or off. In a group only one is on, and a tap does not switch it off.</summary>
public sealed class Toggle : Widget, IClickHandler
{
    bool isOn;

    /// <summary>Runs when the value changes, by a tap or by code.</summary>
    public event Action<bool>? Changed;

    public bool Interactable { get; set; } = true;

    /// <summary>Shown while it is on.</summary>
    public SceneObject? OnLook { get; set; }

    /// <summary>Shown while it is off.</summary>
    public SceneObject? OffLook { get; set; }

    /// <summary>The object that holds all toggles of the group; none when it stands alone.</summary>
    public SceneObject? Group { get; set; }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            ShowLook();
            if (isOn) SwitchOthersOff();
            Changed?.Invoke(isOn);
        }
    }

    public void OnClick(PointerEvent click)
    {
        if (Interactable) IsOn = !isOn || Group != null;
    }

    protected override void Started() => ShowLook();

    void ShowLook()
    {
        OnLook?.SetActive(isOn);
        OffLook?.SetActive(!isOn);
    }

    void SwitchOthersOff()
    {
        if (Group == null) return;
        foreach (var other in Group.AllInChildren<Toggle>(hiddenToo: true))
            if (other != this && other.Group == Group) other.IsOn = false;
    }
}
