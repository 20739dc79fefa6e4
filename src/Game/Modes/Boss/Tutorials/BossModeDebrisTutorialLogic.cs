using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Presentation.Tutorials;

namespace Vantors.Game.Modes.Boss.Tutorials;

/// <summary>Waits a moment, and then points at the thrown piece or the frog that is nearest to the helicopter.</summary>
public sealed class BossModeDebrisTutorialLogic : BaseBossModeShootTutorialLogic
{
    private readonly List<IDebris> _debrises = [];
    private BossDebris? _targetDebris;
    private float _delay;

    protected override bool CanShowMessage => _debrises.Contains(_targetDebris!);

    protected override (string Key, bool HasAimText) Message => ("tutorial_obstacle", true);

    /// <param name="seconds">Of game time, as the throw waits too while another lesson is up.</param>
    public void SetDelay(float seconds) => _delay = seconds;

    public override void Prepare(BaseTutorial tutorial)
    {
        base.Prepare(tutorial);
        EventBus.AddListener<BossModeDebrisCreate>(made => _debrises.Add(made.Debris), tutorial.Alive);
        EventBus.AddListener<BossModeDebrisDestoy>(gone => _debrises.Remove(gone.Debris), tutorial.Alive);
    }

    public override async Task StartTutorial()
    {
        await Wait.Seconds(_delay, Tutorial.Alive);
        _targetDebris = NearestToCamera(_debrises.OfType<BossDebris>());
        await base.StartTutorial();
    }

    protected override SceneObject? GetTutorialTarget() => _targetDebris?.Object;

    protected override Vector3 GetTutorialTargetPoint() => _targetDebris!.GetPosition();
}
