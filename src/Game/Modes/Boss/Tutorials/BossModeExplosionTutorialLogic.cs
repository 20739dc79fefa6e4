using Vantors.Game.ChunkElements;

namespace Vantors.Game.Modes.Boss.Tutorials;

/// <summary>Points at the explosive that is nearest to the helicopter.</summary>
public sealed class BossModeExplosionTutorialLogic : BaseBossModeShootTutorialLogic
{
    private Explosive? _targetExplosive;

    protected override bool CanShowMessage => !_targetExplosive!.IsDestroyed;

    protected override (string Key, bool HasAimText) Message => ("tutorial_crushing", true);

    public override Task StartTutorial()
    {
        _targetExplosive = NearestToCamera(Pattern.Object.GetAllInChildren<Explosive>());
        return base.StartTutorial();
    }

    protected override SceneObject? GetTutorialTarget() => _targetExplosive?.Object;

    protected override Vector3 GetTutorialTargetPoint() => _targetExplosive!.GetCenter();
}
