namespace Vantors.Engine.Cameras;

/// <summary>The picture that the player sees, in pixels. Its size can change between any two frames.</summary>
public static class Display
{
    public static int Width => Current.Size.Width;

    public static int Height => Current.Size.Height;

    public static Vector2 Size => new(Width, Height);

    /// <summary>Width over height.</summary>
    public static float Aspect => (float)Width / Height;

    public static bool IsTall => Aspect < 1;

    /// <summary>Pixels per inch; never 0.</summary>
    public static float Dpi
    {
        get => Current.Dpi;
        set => Current.Dpi = MathF.Max(1, value);
    }

    /// <summary>The frames per second that the game asks its window for.</summary>
    public static int TargetFrameRate
    {
        get => Current.TargetFrameRate;
        set => Current.TargetFrameRate = value;
    }

    /// <summary>Whether the game asks the system to keep the screen saver away.</summary>
    public static bool StaysAwake
    {
        get => Current.StaysAwake;
        set => Current.StaysAwake = value;
    }

    /// <summary>Whether the system's pointer is hidden over the window, because the game draws its own.</summary>
    public static bool HidesPointer
    {
        get => Current.HidesPointer;
        set => Current.HidesPointer = value;
    }

    /// <summary>Asks the window to exchange its width and height, once.</summary>
    public static bool WantsTurning
    {
        get => Current.WantsTurning;
        set => Current.WantsTurning = value;
    }

    private static Settings Current => Run.State<Settings>();

    public static void Resize(int width, int height) => Current.Size = (Math.Max(1, width), Math.Max(1, height));

    private sealed class Settings
    {
        public (int Width, int Height) Size { get; set; } = Run.Options.Size;

        public float Dpi { get; set; } = 96;

        public int TargetFrameRate { get; set; } = 60;

        public bool StaysAwake { get; set; }

        public bool HidesPointer { get; set; }

        public bool WantsTurning { get; set; }
    }
}
