using Vantors.Game.Characters.Health;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Config.Customization;
using Vantors.Game.Config.Events;
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.State;

/// <summary>The configuration assets that the boot loads in one batch, and the tables that it builds from the remote values.</summary>
public sealed class Configs
{
    private static readonly Func<Task>[] Batch =
    [
        () => Asset.LoadAsync<AudioConfig>(AudioConfig.Key),
        () => Asset.LoadAsync<ShootModeConfig>(ShootModeConfig.Key),
        () => Asset.LoadAsync<SkinPrefabConfig>(SkinPrefabConfig.Key),
        () => Asset.LoadAsync<CharacterSkinConfig>(CharacterSkinConfig.HostageKey),
        () => Asset.LoadAsync<CharacterSkinConfig>(CharacterSkinConfig.EnemyKey),
        () => Asset.LoadAsync<CharacterSkinConfig>(CharacterSkinConfig.BossKey),
        () => Asset.LoadAsync<CharacterSkinConfig>(CharacterSkinConfig.HeroicKey),
        () => Asset.LoadAsync<CharacterSkinConfig>(CharacterSkinConfig.ArmoredKey),
        () => Asset.LoadAsync<CoverModeGameplayConfig>(CoverModeGameplayConfig.Key),
        () => Asset.LoadAsync<DestroyBossModeConfig>(DestroyBossModeConfig.Key),
        () => Asset.LoadAsync<HelicopterCustomizationConfig>(HelicopterCustomizationConfig.Key),
        () => Asset.LoadAsync<EventTypeBossConfig>(EventTypeBossConfig.Key),
        () => Asset.LoadAsync<CoverModeLinks>(CoverModeLinks.Key),
        () => Asset.LoadAsync<BossModeLinks>(BossModeLinks.Key),
        () => Asset.LoadAsync<HitConfig>(HitConfig.Key),
    ];

    private Task? _batch;

    public AudioConfig AudioConfig => Asset.Require<AudioConfig>(AudioConfig.Key);
    public ShootModeConfig ShootModeConfig => Asset.Require<ShootModeConfig>(ShootModeConfig.Key);
    public SkinPrefabConfig SkinPrefabConfig => Asset.Require<SkinPrefabConfig>(SkinPrefabConfig.Key);
    public CharacterSkinConfig HostageSkinConfig => Asset.Require<CharacterSkinConfig>(CharacterSkinConfig.HostageKey);
    public CharacterSkinConfig EnemySkinConfig => Asset.Require<CharacterSkinConfig>(CharacterSkinConfig.EnemyKey);
    public CharacterSkinConfig BossSkinConfig => Asset.Require<CharacterSkinConfig>(CharacterSkinConfig.BossKey);
    public CharacterSkinConfig HeroicSkinConfig => Asset.Require<CharacterSkinConfig>(CharacterSkinConfig.HeroicKey);
    public CharacterSkinConfig ArmoredSkinConfig => Asset.Require<CharacterSkinConfig>(CharacterSkinConfig.ArmoredKey);
    public CoverModeGameplayConfig CoverModeGameplayConfig => Asset.Require<CoverModeGameplayConfig>(CoverModeGameplayConfig.Key);
    public DestroyBossModeConfig DestroyBossModeConfig => Asset.Require<DestroyBossModeConfig>(DestroyBossModeConfig.Key);
    public EventTypeBossConfig EventTypeBossConfig => Asset.Require<EventTypeBossConfig>(EventTypeBossConfig.Key);
    public CoverModeLinks CoverModeLinks => Asset.Require<CoverModeLinks>(CoverModeLinks.Key);
    public BossModeLinks BossModeLinks => Asset.Require<BossModeLinks>(BossModeLinks.Key);
    public HitConfig HitConfig => Asset.Require<HitConfig>(HitConfig.Key);

    public HelicopterCustomizationConfig HelicopterCustomizationConfig =>
        Asset.Require<HelicopterCustomizationConfig>(HelicopterCustomizationConfig.Key);

    public HealthConfig HealthConfig => field ??= new();
    public HealthBossGunMultiplierConfig HealthBossGunMultiplierConfig => field ??= new();
    public BossEventConfig BossEventConfig => field ??= new();

    /// <summary>Loads the batch, once in a run, so that a broken asset shows at the boot and not in the middle of a level.</summary>
    public Task Init() => _batch ??= LoadBatch();

    /// <summary>Builds the tables, which keep the remote values that they first saw.</summary>
    public void AfterRemoteConfig()
    {
        var start = Time.RealNow;
        _ = (HealthConfig, HealthBossGunMultiplierConfig, BossEventConfig);
        Log.Info($"Config.AfterRemoteConfig done in {Time.RealNow - start} sec");
    }

    private static async Task LoadBatch()
    {
        await Task.WhenAll(Batch.Select(load => load()));
        Log.Info("Configs initialized!");
    }
}
