namespace Vantors.Game.Characters;

/// <summary>A character's family. It selects the row of the health table and the rule that chooses the skin.</summary>
public enum HealthType
{
    Simple = 0,
    Armored = 1,
    Heroic = 2,
    Hostage = 3,
    HostageGirl = 4,
    CoverModeArmored = 5,
    CoverModeCockroach = 6,
    HostageSecondary = 7,
    BossModeGiant = 8,
    CoverModeStrong = 9,
    DestroyBoss = 10,
    CoverModeArmoredExplosive = 11,
}

/// <summary>What the rules ask of a family.</summary>
public static class HealthTypeExtensions
{
    extension(HealthType family)
    {
        /// <summary>The one enemy whose fall ends a level.</summary>
        public bool IsGiant => family is HealthType.BossModeGiant or HealthType.DestroyBoss;
    }
}
