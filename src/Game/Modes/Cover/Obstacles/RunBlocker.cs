using Vantors.Engine.Tweens;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Holds the runner on its object, until it is destroyed.</summary>
public sealed class RunBlocker : Behaviour
{
    private const float HostageRotateTime = 1;

    private Tween? _turn;

    public RunnerController Controller { get; private set; } = null!;

    /// <param name="isBlock">The runner shows that it is stuck.</param>
    public void Init(bool isBlock)
    {
        Controller = Object.Require<RunnerController>();
        Controller.PauseMoving();
        if (isBlock)
            Announce(BlockedState.Blocked);
    }

    public void Announce(BlockedState state) => EventBus.Dispatch(new RunnerBlockedStateChanged(Controller, state));

    public void Face(Vector3 point)
    {
        _turn?.Kill();
        if ((point - Object.Position).Flat.Normalized is var way && way != Vector3.Zero)
            _turn = Tween.Rotate(Object, Quaternion.Look(way), HostageRotateTime).SetEase(Ease.OutCubic).BindTo(this);
    }

    /// <summary>Moves a carried runner in a straight line. False if it is caught or killed before it gets there, and so stays.</summary>
    public async Task<bool> WalkTo(Vector3 place, float seconds)
    {
        if (!Controller.IsOnNavMesh)
            return false;

        Face(place);
        var walk = Tween.Move(Object, place, seconds).SetEase(Ease.Linear).BindTo(this);
        await Wait.Until(() => !walk.IsActive || !Controller.IsOnNavMesh, Alive);
        walk.Kill();
        return Controller.IsOnNavMesh;
    }

    /// <summary>Switches the runner's own drive off, so that it can be carried, or on again.</summary>
    public void SetCarried(bool isCarried)
    {
        Controller.Enabled = !isCarried;
        Controller.NavMeshAgent.Enabled = !isCarried;
    }

    protected override void OnDestroy()
    {
        if (Controller.Exists)
            Controller.ContinueMoving();
    }
}
