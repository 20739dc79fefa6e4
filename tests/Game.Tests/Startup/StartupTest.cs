using Vantors.Engine.Screens;
using Vantors.Game.Startup;

namespace Vantors.Game.Tests.Startup;

/// <summary>A test with the shipped configuration, in which the boot screen, the overlays and every level scene are bare.</summary>
public abstract class StartupTest : GameTest
{
    protected StartupTest()
    {
        Replace(InitializationController.SceneKey, root => root.Add(new InitializationController { FillImage = AddBar(root) }));
        Replace(SceneLoaderWithProgress.TemplateKey, root => root.Add(new SceneLoaderWithProgress { ProgressMask = AddBar(root) }));
        Replace(SceneLoader.TemplateKey, root => root.Add(new SceneLoader { FadeCanvasGroup = root.Add<AlphaGroup>() }));
        foreach (var key in Enum.GetValues<LevelType>().Select(LevelSceneLoader.SceneOf))
        {
            Replace(key, root =>
            {
                LevelsBuilt++;
                BareLevel.Build(root);
            });
        }
    }

    protected int LevelsBuilt { get; private set; }

    private static Image AddBar(SceneObject root)
    {
        root.Add<Canvas>();
        return root.AddWidget("Bar", new Image { FillAmount = 0 }, Placement.Fill);
    }
}
