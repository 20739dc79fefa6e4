using Vantors.Game.Modes.Boss.Tracks;

namespace Vantors.Game.Modes.Boss.Abilities;

/// <summary>The giant turns at an even rate, and raises dust with its feet.</summary>
public abstract class BossAbility_Turn : BossAbility_BaseAnimator
{
    private float _angleLeft;
    private float _rate;

    /// <summary>The degrees to turn, and the seconds for it. With no sensible time, the giant turns at once.</summary>
    protected abstract (float Angle, float Seconds) Plan(BossAbilityController owner);

    protected static float AngleTo(Vector3 direction, BossAbilityController owner) =>
        owner.Boss.Object.Forward.Flat.SignedAngleTo(direction.Flat, Vector3.Up);

    protected sealed override void OnActivated(BossAbilityController owner)
    {
        base.OnActivated(owner);
        (_angleLeft, var seconds) = Plan(owner);
        _rate = seconds > 0 && float.IsFinite(seconds) ? MathF.Abs(_angleLeft) / seconds : float.MaxValue;
        owner.SkinAnimator.EnableInverseRotation(_angleLeft < 0);
        ShowTurning(owner, _angleLeft != 0);
    }

    protected sealed override void OnDeactivated(BossAbilityController owner)
    {
        base.OnDeactivated(owner);
        ShowTurning(owner, false);
    }

    protected sealed override void OnUpdate()
    {
        if (Owner is null || _angleLeft == 0)
            return;

        var step = Mathx.MoveTowards(0, _angleLeft, _rate * Time.Delta);
        Owner.Boss.Object.Rotate(Vector3.Up * step);
        _angleLeft -= step;
        if (_angleLeft == 0)
            ShowTurning(Owner, false);
    }

    private static void ShowTurning(BossAbilityController owner, bool isTurning)
    {
        owner.SkinAnimator.EnableRotation(isTurning);
        owner.Boss.ShowRotationDust(isTurning);
    }
}

/// <summary>The giant turns after the helicopter, so that it faces it when its next ability begins.</summary>
public sealed class BossAbility_Rotate : BossAbility_Turn
{
    /// <summary>Degrees on top.</summary>
    public float RotationOffset { get; init; }

    public override int AbilityId => (int)BossAbilityType.Rotate;

    protected override (float Angle, float Seconds) Plan(BossAbilityController owner)
    {
        var (track, next) = (owner.Track, owner.AbilityIndex + 1);
        var (from, to) = (owner.GetAbilityPositionOnTrack(owner.AbilityIndex), owner.GetAbilityPositionOnTrack(next));
        var lap = to < from ? track.GetTimeByPosition(track.Path.Length) : 0;
        var seconds = track.GetTimeByPosition(to) + lap - track.GetTimeByPosition(from);

        var giant = owner.Boss.Object;
        var place = giant.GetInParents<BossPath>()?.GetPositionOverTime(float.IsFinite(seconds) ? seconds : 0) ?? giant.Position;
        return (AngleTo(owner.GetAbilityWorldPosition(next) - place, owner) + RotationOffset, seconds);
    }
}

/// <summary>The giant turns to face the world's +z.</summary>
public sealed class BossAbility_LookForward : BossAbility_Turn
{
    public required float Duration { get; init; }

    public override int AbilityId => (int)BossAbilityType.LookForward;

    protected override (float Angle, float Seconds) Plan(BossAbilityController owner) => (AngleTo(Vector3.Forward, owner), Duration);
}

/// <summary>A giant on a <see cref="BossPathCurved"/> turns back to face the way that it walks.</summary>
public sealed class BossAbility_ResetLocalRotation : BossAbility_Turn
{
    public required float Duration { get; init; }

    public override int AbilityId => (int)BossAbilityType.LookForward;

    protected override (float Angle, float Seconds) Plan(BossAbilityController owner) =>
        owner.Boss.Object.GetInParents<BossPathCurved>() is { } path
            ? (AngleTo(path.GetRotationByTime(Duration) * Vector3.Forward, owner), Duration)
            : (0, Duration);
}
