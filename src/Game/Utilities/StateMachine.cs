namespace Vantors.Game.Utilities;

/// <summary>One state of a <see cref="StateMachine"/>; it writes only the steps that it needs.</summary>
public interface IState
{
    void Enter() { }

    void Exit() { }

    void Update() { }

    void PhysicsUpdate() { }
}

/// <summary>Runs one state at a time. A state may change the machine from inside its own update.</summary>
public sealed class StateMachine
{
    public IState? CurrentState { get; private set; }

    public void Initialize(IState state)
    {
        CurrentState = state;
        state.Enter();
    }

    /// <summary>Changing to the present state leaves it and enters it again.</summary>
    public void ChangeState(IState newState)
    {
        CurrentState?.Exit();
        Initialize(newState);
    }

    public void DoUpdate() => CurrentState?.Update();

    public void DoPhysicsUpdate() => CurrentState?.PhysicsUpdate();
}
