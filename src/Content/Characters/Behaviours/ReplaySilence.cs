using Vantors.Engine.Screens;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>
/// Takes a sign out of a replay, in which it would show through walls and hide the shooter, and out of the ending, which needs no
/// warning and no call for help.
/// </summary>
internal sealed class ReplaySilence : Behaviour
{
    private Player? _gunner;

    public required WorldCanvas Sign { get; init; }

    protected override void OnStart() => _gunner = Scene.FindFirst<Player>();

    protected override void OnLateUpdate() => Sign.Enabled = !Replay.IsShown && _gunner is not { IsOutOfPlay: true };
}
