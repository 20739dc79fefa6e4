using Vantors.Engine.Collision;
using Vantors.Engine.Input;
using Vantors.Engine.Navigation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Fields;
using Vantors.Engine.Storage;
using Vantors.Engine.Tweens;

namespace Vantors.Engine.Frames;

/// <summary>
/// One run of the game, from its start to its end, stepped frame by frame by a window or by hand. It owns the state behind
/// every static facade, so the next run in the same process starts fresh. There is one run at a time, and one thread plays it.
/// </summary>
public sealed class Run : IDisposable
{
    private static Run? _current;

    private readonly RunOptions _options;
    private readonly List<(object State, Action Forget)> _states = [];
    private readonly CancellationTokenSource _alive = new();
    private readonly SynchronizationContext? _outerContext = SynchronizationContext.Current;
    private int _exitCodeOnClose;
    private bool _isPaused;
    private bool _isFocused = true;

    public Run(RunOptions options)
    {
        if (_current is not null)
            throw new InvalidOperationException("Another run has not ended yet.");

        _options = options;
        _current = this;
        MoveToThisThread();

        // Made early so that it ends late, after everything that may still save a value.
        State<SaveStore>();
    }

    public static RunOptions Options => Current._options;

    /// <summary>Owns the waits that outlive every scene.</summary>
    public static CancellationToken Alive => Current._alive.Token;

    /// <summary>Set once the game has asked to end; the host then stops stepping and exits with it.</summary>
    public int? ExitCode { get; private set; }

    /// <summary>What the host exits with when its window is closed before the game asks to end.</summary>
    public static int ExitCodeOnClose { get => Current._exitCodeOnClose; set => Current._exitCodeOnClose = value; }

    private static Run Current => _current ?? throw new InvalidOperationException("No run has been started.");

    /// <summary>
    /// The run's one instance of a class, made on first use and disposed at the run's end if it can be. Static facades keep their
    /// state here instead of in static fields.
    /// </summary>
    public static T State<T>() where T : class, new() => Slot<T>.Value ?? Current.CreateState<T>();

    /// <summary>False while the window is minimised or another has the keyboard.</summary>
    public static bool IsAttended => Current is { _isFocused: true, _isPaused: false };

    public static void Quit(int exitCode = 0) => Current.ExitCode ??= exitCode;

    /// <summary>From now on the calling thread plays the run, and no other.</summary>
    public void MoveToThisThread() => SynchronizationContext.SetSynchronizationContext(State<WaitQueue>());

    /// <summary>Plays one frame that took the given real time.</summary>
    public void Step(float seconds)
    {
        var behaviours = State<BehaviourSchedule>();
        var waits = State<WaitQueue>();
        var scene = State<SceneGraph>();

        State<Clocks>().BeginFrame(seconds);
        State<InputQueue>().BeginFrame();
        scene.ChangeSceneIfAsked();

        while (State<Clocks>().TakePhysicsStep())
        {
            behaviours.Call(Phase.PhysicsStep);
            State<PhysicsLoop>().Step(Time.FixedStep);
        }

        State<PhysicsLoop>().Smooth(State<Clocks>().StepShare);
        behaviours.StartNewcomers();
        ScreenKeyboard.Update();
        ScreenPointer.Update();
        BackKey.Update();
        behaviours.Call(Phase.Update);
        Tween.Step();
        waits.Resume(WaitPoint.AfterUpdate);
        State<NavWorld>().Step(Time.Delta);

        behaviours.StartNewcomers();
        behaviours.Call(Phase.Animate);
        State<Displacements>().Reapply();
        behaviours.Call(Phase.LateUpdate);

        waits.Resume(WaitPoint.EndOfFrame);
        scene.RemoveDestroyed();
        State<SaveStore>().EndFrame();
    }

    /// <summary>Tells the game that its window was minimised or restored.</summary>
    public void SetPaused(bool paused)
    {
        if (_isPaused == paused)
            return;

        _isPaused = paused;
        State<SceneGraph>().Tell(behaviour => behaviour.NotifyAppPause(paused));
        State<SaveStore>().Flush();
    }

    /// <summary>Tells the game that its window lost or regained the keyboard.</summary>
    public void SetFocused(bool focused)
    {
        if (_isFocused == focused)
            return;

        _isFocused = focused;
        State<SceneGraph>().Tell(behaviour => behaviour.NotifyAppFocus(focused));
        State<SaveStore>().Flush();
    }

    public void Dispose()
    {
        if (_current != this)
            return;

        try
        {
            State<SceneGraph>().Tell(behaviour => behaviour.NotifyAppQuit());
            _alive.Cancel();
            State<SceneGraph>().EndScene(keepSurvivors: false);
            for (var i = _states.Count - 1; i >= 0; i--)
                Close(_states[i].State);
        }
        finally
        {
            _states.ForEach(entry => entry.Forget());
            SynchronizationContext.SetSynchronizationContext(_outerContext);
            _current = null;
        }
    }

    /// <summary>A failure here must not keep the saved values, which come last, from the disk.</summary>
    private static void Close(object state)
    {
        try
        {
            (state as IDisposable)?.Dispose();
        }
        catch (Exception exception)
        {
            Log.Error($"{state.GetType().Name} failed at the end of the run.", exception);
        }
    }

    private T CreateState<T>() where T : class, new()
    {
        var state = Slot<T>.Value = Construct.New<T>();
        _states.Add((state, static () => Slot<T>.Value = null));
        return state;
    }

    private static class Slot<T> where T : class
    {
        public static T? Value;
    }
}
