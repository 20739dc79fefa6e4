using Vantors.Game.ChunkElements;

namespace Vantors.Game.Modes.Cover.Tutorials;

/// <summary>Points at the explosive that is nearest to the hostage.</summary>
public class CoverModeExplosionTutorial : BaseCoverModeShootTutorialLogic<Explosive>
{
    protected override SceneObject Reference => Pattern.Agent.Object;

    protected override bool CanShowMessage => !Target!.IsDestroyed;

    protected override (string Key, bool HasAimText) Message => ("tutorial_explosion", true);

    protected override Vector3 GetTutorialTargetPoint() => Target!.GetCenter();
}

/// <summary>Points at the explosive that is nearest to the lesson's own place, which brings something down on the chasers.</summary>
public sealed class CoverModeCrushingTutorial : CoverModeExplosionTutorial
{
    protected override SceneObject Reference => Tutorial.Object;

    protected override (string Key, bool HasAimText) Message => ("tutorial_crushing", true);
}
