/*
 * Spends a shield charge when a shot is announced and holds the bubble up until the shots are due.
 * TryActivate raises it through Activate if it is down, then sets the timer back by the shot's
 * flight time; OnUpdate counts the timer up until Deactivate closes the bubble. The timer runs
 * only while Activated is set. Separately, the camera's ShowShield event triggers the first
 * animation, once.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Shooting;

/// <summary>The bubble that a held shield charge raises around the gunner when a shot is coming.</summary>
public sealed class ShieldBooster : Behaviour
{
    public const string TemplateKey = "Prefabs/ShieldBooster.prefab";

    public const string StartTrigger = "Start";
    public const string ShowTrigger = "Show";
    public const string StopTrigger = "Stop";
    public const string SpeedIn = "SpeedIn";

    /// <summary>Each shot keeps the bubble up for this multiple of its flight time.</summary>
    private const float FlightMargin = 1.1f;

    /// <summary>Seconds that the bubble stays up after the last shot is due.</summary>
    private float _activeTime = 0.4f;

    /// <summary>
    /// Negative while shots are under way. A shot due in 0.5 seconds takes it from 0 to -0.55, so
    /// with an active time of 0.4 the bubble closes after about 0.95 seconds.
    /// </summary>
    private float _timer;

    public required Animator Animator { get; init; }

    public required SphereCollider ShieldCollider { get; init; }

    public bool Activated { get; private set; }

    public Vector3 Position => Object.Position;

    public float Radius => ShieldCollider.Radius;

    private static bool HasCharge => ShieldsAgent.GetRealShieldCount() > 0;

    /// <summary>A shot has left <paramref name="bulletPosition"/> and will arrive in <paramref name="time"/> seconds.</summary>
    public void TryActivate(Vector3 bulletPosition, float time, float scale = 1, float showAnimSpeedMultiplier = 1)
    {
        if (!Activated && ShieldsAgent.CanSpend)
        {
            Animator.SetFloat(SpeedIn, showAnimSpeedMultiplier);
            Activate(bulletPosition, scale);
        }

        // Tested afresh because Activate may just have set it and zeroed the timer. Shots that
        // come while the bubble is up add their time without spending another charge.
        if (Activated)
            _timer -= FlightMargin * time;
    }

    public void Kill() => ShieldCollider.Enabled = false;

    protected override void OnCreate() => EventBus.AddListener<CameraAnimationListener.Event>(OnCameraAnimation, Alive);

    protected override void OnUpdate()
    {
        if (!Activated)
            return;

        _timer += Time.Delta;
        if (_timer > _activeTime)
            Deactivate();
    }

    /// <summary>A shot that only the shield stopped counts toward the difficulty like a loss.</summary>
    private static void EaseDifficulty()
    {
        Var.WinStreak = 0;
        Var.ShieldLoseStreak++;
        DifficultyController.ChangeGameDifficulty(Var.CurrentLevel, isWin: false, isShield: true);
        LevelServices.CameraTransformManager.UpdateMoveSpeed(BonusLevelsConfigWrapper.AcceptedBonusLevel is not null);
    }

    private void OnCameraAnimation(CameraAnimationListener.Event animation)
    {
        if (animation.Type != CameraAnimationListener.EventType.ShowShield)
            return;

        // Later ShowShield events must not set the trigger again, even if no charge was held at
        // this one.
        EventBus.RemoveListener<CameraAnimationListener.Event>(OnCameraAnimation);
        if (HasCharge)
            Animator.SetTrigger(GlobalSettings.ShieldAlways ? ShowTrigger : StartTrigger);
    }

    private void Activate(Vector3 bulletPosition, float scale)
    {
        Activated = true;
        _timer = 0;
        LevelServices.BoosterManager.RemoveBooster(BoosterType.Shield);
        // Without such a description the previous active time stays in force.
        if (LevelServices.BoosterManager.GetDescription(BoosterType.Shield) is ShieldBoosterDescription description)
            _activeTime = description.ActiveTimeInSeconds;
        AudioManager.Play(Sounds.ShieldActivation);
        Object.LookAt(bulletPosition);
        Object.LocalScale = new Vector3(scale);
        if (!GlobalSettings.ShieldAlways)
            Animator.SetTrigger(ShowTrigger);
    }

    private void Deactivate()
    {
        Activated = false;
        // With ShieldAlways the bubble stays in view between activations, so it is stopped only
        // once the last charge is gone.
        if (!GlobalSettings.ShieldAlways || !HasCharge)
            Animator.SetTrigger(StopTrigger);
        // The charge was removed in Activate, so this count already leaves it out.
        if (!HasCharge)
            Kill();
        if (RemoteConfigWrapper.ShieldsChangeDifficulty)
            EaseDifficulty();
        EventBus.Dispatch(new ShouldUpdateShieldLabelEvent(0));
    }
}
