using System.Runtime.InteropServices;

namespace Vantors.Engine.Desktop.Window;

/// <summary>The window of text that the program was started from, if it was.</summary>
public static partial class Terminal
{
    private const int StandardOutput = -11;
    private const int OfParent = -1;

    /// <summary>On Windows, a program that opens no console is mute until it joins one. A file or pipe still gets what it says.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows() && GetFileType(GetStdHandle(StandardOutput)) == 0)
            AttachConsole(OfParent);
    }

    [LibraryImport("kernel32")]
    private static partial nint GetStdHandle(int which);

    [LibraryImport("kernel32")]
    private static partial int GetFileType(nint file);

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);
}
