using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Tweens;
using Vantors.Game.Characters.Signs;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Minions.Frog;

/// <summary>Sits on the scenery, turns to the camera, crouches and leaps at the helicopter, through any glass in its way.</summary>
public abstract class MinionFrogBase : BossDebris, ITriggerListener
{
    private const float HeadStart = 0.05f;

    private AttackPath? _path;
    private float _time;
    private Vector3 _velocity;

    public PoolItemType BloodEffect { get; init; }

    /// <summary>Seconds of the turn toward the camera.</summary>
    public float RotationDuration { get; init; }

    /// <summary>Seconds of the crouch.</summary>
    public float AttackDelay { get; init; }

    public Marks Marks { get; init; } = null!;

    public Animator Animator { get; init; } = null!;

    public MinionAbsorption Absorption { get; init; } = null!;

    protected abstract bool IsMarksActiveOnAttack { get; }

    private Quaternion FacingCamera => Quaternion.Look((Data.SceneLinks.MainCameraTransform.Position - Object.Position).Flat);

    public void PrepareToAttack(float speed, float angle, float angleHorizontal) => Jump(speed, angle, angleHorizontal).Forget(this);

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer == Layers.SoftCustomInteraction)
            other.Object.Get<GlassDestroyer>()?.Shoot(_velocity.Length(), Object.Position, _velocity.Normalized);
    }

    protected abstract AttackPath CalculatePositions(float speed, float angleVertical, float angleHorizontal);

    protected override void OnStart()
    {
        base.OnStart();
        EventBus.AddListener<BossHelicopterBeforeDownEvent>(_ => Marks.HideExclamationMark(), Alive);
    }

    protected override void OnUpdate()
    {
        if (!IsInitialized)
            return;

        Object.Rotation = FacingCamera;
        if (_path is not { } path || Time.Delta == 0)
            return;

        if (_time >= path.FlyTime)
        {
            Die();
            return;
        }

        _time = MathF.Min(_time + Time.Delta, path.FlyTime);
        _velocity = (path.PositionAfter(_time) - Object.Position) / Time.Delta;
        Object.Position = path.PositionAfter(_time);
    }

    protected override void OnDying()
    {
        Absorption.Activate();
        Marks.HideExclamationMark();
        base.OnDying();
    }

    protected override void SpawnDeathEffect()
    {
        SpawnBlood(BloodEffect);
        base.SpawnDeathEffect();
    }

    protected override void PlaySound() => AudioManager.Play(Sounds.ToadDeath);

    private async Task Jump(float speed, float angleVertical, float angleHorizontal)
    {
        Tween.Rotate(Object, FacingCamera, RotationDuration);
        await Wait.Seconds(RotationDuration, Alive);

        IsInitialized = true;
        Animator.SetTrigger("Attack");
        if (IsMarksActiveOnAttack)
            Marks.ShowExclamationMark();
        EventBus.Dispatch(new PathTrackAddAccelerationEvent(Value: 0, Sender: this));
        await Wait.Seconds(AttackDelay, Alive);

        _path = CalculatePositions(speed, angleVertical, angleHorizontal);
        _time = HeadStart;
    }
}
