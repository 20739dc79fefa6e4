namespace Vantors.Game.Skins.Ragdolls;

/// <summary>The ragdoll of characters that come in crowds: once frozen, it leaves the physics altogether.</summary>
public sealed class RunningSkinRagdoll : BaseSkinRagdoll
{
    private const float RestingSpeedSquared = 0.1f;

    public override void Enable(bool isEnable)
    {
        base.Enable(isEnable);
        Body.TriggerHeadCollider(!isEnable);
    }

    public override bool Deactivate()
    {
        if (!Exists || GetRigidbodies() is not [var trunk, ..])
            return true;

        var wasResting = trunk.Velocity.LengthSquared() < RestingSpeedSquared;
        Ragdoll.Freeze();
        return wasResting;
    }
}
