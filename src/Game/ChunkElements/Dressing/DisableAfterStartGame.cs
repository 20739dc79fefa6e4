using Vantors.Game.LevelFlow;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Dressing for the menu, which goes when the level's intro starts.</summary>
public sealed class DisableAfterStartGame : Behaviour
{
    protected override void OnStart() => EventBus.AddListener<StartGameAnimationTriggeredEvent>(OnIntro, Alive);

    private void OnIntro(StartGameAnimationTriggeredEvent _) => Object.Destroy();
}
