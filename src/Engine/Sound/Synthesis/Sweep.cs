namespace Vantors.Engine.Sound.Synthesis;

/// <summary>A frequency that leaves one value and settles on another, coming 63 % of the way in the given seconds.</summary>
public readonly record struct Sweep(double From, double To, double Seconds)
{
    public static implicit operator Sweep(double steady) => new(steady, steady, 1);

    public static implicit operator Sweep((double From, double To, double Seconds) sweep) => new(sweep.From, sweep.To, sweep.Seconds);

    public static Sweep operator *(Sweep sweep, double factor) => sweep with { From = sweep.From * factor, To = sweep.To * factor };

    public double At(double time) => From == To ? To : To + (From - To) * Math.Exp(-time / Seconds);
}
