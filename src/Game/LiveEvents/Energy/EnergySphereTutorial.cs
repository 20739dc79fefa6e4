using Vantors.Engine.Collision;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Tutorials;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.LiveEvents.Energy;

/// <summary>Sits on the one sphere that a chunk brings along, and asks for a shot at it as the camera passes.</summary>
public sealed class EnergySphereTutorial : ShootTutorial
{
    /// <summary>The progress within which the lesson may begin. A player who is carried past it meets it in the next level.</summary>
    private const float Window = 0.1f;

    /// <summary>The cosine of the widest miss that is forgiven.</summary>
    private const float OnTarget = 0.999f;

    private PatternController? _pattern;

    public EnergySphereTutorial() => Type = TutorialType.EnergySphere;

    public float StartProgress { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        _pattern = Object.GetInParents<PatternController>();
        if (IsTutorialComplete)
            Object.Destroy();
        else
            Object.Require<EnergySphere>().Collected += OnSphereCollected;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsWaiting && ProgressIn(_pattern) - StartProgress is >= 0 and < Window && !Replay.IsShown && IsMessageFree && IsInReach())
            TeachShot(Object.Position, LocalisedString.GetLocalisedString("tutorial_energy"), IsAimedAtSphere, IsInReach).Forget(this);
    }

    private bool IsInReach() => LineOfFire.IsOpen(Object, Object.Position);

    private bool IsAimedAtSphere(Hit shot)
    {
        var eye = Data.SceneLinks.MainCameraTransform.Position;
        return Vector3.Dot(Vector3.Normalize(Object.Position - eye), Vector3.Normalize(shot.Point - eye)) > OnTarget;
    }

    private void OnSphereCollected()
    {
        if (!TutorialStarted)
            CompleteTutorial(restoreTime: true, waitForWin: false);
    }
}
