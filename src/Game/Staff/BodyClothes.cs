namespace Game.Staff;

/// <summary>The colours of a person's clothes, applied to all meshes below the person's object.</summary>
public sealed class BodyClothes : Component
{
    /// <summary>Colours of hair, hat, skin, top and trousers. Call <see cref="PutOn"/> after a change.</summary>
    public Colour[] Colours { get; set; } = new Colour[Outfits.Pieces];

    protected override void Created() => PutOn();

    /// <summary>Applies <see cref="Colours"/> to the meshes, including hidden ones.</summary>
    public void PutOn()
    {
        var outfit = Outfits.Row([.. Colours]);
        foreach (var view in Object.AllInChildren<MeshView>(includeInactive: true)) view.Outfit = outfit;
    }
}
