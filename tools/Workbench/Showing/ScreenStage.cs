using Vantors.Content.Screens.Kit;
using Vantors.Game.Startup;
using Vantors.Game.Ui;

namespace Vantors.Workbench.Showing;

/// <summary>Gives a screen, or a piece of one, the configuration and the canvas that it would find in the game.</summary>
internal static class ScreenStage
{
    public static bool Takes(string key) =>
        key != RewardedCard.TemplateKey
        && (key.StartsWith("Screens/", StringComparison.Ordinal) || key.StartsWith(ScreenSamples.Folder, StringComparison.Ordinal));

    public static async Task<SceneObject> ShowAsync(string key)
    {
        // A screen can still be looked at while some other configuration is broken.
        GameBoot.LoadConfiguration().Forget();
        SceneObject.Build("Screen stage", parent: null, root => root.AddScreenCanvas());

        var mapped = Asset.Require<UIPrefabMapping>(UIPrefabMapping.Key).Mapping.Find(entry => entry.Template.Key == key);
        return mapped is null
            ? await Asset.InstantiateAsync(key, ScreenManager.Instance.ScreensParent)
            : (await ScreenManager.Instance.Show(mapped.Type)).Object;
    }
}
