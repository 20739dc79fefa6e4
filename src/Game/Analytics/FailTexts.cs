/*
 * Maps what ended a level or chunk to the text sent as its fail reason, one function per mode.
 * Arms are tried from top to bottom, so the narrower cases must stand above the general ones.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Presentation;

namespace Vantors.Game.Analytics;

/// <summary>The "fail_reason" of each mode.</summary>
internal static class FailTexts
{
    /// <summary>
    /// A hostage's name is followed by "bomb" or the gun type, and the name of an enemy under a
    /// PathSegment by that segment's name.
    /// </summary>
    public static string Classic(IKillable? character, bool isExplosion) => character switch
    {
        null => "",
        Hostage => $"{character.Object.Name}_{(isExplosion ? "bomb" : AnalyticsTexts.GunType)}",

        IEnemy when character.Object.GetInParents<PathSegment>() is { } segment => $"{character.Object.Name}_{segment.Object.Name}",
        _ => character.Object.Name,
    };

    /// <summary>
    /// The runner matters only for Eaten: Default gives "eaten", Other gives "eaten other", and an
    /// undefined value gives an empty text.
    /// </summary>
    public static string Cover(CoverModeCompleteReason reason, EnemyRunnerType runner = EnemyRunnerType.Other) => reason switch
    {
        CoverModeCompleteReason.Eaten when runner == EnemyRunnerType.Default => "eaten",
        CoverModeCompleteReason.Eaten => Enum.IsDefined(runner) ? "eaten " + AnalyticsTexts.LowerCase(runner) : "",
        CoverModeCompleteReason.Explosion => "bomb",
        CoverModeCompleteReason.Sweep => "boss",
        CoverModeCompleteReason.Tnt => "other",
        _ => Enum.IsDefined(reason) ? AnalyticsTexts.UnderscoreCase(reason) : "other",
    };

    /// <summary>
    /// An unlisted reason gives null, so the record's fail_reason is null and not an empty text.
    /// </summary>
    public static string? Boss(BossModeCompleteReason reason) => reason switch
    {
        BossModeCompleteReason.LevelTimeOut => "level_time_out",
        BossModeCompleteReason.DamageTimeOut => "damage_time_out",
        BossModeCompleteReason.DestroyHelicopter => "helicopter",
        BossModeCompleteReason.KillBoss => "boss",
        BossModeCompleteReason.Frog => "frog",
        BossModeCompleteReason.Drone => "drone",
        BossModeCompleteReason.Car => "car",
        _ => null,
    };
}
