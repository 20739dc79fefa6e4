using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Knocks whenever its object shows, if the hostage is near.</summary>
public sealed class DoorKnockSound : Behaviour
{
    private const float SqrDistance = 64;

    protected override void OnEnable()
    {
        if (Data.SceneLinks.Cover?.PatternController?.Agent is { Exists: true } hostage
            && Vector3.DistanceSquared(hostage.Object.Position, Object.Position) < SqrDistance)
        {
            AudioManager.Play(Sounds.DoorKnock);
        }
    }
}
