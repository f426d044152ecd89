namespace Engine;

public enum Key { Enter, Escape, Backspace, Delete, Left, Right, Up, Down, Home, End, Tab, LeftShift, K }

/// <summary>Keys and typed text of this frame. The window reports to it; so do tests.</summary>
public static class Keyboard
{
    static HashSet<Key> held = [], pressed = [];

    /// <summary>What was typed in this frame, as an input method delivers it.</summary>
    public static string Typed { get; private set; } = "";

    public static bool IsHeld(Key key) => held.Contains(key);
    public static bool WentDown(Key key) => pressed.Contains(key);

    public static void Report(string typed, IEnumerable<Key> keysHeld, IEnumerable<Key> keysPressed) =>
        (Typed, held, pressed) = (typed, [.. keysHeld], [.. keysPressed]);
}
