using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Services;
using Vantors.Game.Skins;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.LevelFlow;

/// <summary>The root of a scene that has the level services: brings the scene up, pumps the services, and tears it all down.</summary>
public abstract class SceneController : Behaviour
{
    private InitGameSequence? _startSequence;

    /// <summary>The services take their step before everything that they serve.</summary>
    protected override int Order => -100;

    /// <summary>A failure ends the load that is waiting for this scene.</summary>
    protected abstract Task BringUp();

    protected static void StartServices(bool isGameplay)
    {
        LevelInitializer.Init(Data.LevelState.Mode);
        LevelServices.Init(isGameplay);
    }

    /// <summary>Runs the scene's start sequence, which is broken off if the scene ends first.</summary>
    protected Task<IGameController?> RunSequence(InitGameSequence sequence)
    {
        _startSequence = sequence;
        return sequence.Start();
    }

    protected sealed override void OnStart() => BringUpOrFail().Forget(this);

    protected override void OnUpdate() => LevelServices.Update();

    protected override void OnDestroy()
    {
        _startSequence?.Break();
        LevelServices.DeInit();
        Data.DeInit();
        ResourcesCleaner.Clear();
    }

    private async Task BringUpOrFail()
    {
        try
        {
            await BringUp();
        }
        catch (Exception exception) when (exception is not OperationCanceledException && SceneChange.IsSceneAwaited)
        {
            SceneChange.Fail(exception);
        }
    }
}
