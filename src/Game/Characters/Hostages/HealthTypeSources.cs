using Vantors.Game.State;

namespace Vantors.Game.Characters.Hostages;

/// <summary>Says which family the hostage on its object belongs to, and with that how it looks.</summary>
public abstract class HealthTypeSourceBase : Behaviour
{
    public abstract HealthType GetHealthType();
}

/// <summary>A woman or a man, by chance.</summary>
public sealed class HostageHealthTypeRandom : HealthTypeSourceBase
{
    public override HealthType GetHealthType() => Rand.Value > 0.5f ? HealthType.HostageGirl : HealthType.Hostage;
}

/// <summary>The main hostage of a chase.</summary>
public sealed class HostageHealthTypeCover : HealthTypeSourceBase
{
    public override HealthType GetHealthType() => GlobalSettings.HostageGirlSkin ? HealthType.HostageGirl : HealthType.Hostage;
}

/// <summary>A hostage who joins a chase on the way.</summary>
public sealed class HostageHealthTypeSecondary : HealthTypeSourceBase
{
    /// <summary>Which of the level's secondary hostages this is, from 1.</summary>
    public int SpawnerId { get; set; } = 1;

    public override HealthType GetHealthType() => HealthType.HostageSecondary;
}
