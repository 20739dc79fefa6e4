using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Publisher;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Startup;

/// <summary>How a window, a tool or a test brings the game up in a fresh run.</summary>
public static class GameBoot
{
    /// <summary>True once a level stands and no loading overlay covers it.</summary>
    public static bool IsLevelShown => Data.Session.IsChunkReady && !SceneChange.IsUnderWay;

    /// <summary>Asks for the boot scene. The run's frames do the rest, up to the saved level or to a non-zero exit code.</summary>
    public static void Start(string bootScene = InitializationController.SceneKey) =>
        BootFailure.Guard(Scene.LoadAsync(bootScene)).Forget();

    /// <summary>Loads all that the boot would, but shows no scene: enough to look at, or to test, one part of the game alone.</summary>
    public static async Task LoadConfiguration()
    {
        OrvaneApp.Init();
        await Task.WhenAll([.. Loaders().Select(loader => loader.LoadAsync()), Data.Configs.Init()]);
        await ResolveRemoteConfig();
        await LevelConfigWrapper.Init();
    }

    internal static IAssetAsyncLoader[] Loaders() =>
    [
        new AssetAsyncLoader<UIPrefabMapping>(UIPrefabMapping.Key, ScreenManager.SetMapping),
        new AssetAsyncLoader<WeaponCustomizationConfig>(WeaponCustomizationConfig.Key, GlobalSettings.SetWeaponConfig),
        new AssetAsyncLoader<CharacterCustomizationConfig>(CharacterCustomizationConfig.Key, GlobalSettings.SetCharactersConfig),
        new AssetAsyncLoader<WorldsConfig>(WorldsConfig.Key, GlobalSettings.Worlds.SetWorldConfig),
        new AssetAsyncLoader<WorldEffectOverrideConfig>(WorldEffectOverrideConfig.Key, GlobalSettings.Worlds.SetWorldEffectOverrideConfig),
        new AssetAsyncLoader<PoolConfig>(PoolConfig.Key, PoolManager.SetPoolConfig),
        new AssetAsyncLoader<ChunkPrefabConfig>(ChunkPrefabConfig.Key, GlobalSettings.SetChunkPrefabConfig),
    ];

    internal static async Task ResolveRemoteConfig()
    {
        await RemoteConfigWrapper.CashRemoteConfig();
        Data.Configs.AfterRemoteConfig();
    }
}
