namespace Content.World.Kit;

/// <summary>The part of a person to which a vertex belongs. Each person has their own colour for it, see <see cref="Outfits"/>.</summary>
public enum Outfit : byte { None, Hair, Hat, Skin, Top, Trousers }
