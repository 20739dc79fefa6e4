using Vantors.Game.State;

namespace Vantors.Game.Config.Customization;

/// <summary>Every gun that the player can own.</summary>
public sealed class WeaponCustomizationConfig
{
    public const string Key = "Configs/WeaponCustomizationConfig.asset";

    public IReadOnlyList<SkinInfo> SkinInfos { get; init; } = [];

    public IReadOnlyList<int> RewardOrder { get; init; } = [];

    public List<SkinInfo> PremiumSkinInfos => [.. SkinInfos.Where(skin => skin.IsPremium)];

    public List<SkinInfo> NonPremiumSkinInfos => [.. SkinInfos.Where(skin => !skin.IsPremium)];

    /// <summary>An unknown id gives the default gun, which the player then owns.</summary>
    public SkinInfo? GetSkinInfo(int skinId)
    {
        if (SkinInfos.FindById(skinId) is { } skin)
            return skin;

        var fallback = SkinInfos.FindById(RemoteConfigWrapper.WeaponDefaultSkinId) ?? BuiltInDefault();
        if (fallback is not null)
            Var.SetOwnedWeapon(fallback.Id);

        return fallback;
    }

    private SkinInfo? BuiltInDefault()
    {
        Log.Once(LogLevel.Error, "The setting \"default_weapon_skin_id\" names no gun; its built-in value is used.");
        return SkinInfos.FindById(RemoteConfigWrapper.BuiltIn.default_weapon_skin_id);
    }

    /// <summary>One gun, with its poses in the list preview, the square preview and the rotating preview.</summary>
    public sealed class SkinInfo : ISkinInfo
    {
        public int Id { get; init; }

        public GunType GunType { get; init; }

        /// <summary>Names the gun in the price table and in analytics.</summary>
        public string Name { get; init; } = "";

        public string VisibleName { get; init; } = "";

        public bool IsPremium { get; init; }

        public SceneObjectLink SkinPrefabLink { get; init; } = new();

        public Vector3 Ui3dPosition { get; init; }

        public Quaternion Ui3dRotation { get; init; } = Quaternion.Identity;

        public Vector3 Ui3dScale { get; init; } = Vector3.One;

        public Vector3 Ui3dPositionSquare { get; init; }

        public Quaternion Ui3dRotationSquare { get; init; } = Quaternion.Identity;

        public Vector3 Ui3dScaleSquare { get; init; } = Vector3.One;

        public Vector3 Ui3dPositionRotating { get; init; }

        public Quaternion Ui3dRotationRotating { get; init; } = Quaternion.Identity;

        public Vector3 Ui3dScaleRotating { get; init; } = Vector3.One;

        public bool UseCoverModeCustomPosition { get; init; }

        /// <summary>The held gun's local position in cover and boss levels.</summary>
        public Vector3 CoverModeCustomPosition { get; init; } = new(-0.05f, -0.22f, -0.35f);

        /// <summary>The tier within the gun's type: the shop offers none below the best one owned, and bosses grow with it.</summary>
        public int GunLevel { get; init; }

        public bool AvailableInShop { get; init; } = true;

        public bool DoubleHanded { get; init; }

        public GunHandleType GunHandleType { get; init; }

        public GunHandleInMenu GunHandleInMenu { get; init; }

        /// <summary>A product whose id begins with this grants the gun; empty for none.</summary>
        public string PurchasePrefix { get; init; } = "";

        /// <summary>Empty for the usual sound of the gun's type.</summary>
        public string ShotSound { get; init; } = "";

        public Template? Prefab => SkinPrefabLink.Load();

        public Task<Template> GetPrefabAsync(CancellationToken owner) => SkinPrefabLink.LoadAsync(owner);

        public Task<SceneObject> InstantiatePrefabAsync(SceneObject? parent) => SkinPrefabLink.InstantiateAsync(parent);

        public void Clear() => SkinPrefabLink.Unload();
    }
}
