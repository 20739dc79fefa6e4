namespace Vantors.Engine.Input;

/// <summary>Vibration of the device. A desktop has no motor, so a pulse is only remembered.</summary>
public static class Haptics
{
    public static bool Enabled
    {
        get => Current.Enabled;
        set => Current.Enabled = value;
    }

    /// <summary>False on a desktop. Without a motor there is nothing for a player to switch.</summary>
    public static bool HasMotor
    {
        get => Current.Exists;
        set => Current.Exists = value;
    }

    public static (float Intensity, float Sharpness)? LastPulse => Current.LastPulse;

    private static Motor Current => Run.State<Motor>();

    public static void Pulse(float intensity, float sharpness)
    {
        if (Enabled)
            Current.LastPulse = (intensity, sharpness);
    }

    public static void Success() => Pulse(0.6f, 0.8f);

    public static void Warning() => Pulse(1, 0.4f);

    private sealed class Motor
    {
        public bool Enabled { get; set; } = true;

        public bool Exists { get; set; }

        public (float, float)? LastPulse { get; set; }
    }
}
