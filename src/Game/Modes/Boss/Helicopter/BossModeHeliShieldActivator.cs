using Vantors.Engine.Collision;
using Vantors.Game.Economy;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Helicopter;

/// <summary>Raises a held shield when debris comes near. For a moment after that, all debris that arrives dies on it.</summary>
public sealed class BossModeHeliShieldActivator : Behaviour
{
    private const float RechargeInterval = 1;
    private const float ShieldShowAnimSpeedMultiplier = 1.5f;
    private const float ScaleMultiplier = 2;

    /// <summary>The bubble faces a point this far ahead.</summary>
    private const float Ahead = 10;

    private readonly List<IDebris> _createdDebris = [];
    private float _activeTimeLeft;

    /// <summary>The zone from which debris is measured.</summary>
    public required Collider Collider { get; init; }

    private bool IsActive => _activeTimeLeft > 0;

    protected override void OnEnable()
    {
        EventBus.AddListener<BossModeDebrisCreate>(OnDebrisCreate, WhileActive);
        EventBus.AddListener<BossModeDebrisDestoy>(gone => _createdDebris.Remove(gone.Debris), WhileActive);
        EventBus.AddListener<BossHelicopterBeforeDownEvent>(OnContact, WhileActive);
    }

    protected override void OnUpdate()
    {
        _activeTimeLeft -= Time.Delta;

        // From the end, as a piece that strikes the shield may leave the list at once.
        for (var i = _createdDebris.Count - 1; i >= 0; i--)
        {
            if (_createdDebris[i] is { IsInitialized: true } debris)
                Watch(debris);
        }
    }

    private void Watch(IDebris debris)
    {
        var distance = Vector3.Distance(debris.GetPosition(), Collider.ClosestPoint(debris.GetPosition()));
        if (distance <= debris.GetShieldEnableDistance)
            TryActivate();
        if (IsActive && distance <= debris.GetShieldCollisionDistance)
            debris.ShieldCollision();
    }

    private void TryActivate()
    {
        if (IsActive || !ShieldsAgent.CanSpend || Data.SceneLinks.Player.Shield is not { } bubble)
            return;

        _activeTimeLeft = RechargeInterval;
        bubble.TryActivate(Object.Position + Object.Forward * Ahead, RechargeInterval, ScaleMultiplier, ShieldShowAnimSpeedMultiplier);
    }

    private void OnDebrisCreate(BossModeDebrisCreate made)
    {
        if (!_createdDebris.Contains(made.Debris))
            _createdDebris.Add(made.Debris);
    }

    private void OnContact(BossHelicopterBeforeDownEvent contact)
    {
        // In a long frame a piece can get here without ever having been seen near.
        TryActivate();
        if (!IsActive)
            return;

        contact.Debris.ShieldCollision();
        contact.IsShieldActivated = true;
    }
}
