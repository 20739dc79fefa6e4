using Vantors.Engine.Collision;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Tutorials;

namespace Vantors.Game.Modes.Cover.Tutorials;

/// <summary>The lesson of the glass. Aiming looks through a pane, so a box stands in for it until the lesson is over.</summary>
public sealed class CoverModeSoftTutorial : CoverModeTutorial
{
    public CoverModeSoftTutorial() => Type = TutorialType.CoverModeBrokeGlass;

    /// <summary>Its object is inactive until a pane has been chosen.</summary>
    public required BoxCollider HitCollider { get; init; }

    public override void CompleteTutorial(bool restoreTime, bool waitForWin)
    {
        base.CompleteTutorial(restoreTime, waitForWin);
        HitCollider.Object.SetActive(false);
    }

    protected override BaseTutorialLogic CreateLogic() => new CoverModeBrokeGlassTutorial(HitCollider);
}
