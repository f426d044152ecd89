namespace Content.World.Seas;

/// <summary>
/// Moves the parts of an object, such as a fish and its rings, to the nearest free area of the sea, and occupies that area until the object
/// is destroyed. The object itself stays where the game has put it. In front of the village, the parts are not moved either.
/// </summary>
sealed class OwnWater : Component
{
    [NotCopied] FreeWater? sea;
    [NotCopied] FreeWater.Area area;

    /// <summary>Size of the area, along x and z.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Middle of the area, relative to the object.</summary>
    public Vector3 Middle { get; set; }

    protected override void Started()
    {
        var wanted = Object.ToWorld(Middle);
        sea = FreeWater.Around(wanted);
        if (sea == null) return;
        var middleOfSea = sea.Object.Position;
        area = sea.Occupy(wanted - middleOfSea, Size);
        var free = middleOfSea + area.Middle;
        var shift = new Vector3(free.X - wanted.X, 0, free.Z - wanted.Z);
        foreach (var part in Object.Children) part.Position += shift;
    }

    protected override void Destroyed() => sea?.Leave(area);
}
