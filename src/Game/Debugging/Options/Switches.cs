/*
 * Gives a tick box for each on/off setting, most of them fields of GlobalSettings and a few in the
 * player's preferences. A property reads its setting when the page is made and its callback writes
 * the same setting back, so a box does not follow changes made elsewhere while the page is open.
 * Reloading is the short form for settings that show only in a newly built level. Boxes with a
 * Keep flag pair the value with a second preference.
 */
using Vantors.Engine.Cameras;
using Vantors.Game.State;
using static Vantors.Game.State.GlobalSettings;

namespace Vantors.Game.Debugging.Options;

/// <summary>The options that are simply on or off.</summary>
internal static class Switches
{
    // Read-outs
    public static Switch Fps => new("FPS on/off", FpsEnabled, on => FpsEnabled = on);
    /// <summary>
    /// Made without Reloading, so a tick leaves the running level in place.
    /// </summary>
    public static Switch Banner => new("Banner on/off", BannerEnabled, on => BannerEnabled = on);
    public static Switch ChunkName => new("Chunk name on/off", ChunkNameEnabled, on => ChunkNameEnabled = on);
    /// <summary>
    /// The setting behind this box is PrintDifficulty.
    /// </summary>
    public static Switch DifficultyText => new("Difficulty Text on/off", PrintDifficulty, on => PrintDifficulty = on);
    public static Switch Hud => new("HUD on/off", HudEnabled, on => HudEnabled = on);
    /// <summary>
    /// Goes through Reloading, so closing the menu after a change rebuilds the level.
    /// </summary>
    public static Switch KillCounter => Reloading("Kill Counter on/off", KillCounterEnabled, on => KillCounterEnabled = on);

    // Looks
    public static Switch Decor => Reloading("Decor on/off", DecorEnabled, on => DecorEnabled = on);
    public static Switch ToggleGlass => Reloading("Glass on/off", GlassEnabled, on => GlassEnabled = on);
    public static Switch CustomFloor => Reloading("Custom Floor", CustomFloorMaterial, on => CustomFloorMaterial = on);
    public static Switch Blood => new("Blood on/off", BloodEnabled, on => BloodEnabled = on);
    public static Switch NonLethalExplosions => new("Non Letal Explosions on/off", NonLetalExplosions, on => NonLetalExplosions = on);
    /// <summary>
    /// The class name is needed here: a bare NonMatureDeath would mean this property and not the
    /// imported setting. The same holds for the other boxes that write GlobalSettings out.
    /// </summary>
    public static Switch NonMatureDeath =>
        new("Non Mature Death on/off", GlobalSettings.NonMatureDeath, on => GlobalSettings.NonMatureDeath = on);
    public static Switch HintsDisabled => new("Hints disabled", GlobalSettings.HintsDisabled, on => GlobalSettings.HintsDisabled = on);
    public static Switch SmileHints => new("Use smile hints", UseSmileHints, on => UseSmileHints = on);
    public static Switch Killcam => new("Killcam", KillcamEnabled, on => KillcamEnabled = on);
    public static Switch EnemyWeapons => Reloading("Enemy Weapons on/off", EnemyWeaponsEnabled, on => EnemyWeaponsEnabled = on);
    /// <summary>
    /// Ticked means that HostageGirlSkin is on; the reload lets hostages be built anew with it.
    /// </summary>
    public static Switch HostageGirl => Reloading("Hostage girl on/off", HostageGirlSkin, on => HostageGirlSkin = on);

    // Play
    public static Switch HoldShoot => new("Hold Shoot on/off", GlobalSettings.HoldShoot, on => GlobalSettings.HoldShoot = on);
    public static Switch Autoshoot => new("Autoshoot", GlobalSettings.Autoshoot, on => GlobalSettings.Autoshoot = on);
    public static Switch InfiniteShields =>
        new("Infinity shields", GlobalSettings.InfiniteShields, on => GlobalSettings.InfiniteShields = on);
    public static Switch ShieldAlways => new("Shield always", GlobalSettings.ShieldAlways, on => GlobalSettings.ShieldAlways = on);
    public static Switch InfiniteGunshop =>
        new("Infinite gunshop", GlobalSettings.InfiniteGunshop, on => GlobalSettings.InfiniteGunshop = on);
    public static Switch ShootOnWin => new("Shoot On Win", ShootOnWinAnimation, on => ShootOnWinAnimation = on);
    /// <summary>
    /// Bound to CoverModeSlomo, the setting for cover mode.
    /// </summary>
    public static Switch Slomo => Reloading("Slomo on/off", CoverModeSlomo, on => CoverModeSlomo = on);
    public static Switch HugeCrowds => Reloading("Huge crowds", GlobalSettings.HugeCrowds, on => GlobalSettings.HugeCrowds = on);
    /// <summary>
    /// Has its own setting beside HugeCrowds, so both boxes can be ticked together.
    /// </summary>
    public static Switch EnemiesX2 => Reloading("Enemies X2", EnemiesSpawnCountX2, on => EnemiesSpawnCountX2 = on);
    public static Switch ImmortalHostage =>
        Reloading("Immortal Hostage", GlobalSettings.ImmortalHostage, on => GlobalSettings.ImmortalHostage = on);
    /// <summary>
    /// Only turns the test chunk on or off; its name is typed into Levels.TestChunkName.
    /// </summary>
    public static Switch TestChunkByName => Reloading("Test Chunk By Name", DebugTestChunk, on => DebugTestChunk = on);

    // Performance
    public static Switch HalfPieces => Reloading("Half Pieces", PerformanceHalfPieces, on => PerformanceHalfPieces = on);
    public static Switch LowEffects => Reloading("Low Effects", PerformanceLowEffects, on => PerformanceLowEffects = on);
    /// <summary>
    /// A separate flag from Low Effects: ticking one does not clear the other.
    /// </summary>
    public static Switch TurnOffEffects => Reloading("Turn Off Effects", PerformanceTurnOff, on => PerformanceTurnOff = on);
    /// <summary>
    /// The setting is a number, so the box stands for two values: ticked writes 30, cleared writes
    /// 60. Any other number shows as cleared, and stays until the box is changed.
    /// </summary>
    public static Switch TargetFps30 => Reloading("Target FPS 30", PerformanceTargetFps == 30, on => PerformanceTargetFps = on ? 30 : 60);

    /// <summary>
    /// Kept in the preferences and not in GlobalSettings, with a second preference for whether it
    /// outlives the run.
    /// </summary>
    public static Switch DisableSpawners =>
        new("Disable Enemy Spawners", Data.Preferences.DebugDisableSpawners, on => Data.Preferences.DebugDisableSpawners = on)
        {
            Reloads = true,
            Keep = new(Data.Preferences.DebugSaveDisableSpawners, on => Data.Preferences.DebugSaveDisableSpawners = on),
        };

    /// <summary>
    /// Can be kept like the box above but needs no reload.
    /// </summary>
    public static Switch MotionCameras =>
        new("Motion Cameras", Data.Preferences.DebugMotionCameras, on => Data.Preferences.DebugMotionCameras = on)
        {
            Keep = new(Data.Preferences.DebugSaveMotionCameras, on => Data.Preferences.DebugSaveMotionCameras = on),
        };

    /// <summary>
    /// Asks for a turn only if the wish differs from the display as it is now. The comparison &gt;
    /// binds before !=, so on a display with aspect 0.5 a tick gives true != false, which wants
    /// turning, and clearing it again gives false. An aspect of exactly 1 does not count as
    /// landscape.
    /// </summary>
    public static Switch Landscape => new("Landscape", Display.Aspect > 1, on => Display.WantsTurning = on != Display.Aspect > 1);

    /// <summary>
    /// Keeps the reload flag in one place; a box that also needs a Keep flag sets both itself.
    /// </summary>
    private static Switch Reloading(string label, bool isOn, Action<bool> set) => new(label, isOn, set) { Reloads = true };
}
