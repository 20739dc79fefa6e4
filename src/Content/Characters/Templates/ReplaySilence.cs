using Vantors.Engine.Screens;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Characters.Templates;

/// <summary>Takes a sign out of a replay, in which it would show through walls and hide the shooter.</summary>
internal sealed class ReplaySilence : Behaviour
{
    public required WorldCanvas Sign { get; init; }

    protected override void OnLateUpdate() => Sign.Enabled = !Replay.IsShown;
}
