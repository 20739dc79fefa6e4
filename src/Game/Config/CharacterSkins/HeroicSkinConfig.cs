/*
 * Finds the settings of a heroic enemy by name. An entry holds two sets of scale and health bar
 * height, and the ordinary properties choose between them by the current scene, so callers read
 * Scale and HealthBarPositionY without asking where they are.
 */
using Vantors.Game.Characters;
using Vantors.Game.State;

namespace Vantors.Game.Config.CharacterSkins;

/// <summary>The looks, guns and poses of the heroic enemies.</summary>
public sealed class HeroicSkinConfig
{
    public const string Key = "Configs/HeroicSkinConfig.asset";

    public IReadOnlyList<SkinInfo> Skins { get; init; } = [];

    /// <summary>
    /// The first entry with exactly this name wins. A miss is logged as an error and gives null,
    /// which the caller has to handle.
    /// </summary>
    public SkinInfo? TryGetSkinInfo(string? skinName)
    {
        var skin = Skins.FirstOrDefault(skin => skin.Name == skinName);
        if (skin is null)
            Log.Error($"Not found boss skin: {skinName}");

        return skin;
    }

    /// <summary>One heroic enemy.</summary>
    public sealed class SkinInfo
    {
        public string Name { get; init; } = "";

        public Template? WeaponPrefab { get; init; }

        public Template? SkinPrefab { get; init; }

        public EnemyIdleState IdleState { get; init; } = EnemyIdleState.Stay;

        public EnemyAimShootState AimShootState { get; init; } = EnemyAimShootState.Stay;

        public EnemyIdleState AfterShootState { get; init; } = EnemyIdleState.Stay;

        public bool IsDoubleHanded { get; init; }

        /// <summary>Reads as <see cref="ScaleCover"/> in a cover scene.</summary>
        public float Scale { get => IsCoverScene ? ScaleCover : field; init; }

        /// <summary>
        /// Nothing falls back to the ordinary scale: if this is left out it is 0, and Scale then
        /// reads 0 in a cover scene.
        /// </summary>
        public float ScaleCover { get; init; }

        public float ExclamationPositionY { get; init; }

        /// <summary>Reads as <see cref="HealthBarPositionYCover"/> in a cover scene.</summary>
        public float HealthBarPositionY { get => IsCoverScene ? HealthBarPositionYCover : field; init; }

        public float HealthBarPositionYCover { get; init; }

        /// <summary>The key of the portrait.</summary>
        public string Icon { get; init; } = "";

        /// <summary>
        /// Checked at each read, so one entry can give 1.5 in an ordinary scene and 1.2 in a cover
        /// scene; a value kept from one scene may not suit the next.
        /// </summary>
        private static bool IsCoverScene => Data.SceneLinks.Cover is not null;
    }
}
