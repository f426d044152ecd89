namespace Content.World.Kit;

/// <summary>The part of a person that a corner belongs to. Its colour then comes from the person's own clothes.</summary>
public enum Outfit : byte { None, Hair, Hat, Skin, Top, Trousers }
