using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.ChunkElements;
using Vantors.Game.State;

namespace Vantors.Workbench.Playing;

/// <summary>
/// Shoots like a fair human player: only at what is in plain view, never sooner than a reaction time after it came into view, with
/// a moment to swing from one target to the next, and a little beside the mark. All its times are real seconds.
/// </summary>
internal sealed class Marksman(Hand hand, Random random)
{
    private const float ReactionTime = 0.35f;
    private const float SwingTime = 0.15f;

    /// <summary>How long the trigger is held on what should fall to one shot, before the next target gets its turn.</summary>
    private const float BurstTime = 0.2f;

    /// <summary>How long a tough enemy is worked on at a time.</summary>
    private const float LongBurstTime = 0.7f;

    /// <summary>The aim is off by up to this share of the screen's height.</summary>
    private const float AimError = 0.012f;

    /// <summary>The band of the screen's height that is free of the level bar.</summary>
    private const float HighestShot = 0.88f;

    private const int Blockers = LayerMaskCustom.HardAll | LayerMaskCustom.SmallCharacter;

    private List<Target> _targets = [];
    private List<Hostage> _hostages = [];
    private SceneObject? _chunk;
    private Target? _current;
    private float _chosenAt;
    private bool _hasFired;
    private Vector2 _error;

    private static float Now => Time.UnscaledNow;

    /// <summary>The gun went off. A click while it reloads does nothing, so a target keeps its turn until then.</summary>
    public void HearShot() => _hasFired = true;

    public void Fight(SceneObject chunk, bool isContinuous)
    {
        if (chunk != _chunk)
            Survey(chunk);

        _targets.ForEach(Watch);
        var turn = _current?.IsTough == true || !(_hasFired || isContinuous) ? LongBurstTime : BurstTime;
        if (_current is not { IsNoticed: true } || Now > _chosenAt + SwingTime + turn)
            Choose();

        if (_current?.Point is { } point && Now >= _chosenAt + SwingTime)
        {
            _current.LastShotAt = Now;
            hand.FireAt(point + _error, isContinuous);
        }
        else
        {
            hand.LetGo();
        }
    }

    /// <summary>Where a world point is on the screen, if a shot there would reach the object.</summary>
    private static Vector2? Sight(SceneObject target, Vector3 point)
    {
        var camera = Data.SceneLinks.MainCamera;
        if (!camera.Sees(point) || camera.WorldToViewport(point).Y > HighestShot)
            return null;

        var eye = camera.Object.Position;
        var isBlocked = Physics.Raycast(new Ray(eye, point - eye), out var hit, Vector3.Distance(eye, point), Blockers)
            && !hit.Object!.IsAtOrBelow(target);
        return isBlocked ? null : camera.WorldToScreen(point).XY;
    }

    private void Survey(SceneObject chunk)
    {
        _chunk = chunk;
        _hostages = chunk.GetAllInChildren<Hostage>();
        _targets =
        [
            .. chunk.GetAllInChildren<Enemy>().Select(enemy => new Target(enemy, null)),
            .. chunk.GetAllInChildren<Explosive>(includeInactive: true).Select(explosive => new Target(null, explosive)),
        ];
    }

    private void Watch(Target target)
    {
        target.Point = target switch
        {
            { Enemy: { IsAlive: true } enemy } =>
                Sight(enemy.Object, enemy.Center) ?? Sight(enemy.Object, enemy.Skin.Body.HeadCollider.Bounds.Center),
            { Explosive: { IsRunning: true, IsDestroyed: false } explosive } when IsWorthIt(explosive) =>
                Sight(explosive.Object, explosive.GetCenter()),
            _ => null,
        };
        target.InViewSince = target.Point is null ? null : target.InViewSince ?? Now;
    }

    /// <summary>A blast is worth a shot when it catches more than a bullet would, and no hostage.</summary>
    private bool IsWorthIt(Explosive explosive)
    {
        bool IsCaught(IKillable character, float margin) =>
            character.IsAlive && Vector3.Distance(character.Center, explosive.GetCenter()) < explosive.ExplosionRadius + margin;

        return _targets.Sum(target => target.Enemy is { } enemy && IsCaught(enemy, -0.3f) ? enemy.CurrentHealth : 0) > 1
            && !_hostages.Exists(hostage => IsCaught(hostage, 1.5f));
    }

    /// <summary>Takes the most pressing of the targets at which no bullet is on its way.</summary>
    private void Choose()
    {
        var next = _targets.Where(target => target.IsNoticed)
            .OrderBy(target => !target.IsTough && Now < target.LastShotAt + 0.5f)
            .ThenByDescending(target => target.Explosive is not null)
            .ThenByDescending(target => target.Enemy?.Marks?.IsActive)
            .ThenBy(target => target.LastShotAt)
            .FirstOrDefault();

        _chosenAt = next == _current ? Now - SwingTime : Now;
        (_current, _hasFired) = (next, false);
        _error = (new Vector2(random.NextSingle(), random.NextSingle()) * 2 - Vector2.One) * AimError * Display.Height;
    }

    private sealed record Target(Enemy? Enemy, Explosive? Explosive)
    {
        public Vector2? Point { get; set; }

        public float? InViewSince { get; set; }

        public float LastShotAt { get; set; } = float.NegativeInfinity;

        public bool IsNoticed => Now - InViewSince >= ReactionTime;

        public bool IsTough => Enemy?.CurrentHealth > 1;
    }
}
