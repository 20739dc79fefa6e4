using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Cover.Tutorials;

/// <summary>Points at the switch that is nearest to the lesson's own place.</summary>
public sealed class HitHandlerTutorialLogic(TutorialMessage.Align messageAlign) : BaseCoverModeShootTutorialLogic<HitHandler>(messageAlign)
{
    protected override SceneObject Reference => Tutorial.Object;

    protected override bool CanShowMessage => !Target!.IsUsed;

    protected override (string Key, bool HasAimText) Message => ("tutorial_trap", true);

    protected override Vector3 GetTutorialTargetPoint() => Target!.Object.Position;
}
