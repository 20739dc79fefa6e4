/*
 * Boots the game with a test player in it, by adding the player's config to the loaders and its
 * service to the scene before the first level starts.
 */
using Vantors.Game.Presentation;
using Vantors.Game.Publisher;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Bot;

/// <summary>The boot of a game that plays itself, without tutorials, banners, blood or screens between the levels.</summary>
public sealed class BotInitializationController : InitializationController
{
    public new const string SceneKey = "Scenes/BotBoot";

    protected override void SetupLoaders()
    {
        base.SetupLoaders();
        Loaders.Add(new AssetAsyncLoader<BotConfig>(BotConfig.Key, GlobalSettings.SetBotConfig));
    }

    protected override async Task StartLevel()
    {
        if (!Orvane.isInitialized)
            return;

        // The service has to exist before the level starts, as BotService.InitializeLevelData does
        // nothing without an instance, and the level would go unplayed.
        new SceneObject("Bot").Add<BotService>();
        Array.ForEach(Enum.GetValues<TutorialType>(), Var.CompleteTutorial);
        await base.StartLevel();
        GlobalSettings.ShowBanners = false;
        GlobalSettings.BloodEnabled = false;
        GlobalSettings.HudEnabled = false;
    }
}
