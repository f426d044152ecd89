namespace Engine;

/// <summary>Tells triggers who entered, stays in and left their shape, after each fixed step.</summary>
internal static class Contacts
{
    public static void Step() { }
}
