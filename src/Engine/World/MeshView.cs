namespace Engine;

/// <summary>Shows a mesh where its object is.</summary>
public sealed class MeshView : Component
{
    Mesh? mesh;

    public Mesh? Mesh
    {
        get => mesh;
        set
        {
            if (IsRunning) mesh?.Views.Remove(this);
            mesh = value;
            if (IsRunning) mesh?.Views.Add(this);
        }
    }

    /// <summary>Part of the scenery: drawn once, with real shadows, and then only copied. It must not move.</summary>
    public bool Stands { get; set; }

    /// <summary>Row of the outfit table for people; width of the swing for fish.</summary>
    public float Outfit { get; set; }

    /// <summary>1 in the sun, 0 in the shade.</summary>
    public float Light { get; set; } = 1;

    /// <summary>White flash, 0..1.</summary>
    public float Flash { get; set; }

    /// <summary>Where a fish is in its swing; 0 = stiff.</summary>
    public float SwimPhase { get; set; }

    protected override void Shown() => mesh?.Views.Add(this);
    protected override void Hidden() => mesh?.Views.Remove(this);
}
