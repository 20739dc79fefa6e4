using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements.Bodies;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>Plays a sound, once, when its object or one of its further points comes close above a floor.</summary>
public class FloorSoundEffect : Behaviour
{
    public required float CheckDistance { get; init; }

    public required string SoundEffect { get; init; }

    public IReadOnlyList<SceneObject> AdditionalPoints { get; init; } = [];

    protected virtual bool IsChecking => true;

    protected override void OnUpdate()
    {
        if (!IsChecking || !HasLanded())
            return;

        AudioManager.Play(SoundEffect);
        Enabled = false;
    }

    private bool HasLanded()
    {
        var hasLanded = IsOverFloor(Object);
        for (var i = 0; i < AdditionalPoints.Count && !hasLanded; i++)
            hasLanded = IsOverFloor(AdditionalPoints[i]);
        return hasLanded;
    }

    private bool IsOverFloor(SceneObject point) =>
        Physics.Raycast(new Ray(point.Position, Vector3.Down), out var hit, CheckDistance, LayerMaskCustom.Hard)
        && hit.Object?.Tag == Tags.Floor;
}

/// <summary>The landing sound of a prop, which counts only once the prop has been woken.</summary>
public sealed class FloorRigidbodyActivatedSoundEffect : FloorSoundEffect
{
    public required RigidbodyActivatedBase ActivatedRigidbody { get; init; }

    protected override bool IsChecking => ActivatedRigidbody.IsActivated;
}
