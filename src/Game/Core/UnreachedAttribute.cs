namespace Game.Core;

/// <summary>The game never gets here: it is kept for older parts of it. Whoever builds the way to it takes the mark away.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class UnreachedAttribute : Attribute;
