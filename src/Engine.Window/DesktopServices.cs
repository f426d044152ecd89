using System.Diagnostics;
using Raylib_cs;

namespace Engine.Window;

/// <summary>Connects the engine to the system's clipboard and web browser.</summary>
static class DesktopServices
{
    public static void Connect()
    {
        Desktop.ReadClipboard = Raylib.GetClipboardText_;
        Desktop.WriteClipboard = Raylib.SetClipboardText;
        Desktop.OpenPage = OpenPage;
    }

    static void OpenPage(Uri page)
    {
        if (!Desktop.IsWebAddress(page.OriginalString)) throw new ArgumentException($"{page} is not a web page.", nameof(page));
        try
        {
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
        }
        catch (Exception exception)
        {
            Log.Warning($"{page} could not be opened in a browser: {exception.Message}");
        }
    }
}
