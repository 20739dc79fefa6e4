using Vantors.Game.ChunkElements;
using Vantors.Game.Presentation.Tutorials;
using Vantors.Game.Shooting;

namespace Vantors.Game.Modes.Boss.Tutorials;

/// <summary>
/// Points at the explosive that is nearest to the helicopter among those that can be shot, as soon as there is one. A player who has
/// already shot one needs no lesson.
/// </summary>
public sealed class BossModeExplosionTutorialLogic : BaseBossModeShootTutorialLogic
{
    private Explosive? _targetExplosive;

    protected override bool CanShowMessage => !_targetExplosive!.IsDestroyed;

    protected override (string Key, bool HasAimText) Message => ("tutorial_crushing", true);

    public override void Prepare(BaseTutorial tutorial)
    {
        base.Prepare(tutorial);
        EventBus.AddListener<PlayerFiredEvent>(OnPlayerFired, tutorial.Alive);
    }

    public override async Task StartTutorial()
    {
        var explosives = Pattern.Object.GetAllInChildren<Explosive>();
        await Wait.Until(
            () =>
            {
                explosives.RemoveAll(explosive => !explosive.Exists || explosive.IsDestroyed);
                _targetExplosive = NearestToCamera(explosives.Where(explosive => CanPointAt(explosive.Object, explosive.GetCenter())));
                return _targetExplosive is not null || explosives.Count == 0 || Tutorial.IsTutorialComplete;
            },
            Tutorial.Alive);
        await base.StartTutorial();
    }

    protected override SceneObject? GetTutorialTarget() => _targetExplosive?.Object;

    protected override Vector3 GetTutorialTargetPoint() => _targetExplosive!.GetCenter();

    /// <summary>While another lesson stops the time, its shots are held back.</summary>
    private void OnPlayerFired(PlayerFiredEvent shot)
    {
        if (Time.Scale == 0 || shot.InfoBeforeCorrection.Object?.GetInParents<Explosive>() is null)
            return;

        EventBus.RemoveListener<PlayerFiredEvent>(OnPlayerFired);
        DefaultComplete();
    }
}
