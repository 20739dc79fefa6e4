using System.Text.Json.Serialization;
using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Game.Config.Customization;

/// <summary>Every outfit part that the player can own. The parts that share a material are a set, named like that material.</summary>
public sealed class CharacterCustomizationConfig
{
    public const string Key = "Configs/CharacterCustomizationConfig.asset";

    private const int NoSkin = -1;

    public IReadOnlyList<SkinInfo> SkinInfos { get; init; } = [];

    /// <summary>The figure of the outfit screen.</summary>
    public Template? UIPrefab { get; init; }

    public int GetDefaultSkinId(SkinType type) => type switch
    {
        SkinType.Head => RemoteConfigWrapper.SkinDefaultHead,
        SkinType.Body => RemoteConfigWrapper.SkinDefaultBody,
        SkinType.Legs => RemoteConfigWrapper.SkinDefaultLegs,
        _ => throw Unknown(type),
    };

    /// <summary>An unknown id gives the default part of the type, which the player then owns and wears.</summary>
    public SkinInfo? GetSkinInfo(int skinId, SkinType type) =>
        SkinInfos.FindById(skinId) ?? GetSkinInfo(skinId, GetDefaultSkin(type)?.Id ?? NoSkin);

    /// <summary>An unknown id gives the default that is named, if any, which the player then owns and wears.</summary>
    public SkinInfo? GetSkinInfo(int skinId, int defaultSkinId = NoSkin)
    {
        if (SkinInfos.FindById(skinId) is { } skin)
            return skin;
        if (SkinInfos.FindById(defaultSkinId) is not { } fallback)
            return null;

        fallback.Select();
        Var.SetOwnedCharacter(fallback.Id);
        return fallback;
    }

    /// <summary>A set's part of a type, or the default part if the set has none. What the player owns and wears stays as it is.</summary>
    public SkinInfo? GetSkinInfo(SkinType type, string materialName) =>
        SkinInfos.FirstOrDefault(skin => skin.Type == type && skin.GetMaterialName() == materialName)
        ?? GetDefaultSkin(type);

    public SkinInfo? GetRandomSkinInfo(SkinType type)
    {
        var parts = SkinInfos.Where(skin => skin.Type == type).ToList();
        return parts.Count == 0 ? null : Rand.Pick(parts);
    }

    public List<string> GetSkinSetsNames() => [.. SkinInfos.Select(skin => skin.GetMaterialName()).Distinct()];

    private static ArgumentException Unknown(SkinType type) => new($"Unknown character skin type: {type}");

    private SkinInfo? GetDefaultSkin(SkinType type)
    {
        if (SkinInfos.FindById(GetDefaultSkinId(type)) is { } skin && skin.Type == type)
            return skin;

        Log.Once(LogLevel.Error, $"The setting of the default {type} names no such outfit part; the first in the list is worn.");
        return SkinInfos.FirstOrDefault(part => part.Type == type);
    }

    /// <summary>One outfit part. Its masked material, for previews in screens, is the plain one unless given.</summary>
    public sealed class SkinInfo : ISkinInfo
    {
        public int Id { get; init; }

        public string Name { get; init; } = "";

        public SkinType Type { get; init; }

        [JsonPropertyName("prefab")]
        public SceneObjectLink PrefabLink { get; init; } = new();

        [JsonPropertyName("material")]
        public MaterialLink MaterialLink { get; init; } = new();

        [JsonPropertyName("uiMaskedMaterial")]
        public MaterialLink UIMaskedMaterialLink { get => field ?? MaterialLink; init; }

        public Vector3 Ui3dPosition { get; init; }

        public Quaternion Ui3dRotation { get; init; } = Quaternion.Identity;

        public Vector3 Ui3dScale { get; init; } = Vector3.One;

        public Template? Prefab => PrefabLink.Load();

        public Material? Material => MaterialLink.Load();

        public Material? UIMaskedMaterial => UIMaskedMaterialLink.Load();

        public Task<Material> GetMaterialAsync(CancellationToken owner) => MaterialLink.LoadAsync(owner);

        public Task<Material> GetUIMaterialAsync(CancellationToken owner) => UIMaskedMaterialLink.LoadAsync(owner);

        public async Task<SceneObject> InstantiateSkinInfo(SceneObject? parent)
        {
            await GetMaterialAsync(Scene.Alive);
            await GetUIMaterialAsync(Scene.Alive);
            return await PrefabLink.InstantiateAsync(parent);
        }

        public string GetMaterialName() => MaterialLink.GetName();

        /// <summary>Puts the part on the player.</summary>
        public void Select() => _ = Type switch
        {
            SkinType.Head => Var.CharacterHeadSkinInfoId = Id,
            SkinType.Body => Var.CharacterBodySkinInfoId = Id,
            SkinType.Legs => Var.CharacterLegsSkinInfoId = Id,
            _ => throw Unknown(Type),
        };

        public bool IsSelected() => Id == Type switch
        {
            SkinType.Head => Var.CharacterHeadSkinInfoId,
            SkinType.Body => Var.CharacterBodySkinInfoId,
            SkinType.Legs => Var.CharacterLegsSkinInfoId,
            _ => throw Unknown(Type),
        };

        public void Clear()
        {
            PrefabLink.Unload();
            MaterialLink.Unload();
            UIMaskedMaterialLink.Unload();
        }
    }
}
