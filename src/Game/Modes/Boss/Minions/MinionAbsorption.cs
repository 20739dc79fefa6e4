using Vantors.Engine.Collision;
using Vantors.Engine.Tweens;

namespace Vantors.Game.Modes.Boss.Minions;

/// <summary>Stays for a moment where its minion died, and swallows the shots that were still on their way there.</summary>
public sealed class MinionAbsorption : Behaviour
{
    public required float AbsorbDuration { get; init; }

    public required Collider AbsorbCollider { get; init; }

    public void Activate()
    {
        Object.SetParent(null, keepWorldPose: true);
        AbsorbCollider.Enabled = true;
        Tween.DelayedCall(AbsorbDuration, Object.Destroy).BindTo(this);
    }

    protected override void OnCreate() => AbsorbCollider.Enabled = false;
}
