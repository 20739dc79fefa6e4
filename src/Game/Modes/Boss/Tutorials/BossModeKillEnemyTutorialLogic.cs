namespace Vantors.Game.Modes.Boss.Tutorials;

/// <summary>Points at the giant's head. A player who has already hurt it needs no lesson.</summary>
public sealed class BossModeKillEnemyTutorialLogic : BaseBossModeShootTutorialLogic
{
    protected override bool CanShowMessage => Pattern.Boss.CurrentHealth == Pattern.Boss.MaxHealth;

    protected override (string Key, bool HasAimText) Message => ("tutorial_enemy", true);

    protected override SceneObject? GetTutorialTarget() => Pattern.Boss.Skin.Body.HeadTransform;

    protected override Vector3 GetTutorialTargetPoint() => Pattern.Boss.Skin.Body.HeadCollider.Bounds.Center;
}
