namespace Engine;

/// <summary>A switch that is on or off. In a group only one toggle is on, and a tap cannot switch it off.</summary>
public sealed class Toggle : Widget, IClickHandler
{
    bool isOn;

    /// <summary>Runs when the value changes, by a tap or by code.</summary>
    public event Action<bool>? Changed;

    public bool Interactable { get; set; } = true;

    /// <summary>Visible while the toggle is on.</summary>
    public SceneObject? OnLook { get; set; }

    /// <summary>Visible while the toggle is off.</summary>
    public SceneObject? OffLook { get; set; }

    /// <summary>A common ancestor of all toggles of the group. Null: the toggle belongs to no group.</summary>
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
        if (!Interactable) return;
        var isInGroup = Group != null;
        IsOn = isInGroup || !isOn;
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
        foreach (var other in Group.AllInChildren<Toggle>(includeInactive: true))
            if (other != this && other.Group == Group) other.IsOn = false;
    }
}
