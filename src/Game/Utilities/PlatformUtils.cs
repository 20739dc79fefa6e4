using Vantors.Engine.Cameras;

namespace Vantors.Game.Utilities;

/// <summary>What kind of device and screen the game runs on.</summary>
public static class PlatformUtils
{
    public static bool IsTabletResolution() => (float)Display.Height / Display.Width < 1.6f;

    public static bool IsPortraitOrientation() => Display.Height >= Display.Width;

    public static bool IsMobile() => IsAndroid() || IsIos();

    public static bool IsAndroid() => OperatingSystem.IsAndroid();

    public static bool IsIos() => OperatingSystem.IsIOS();
}
