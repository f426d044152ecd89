namespace Game.Staff;

/// <summary>The clothes of a person: one colour a piece, worn by everything below its object.</summary>
public sealed class BodyClothes : Component
{
    /// <summary>Hair, hat, skin, top, trousers.</summary>
    public Colour[] Colours { get; set; } = new Colour[Outfits.Pieces];

    protected override void Created() => PutOn();

    /// <summary>Shows a change, also on somebody who is not on stage.</summary>
    public void PutOn()
    {
        var row = Outfits.Row([.. Colours]);
        foreach (var view in Object.AllInChildren<MeshView>(hiddenToo: true)) view.Outfit = row;
    }
}
