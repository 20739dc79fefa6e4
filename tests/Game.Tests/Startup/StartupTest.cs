using Vantors.Game.Startup;

namespace Vantors.Game.Tests.Startup;

/// <summary>A test with the shipped configuration, boot screen and overlays, in which every level scene is bare.</summary>
public abstract class StartupTest : GameTest
{
    protected StartupTest()
    {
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
}
