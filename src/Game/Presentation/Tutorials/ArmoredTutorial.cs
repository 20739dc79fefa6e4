using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>The first time that an enemy in view survives a hit, asks for another shot at it.</summary>
public sealed class ArmoredTutorial : ShootTutorial
{
    private const float HalfWidth = 0.45f;

    public ArmoredTutorial() => Type = TutorialType.Armored;

    protected override void OnStart()
    {
        base.OnStart();
        if (IsTutorialComplete)
            Object.Destroy();
        else
            EventBus.AddListener<EnemyDamagedEvent>(OnEnemyDamaged, Alive);
    }

    /// <summary>The game does not freeze on an enemy who is half behind a pillar; his next hit will serve.</summary>
    private static bool HasClearFlanks(IKillable enemy)
    {
        var eye = Data.SceneLinks.MainCameraTransform;
        var (way, side) = (enemy.Center - eye.Position, eye.Right * HalfWidth);
        return IsClear(way - side) && IsClear(way + side);

        bool IsClear(Vector3 line) =>
            !Physics.Raycast(new Ray(eye.Position, line), out _, line.Length(), LayerMaskCustom.HardAll, Triggers.Ignore);
    }

    private void OnEnemyDamaged(EnemyDamagedEvent hit)
    {
        var isWaiting = IsWaiting && Data.LevelState.GameStarted;
        if (isWaiting && !Replay.IsShown && IsMessageFree && IsInPlainView(hit.Enemy) && HasClearFlanks(hit.Enemy))
            Teach(hit.Enemy, LocalisedString.GetLocalisedString("tutorial_armored")).Forget(this);
    }
}
