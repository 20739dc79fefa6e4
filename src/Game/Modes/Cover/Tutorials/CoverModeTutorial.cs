/*
 * Starts a lesson from a trigger: a collider on the hostage layer launches the logic that the
 * tutorial's type selects.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Tutorials;

namespace Vantors.Game.Modes.Cover.Tutorials;

/// <summary>A volume across the route that starts its lesson when a hostage runs into it.</summary>
public class CoverModeTutorial : BaseTutorial, ITriggerListener
{
    private bool _isEntered;

    public void OnTriggerEnter(Collider other)
    {
        if (_isEntered || IsTutorialComplete || other.Object.Layer != Layers.Hostage || Logic is null)
            return;

        // Latched before the launch, which is not awaited, so hostages that follow the first one
        // into the volume cannot start the same lesson again.
        _isEntered = true;
        Logic.StartTutorial().Forget(this);
    }

    protected override BaseTutorialLogic? CreateLogic() => Type switch
    {
        TutorialType.CoverModeKillEnemy => new CoverModeKillEnemyTutorial(),
        TutorialType.CoverModeExplosion => new CoverModeExplosionTutorial(),
        TutorialType.CoverModeCrushing => new CoverModeCrushingTutorial(),
        TutorialType.CoverModeObstacle => new CoverModeObstacleTutorial(),
        TutorialType.HitHandler => new HitHandlerTutorialLogic(MessageAlign),
        _ => null,
    };
}
