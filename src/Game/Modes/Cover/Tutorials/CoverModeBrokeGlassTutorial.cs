using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements.Panes;

namespace Vantors.Game.Modes.Cover.Tutorials;

/// <summary>Points at the pane that is nearest to the hostage, and lays a box over it for the shot to find.</summary>
public sealed class CoverModeBrokeGlassTutorial(BoxCollider hitCollider) : BaseCoverModeShootTutorialLogic<GlassDestroyer>
{
    /// <summary>Lets the box be found before a pane that aiming does not look through, such as a floor.</summary>
    private const float Overhang = 0.1f;

    protected override SceneObject Reference => Pattern.Agent.Object;

    protected override bool CanShowMessage => !Target!.IsBroken;

    protected override (string Key, bool HasAimText) Message => ("tutorial_broke_glass", false);

    protected override void OnTargetChosen(GlassDestroyer target)
    {
        hitCollider.Object.Position = target.GetCenter();
        hitCollider.Object.Rotation = Quaternion.Identity;
        hitCollider.Size = target.HitCollider.Bounds.Size + new Vector3(Overhang);
        hitCollider.Object.SetActive(true);
    }

    protected override SceneObject? GetTutorialTarget() => Target is null ? null : hitCollider.Object;

    protected override Vector3 GetTutorialTargetPoint() => Target!.GetCenter();
}
