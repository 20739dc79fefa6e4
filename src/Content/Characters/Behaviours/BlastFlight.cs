using Vantors.Game.Characters;
using Vantors.Game.Skins;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>Sends whom a blast kills cartwheeling out of its fireball, on the way that the blast has pushed him.</summary>
internal sealed class BlastFlight(Killable victim) : Behaviour
{
    /// <summary>Enough to leave the fire while the slow motion lasts, in metres a second.</summary>
    private const float Outward = 9.5f;

    private const float Upward = 6;

    /// <summary>Radians a second.</summary>
    private const float Spin = 7;

    public static async Task LaunchOncePushed(SkinContainer skin)
    {
        await Wait.NextFrame(skin.Alive);
        var limbs = skin.Ragdoll.GetRigidbodies();
        var away = limbs.MeanVelocity.Flat.Normalized;
        limbs.Throw(away * Outward + Vector3.Up * Upward - limbs.MeanVelocity, away, Spin);
    }

    protected override void OnCreate() => victim.Damaged += (cause, _) =>
    {
        if (cause == DamageCause.Explosion && victim.IsKilled)
            LaunchOncePushed(victim.Skin).Forget(this);
    };
}
