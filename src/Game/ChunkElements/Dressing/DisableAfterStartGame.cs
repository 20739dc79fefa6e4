using Vantors.Game.LevelFlow;
using Vantors.Game.Services;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Dressing for the menu, which goes when the level's intro starts.</summary>
public sealed class DisableAfterStartGame : Behaviour
{
    protected override void OnStart() => GlobalEventDispatcher.Instance.AddListener<StartGameAnimationTriggeredEvent>(OnIntro, Alive);

    private void OnIntro(StartGameAnimationTriggeredEvent news) => Object.Destroy();
}
