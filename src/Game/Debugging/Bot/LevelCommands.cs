using Vantors.Game.Economy;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Bot;

/// <summary>Leaves the level at once, with nothing kept of its borrowed gun, its bonus or its finished chunks.</summary>
public abstract class ChangeLevelCommand : IBotCommand
{
    public void Execute()
    {
        LevelServices.BoosterManager.RemoveBooster(BoosterType.Weapon);
        BonusLevelsConfigWrapper.ClearBonusSettings();
        Var.ResetStartFromChunk();
        ChooseLevel();
        LevelSceneLoader.LoadCurrentLevel();
    }

    protected abstract void ChooseLevel();
}

/// <summary>Goes on to the next level.</summary>
public class StartNextLevelCommand : ChangeLevelCommand
{
    protected override void ChooseLevel()
    {
        Var.IsRestarted = false;
        Var.CurrentLevel++;
    }
}

/// <summary>Gives a level up for the next one.</summary>
public sealed class SkipCommand : StartNextLevelCommand;

/// <summary>Builds the same level again, from the same seed.</summary>
public sealed class RestartLevelCommand : ChangeLevelCommand
{
    protected override void ChooseLevel() => Var.SetDebugRestarted();
}

/// <summary>Gives shields for nothing, so that none is ever offered.</summary>
public sealed class AddShieldCommand(int count) : IBotCommand
{
    public void Execute()
    {
        ShieldsAgent.ChangeRealShieldsCount(count, ShieldsAgent.SieldsChangeSource.Cheat);
        Var.ShieldBoosterOfferShown = true;
    }
}

/// <summary>Ends the test.</summary>
public sealed class TimeoutCommand : IBotCommand
{
    public void Execute()
    {
        // The boot has silenced all but errors, and whoever reads the log must see that the test ran to its end.
        Log.Threshold = LogLevel.Info;
        Log.Info("Time out");
        Run.Quit();
    }
}
