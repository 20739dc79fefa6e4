using Vantors.Game.ChunkElements;

namespace Vantors.Game.Modes.Boss.Tutorials;

/// <summary>Points at the explosive that is nearest to the helicopter among those that can be shot, as soon as there is one.</summary>
public sealed class BossModeExplosionTutorialLogic : BaseBossModeShootTutorialLogic
{
    private Explosive? _targetExplosive;

    protected override bool CanShowMessage => !_targetExplosive!.IsDestroyed;

    protected override (string Key, bool HasAimText) Message => ("tutorial_crushing", true);

    public override async Task StartTutorial()
    {
        var explosives = Pattern.Object.GetAllInChildren<Explosive>();
        await Wait.Until(
            () =>
            {
                explosives.RemoveAll(explosive => !explosive.Exists || explosive.IsDestroyed);
                _targetExplosive = NearestToCamera(explosives.Where(explosive => CanPointAt(explosive.Object, explosive.GetCenter())));
                return _targetExplosive is not null || explosives.Count == 0;
            },
            Tutorial.Alive);
        await base.StartTutorial();
    }

    protected override SceneObject? GetTutorialTarget() => _targetExplosive?.Object;

    protected override Vector3 GetTutorialTargetPoint() => _targetExplosive!.GetCenter();
}
