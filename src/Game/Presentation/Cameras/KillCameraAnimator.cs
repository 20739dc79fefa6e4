using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Services;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>The replay of an enemy's shot that will reach the player: the camera goes to meet the bullet, and comes back with it.</summary>
public sealed class KillCameraAnimator : Replay
{
    public const string TemplateKey = "Prefabs/KillCameraAnimator.prefab";

    private const float TimeAfterArrival = 0.05f;

    /// <summary>From nearer to the bullet, a tall window would not show the shooter behind it.</summary>
    private const float NearestToBullet = 2.6f;

    /// <summary>Half of a balcony, which is soon cut away below whoever stands on it.</summary>
    private const float Footing = 1.5f;

    /// <summary>A muzzle is at most so high above the floor that the shooter stands on.</summary>
    private const float HighestMuzzle = 2.2f;

    /// <summary>The progress at which the shooter is seen best.</summary>
    private const float CloseUpAt = 0.13f;

    /// <summary>Between these shares of the progress a house that is cut open would catch the eye. Else it flits by.</summary>
    private const float CloseUpFrom = 0.08f;
    private const float CloseUpTo = 0.2f;

    /// <summary>Above the middle of the body.</summary>
    private const float HeadHeight = 0.6f;

    /// <summary>Lines of sight are tried this far to both sides of the lens. A house that stands farther aside hides nobody.</summary>
    private const float Elbow = 0.25f;

    /// <summary>The way to the bullet and back is tried in such steps of the progress, so that no pillar fits between two tries.</summary>
    private const float WayStep = 0.005f;

    /// <summary>In metres. So far beyond the gunner, a shot has missed him, as it may when he flies on to the next chunk.</summary>
    private const float PastGunner = 1;

    private readonly Bystanders _bystanders = new();
    private SceneObject _bulletTransform = null!;
    private Vector3 _muzzle;
    private float _floor;
    private Vector3 _bulletForward;
    private Vector3 _bulletLeft;
    private bool _isShield;
    private bool _sparesScenery;

    public static bool IsAnimation => Slot.Running is not null;

    /// <summary>Where the camera is by the replay's progress, from 0 at its usual place to 1 at the bullet.</summary>
    public required AnimationCurve ForwardCurve { get; init; }

    public required AnimationCurve LeftCurve { get; init; }

    /// <summary>
    /// On this share of the way to the bullet nobody is shown, and no scenery. But where it would cut a house open that hides nothing
    /// of the shooter, all scenery stays.
    /// </summary>
    public required AnimationCurve CutawayCurve { get; init; }

    /// <summary>
    /// A shot that leads a circling gunner comes straight at a camera that is level with him, and would seem to stand still before the
    /// shooter. In a tall window he hangs far below the camera, which then need not duck.
    /// </summary>
    public required AnimationCurve DuckCurveShield { get; init; }

    /// <summary>Where the camera looks, from 0 at the bullet to 1 in its usual direction.</summary>
    public required AnimationCurve LookAtCurve { get; init; }

    public required AnimationCurve LookAtCurveShield { get; init; }

    public required AnimationCurve TimescaleCurve { get; init; }

    public required AnimationCurve TimescaleCurveShield { get; init; }

    /// <summary>A replay is loading or running.</summary>
    internal static bool IsBusy => Slot.IsLoading || IsAnimation;

    private AnimationCurve TimescaleInUse => _isShield ? TimescaleCurveShield : TimescaleCurve;

    private bool HasMissed =>
        Vector3.Dot(_bulletTransform.Position - Data.SceneLinks.Player.Object.Position, _bulletForward) > PastGunner;

    private static SceneObject Pivot => Data.SceneLinks.MainCameraTransform.Parent!;

    private static ReplaySlot<KillCameraAnimator> Slot => Run.State<ReplaySlot<KillCameraAnimator>>();

    /// <param name="isShield">This bullet has just raised the player's shield.</param>
    public static async Task TryStart(SceneObject bullet, Vector3 bulletDirection, float distance, float bulletTime, bool isShield)
    {
        var line = new Ray(bullet.Position, bulletDirection);
        if (IsBusy || Physics.Raycast(line, out _, distance, LayerMaskCustom.HardAll, Triggers.Ignore))
            return;

        KillEnemyCameraAnimator.Cancel();
        if (await Slot.Load(TemplateKey) is { } replay)
            replay.BeginIfSeen(bullet, bulletDirection, distance, bulletTime, isShield);
    }

    public static void Stop()
    {
        Slot.CancelLoad();
        Slot.Running?.EndAnimation();
    }

    protected override void OnLateUpdate()
    {
        if (Slot.Running != this)
            return;

        if (!AdvanceClock() || _bulletTransform is not { Exists: true, ActiveInScene: true } || HasMissed)
        {
            EndAnimation();
            return;
        }

        var position = PlaceAt(Progress, Pivot.Position, _bulletTransform.Position);
        var turn = Mathx.Clamp01((_isShield ? LookAtCurveShield : LookAtCurve).Evaluate(Progress));
        var toBullet = _bulletTransform.Position - position;
        Object.SetPose(position, Quaternion.Look(Vector3.Lerp(toBullet, Pivot.Forward, turn)));
        if (!_isShield)
        {
            var cutaway = MathF.Min(toBullet.Length() * CutawayCurve.Evaluate(Progress), DepthOfFloorInView());
            Lens.NearClip = _sparesScenery ? Camera.UsualNearClip : MathF.Max(Camera.UsualNearClip, cutaway);
            _bystanders.HideBetween(position, _muzzle);
            _bystanders.HideNearer(cutaway, Lens, Footing);
        }

        SetTimeScale(TimescaleInUse);
    }

    protected override void EndAnimation()
    {
        _bystanders.Show();
        base.EndAnimation();
    }

    private Vector3 PlaceAt(float progress, Vector3 pivot, Vector3 bullet)
    {
        var duck = Display.Width > Display.Height ? DuckCurveShield.Evaluate(progress) : 0;
        var aside = _isShield ? Vector3.Down * duck : _bulletLeft * LeftCurve.Evaluate(progress);
        var nearest = 1 - NearestToBullet / Vector3.Distance(pivot, bullet);
        var forward = MathF.Min(ForwardCurve.Evaluate(progress), MathF.Max(0, nearest));
        return Vector3.Lerp(pivot, bullet, forward) + aside;
    }

    /// <summary>Whether the near plane would cut a house open, and uncover nothing of the shooter by that.</summary>
    private bool ShouldSpareScenery(float seconds, float bulletSpeed)
    {
        var cutsOpen = false;
        for (var progress = 0f; progress < 1; progress += WayStep)
        {
            var cutaway = CutawayCurve.Evaluate(progress);
            if (cutaway <= 0)
                continue;

            var flight = progress * seconds;
            var pivot = LevelServices.CameraTransformManager.GetPositionAfter(Pivot, flight);
            var bullet = _muzzle + _bulletForward * (bulletSpeed * flight);
            var lens = PlaceAt(progress, pivot, bullet);
            for (var aside = -Elbow; aside <= Elbow; aside += Elbow)
            {
                if (Uncovers(cutaway, lens + _bulletLeft * aside))
                    return false;
            }

            var window = new Vector2(Display.Aspect * HalfHeight, 1) * (cutaway * Vector3.Distance(lens, bullet));
            cutsOpen |= progress is > CloseUpFrom and < CloseUpTo && ReplayStand.CutsOpen(bullet, lens - bullet, window);
        }

        return cutsOpen;
    }

    private bool Uncovers(float cutaway, Vector3 lens)
    {
        var body = _bystanders.Shown?.Center ?? _muzzle;
        return IsUncovered(_muzzle) || IsUncovered(body) || IsUncovered(body + Vector3.Up * HeadHeight);

        bool IsUncovered(Vector3 point) =>
            !ReplayStand.IsSeen(point, lens) && ReplayStand.IsSeen(point, Vector3.Lerp(lens, point, cutaway));
    }

    /// <summary>Whether the close-up shows the shooter's chest or head. Loose things stop no shot, but hide who fired it.</summary>
    private bool IsSeen(IEnemy shooter)
    {
        var lens = Vector3.Lerp(Pivot.Position, _muzzle, _isShield ? 0 : ForwardCurve.Evaluate(CloseUpAt));
        lens = Vector3.Lerp(lens, _muzzle, _isShield ? 0 : CutawayCurve.Evaluate(CloseUpAt));
        return ReplayStand.IsSeen(shooter.Center, lens) || ReplayStand.IsSeen(shooter.Center + Vector3.Up * HeadHeight, lens);
    }

    /// <summary>Where the picture's lower edge meets the shooter's floor, which would show what lies below if it were cut open.</summary>
    private float DepthOfFloorInView() =>
        LowerEdge.Y < 0 ? MathF.Max(0, (Object.Position.Y - _floor) / -LowerEdge.Y) : float.MaxValue;

    private void BeginIfSeen(SceneObject bullet, Vector3 direction, float distance, float flightTime, bool isShield)
    {
        _bulletTransform = bullet;
        _muzzle = bullet.Position;
        _bystanders.Shown = bullet.Get<EnemyBulletController>()?.Enemy;
        var down = new Ray(_muzzle, Vector3.Down);
        _floor = Physics.Raycast(down, out var floor, HighestMuzzle, LayerMaskCustom.HardAll, Triggers.Ignore)
            ? floor.Point.Y
            : _muzzle.Y - HighestMuzzle;
        _bulletForward = direction;
        _bulletLeft = Vector3.Cross(direction, Vector3.Up).Normalized;
        _isShield = isShield;
        if (_bystanders.Shown is { } shooter && !IsSeen(shooter))
        {
            Object.DestroyNow();
            return;
        }

        var seconds = flightTime + TimeAfterArrival;
        _sparesScenery = !isShield && ShouldSpareScenery(seconds, distance / flightTime);
        StartClock(seconds, TimescaleInUse.Evaluate(0));
    }
}
