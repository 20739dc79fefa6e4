/*
 * Looks up a helicopter by id in a loaded table and hands out its prefab and materials, either at
 * once or asynchronously. GetSkinInfo is more than a read: when it falls back, it writes the
 * default's id into the player's state through Var. A SkinInfo holds only links; its getters pass
 * the request on to a link, which loads by path, and Clear undoes asynchronous loads of the masked
 * materials.
 */
using System.Text.Json.Serialization;
using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Game.Config.Customization;

/// <summary>Every helicopter that the player can own.</summary>
public sealed class HelicopterCustomizationConfig
{
    public const string Key = "Configs/HelicopterCustomizationConfig.asset";

    public IReadOnlyList<SkinInfo> SkinInfos { get; init; } = [];

    public int DefaultSkinId { get; init; }

    /// <summary>An unknown id gives the default helicopter, which the player then owns and flies.</summary>
    public SkinInfo? GetSkinInfo(int skinId)
    {
        // The first match wins if an id occurs twice, and a hit leaves Var untouched.
        if (SkinInfos.FindById(skinId) is { } skin)
            return skin;
        // With neither id in the table the result is null and Var keeps its values, so callers
        // must handle null.
        if (SkinInfos.FindById(DefaultSkinId) is not { } fallback)
            return null;

        Var.HelicopterSkinInfoId = fallback.Id;
        Var.SetOwnedHelicopters(fallback.Id);
        return fallback;
    }

    /// <summary>One helicopter. The vint is its rotor; a masked material, for previews in screens, is the plain one unless given.</summary>
    public sealed class SkinInfo : ISkinInfo
    {
        public int Id { get; init; }

        public string Name { get; init; } = "";

        /// <summary>Flown only in a live event, which lends it.</summary>
        public bool IsOnLoan { get; init; }

        [JsonPropertyName("helicopterPrefab")]
        public SceneObjectLink PrefabLink { get; init; } = new();

        [JsonPropertyName("material")]
        public MaterialLink MaterialLink { get; init; } = new();

        [JsonPropertyName("vintMaterial")]
        public MaterialLink VintMaterialLink { get; init; } = new();

        /// <summary>
        /// Without a value of its own this returns the very link object of the plain material, not
        /// a copy, so both names then share one held state.
        /// </summary>
        [JsonPropertyName("maskedMaterial")]
        public MaterialLink MaskedMaterialLink { get => field ?? MaterialLink; init; }

        [JsonPropertyName("maskedVintMaterial")]
        public MaterialLink MaskedVintMaterialLink { get => field ?? VintMaterialLink; init; }

        /// <summary>The key of a picture.</summary>
        public string Icon { get; init; } = "";

        public Template? HelicopterPrefab => PrefabLink.Load();

        public Material? Material => MaterialLink.Load();

        public Material? VintMaterial => VintMaterialLink.Load();

        public Material? MaskedMaterial => MaskedMaterialLink.Load();

        public Material? MaskedVintMaterial => MaskedVintMaterialLink.Load();

        public Task<Material> GetMaterialAsync(CancellationToken owner) => MaterialLink.LoadAsync(owner);

        public Task<Material> GetVintMaterialAsync(CancellationToken owner) => VintMaterialLink.LoadAsync(owner);

        public Task<Material> GetMaskedMaterial(CancellationToken owner) => MaskedMaterialLink.LoadAsync(owner);

        public Task<Material> GetMaskedVintMaterial(CancellationToken owner) => MaskedVintMaterialLink.LoadAsync(owner);

        public Task<SceneObject> InstantiateAsync(SceneObject? parent) => PrefabLink.InstantiateAsync(parent);

        public void Clear()
        {
            // Unload acts only on a link that LoadAsync has marked as held, so repeating Clear
            // releases nothing more. Where no masked link was given, this releases the plain
            // material.
            MaskedMaterialLink.Unload();
            MaskedVintMaterialLink.Unload();
        }
    }
}
