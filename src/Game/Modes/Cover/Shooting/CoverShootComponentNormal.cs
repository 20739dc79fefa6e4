using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover.Endings;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Shooting;

/// <summary>The player's shooting in a chase.</summary>
public class CoverShootComponentNormal(IGameController gameController) : TouchShootComponent(
    gameController, ShooterFabric.GetShooter(GameMode.Cover), new CoverModeShootLogic(Data.Configs.ShootModeConfig))
{
    /// <summary>Hands the gun to the cut-scene, which keeps it firing.</summary>
    public void OnWinSequence()
    {
        Data.SceneLinks.Cover!.SceneCameras!.EndTimeline.Object.GetInChildren<SpawnBulletShellOnWinAnimation>()?.Init(Shooter);
        Data.SceneLinks.Player.Object.Add<ShootOnWinAnimation>().Init(Shooter);
    }
}
