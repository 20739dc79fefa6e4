using Vantors.Engine.Drawing;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Ragdolls;

namespace Vantors.Game.ChunkElements;

/// <summary>Puts a character's body to rest after its chunk is finished, or takes it away if it is still falling.</summary>
public sealed class ActivatedRagdoll : Behaviour, IActivatedElement
{
    private BaseSkinBody? _skinBody;
    private BaseSkinRagdoll? _skinRagdoll;
    private float _sleepTimeout;

    /// <summary>Takes away a body that lies still, too.</summary>
    public bool DisableRenderWithRigidbody { get; init; }

    public void Init(BaseSkinBody skinBody, BaseSkinRagdoll skinRagdoll)
    {
        _skinBody = skinBody;
        _skinRagdoll = skinRagdoll;
    }

    public bool PrepareForUpdateDisable()
    {
        _sleepTimeout = IActivatedElement.SleepTimeout;
        return true;
    }

    public void UpdateDisable(float deltaTime)
    {
        if (!Countdown.RunsOut(ref _sleepTimeout, deltaTime))
            return;

        var isMoving = _skinBody?.HeadRigidbody?.Velocity.Length() > IActivatedElement.RestingSpeed;
        _skinRagdoll?.Ragdoll.Freeze(keepColliders: true);
        if (isMoving || DisableRenderWithRigidbody)
            Swell.ShrinkAway(Object, (_skinBody?.BodyTransform ?? Object).Position);
    }
}
