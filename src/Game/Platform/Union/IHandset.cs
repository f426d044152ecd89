namespace Game.Platform.Union;

/// <summary>
/// All that a phone must offer so that the game can talk to the publisher's library there. Objects of the library are
/// handed round as they are, its plain records as <see cref="PhoneRecord"/>.
/// </summary>
public interface IHandset
{
    /// <summary>The window that the library draws on.</summary>
    object Activity { get; }

    object? CallStatic(string type, string method, params object?[] arguments);
    object? Call(object target, string method, params object?[] arguments);

    /// <summary>An object that the library calls back, from any thread: with the method's name and what came with it.</summary>
    object MakeCallback(string type, Action<string, object?[]> onCall);

    void RunOnUiThread(Action action);
}
