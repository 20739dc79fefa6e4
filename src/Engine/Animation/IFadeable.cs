namespace Vantors.Engine.Animation;

/// <summary>A behaviour whose opacity a <see cref="Pose"/> can set.</summary>
public interface IFadeable
{
    float Alpha { get; set; }
}
