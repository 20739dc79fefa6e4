using Vantors.Game.Modes.Cover.Obstacles;

namespace Vantors.Game.Modes.Cover.Tutorials;

/// <summary>Points at the button of the bridge or lift that is nearest to the lesson's own place.</summary>
public sealed class CoverModeObstacleTutorial : BaseCoverModeShootTutorialLogic<ObstacleLogicBase>
{
    protected override SceneObject Reference => Tutorial.Object;

    protected override bool CanShowMessage => !Target!.IsFinished;

    protected override (string Key, bool HasAimText) Message => ("tutorial_button", true);

    protected override Vector3 GetTutorialTargetPoint() =>
        (Target!.Button as ButtonAnyActivated)?.GetCenter() ?? Target.Button.Object.Position;
}
