using Vantors.Game.State;

namespace Vantors.Game.Debugging.Bot;

/// <summary>Gives the level the senses of its mode. A street gets none, so the test player never fires there.</summary>
public sealed class SetupPlayerCommand(GameMode gameMode) : IBotCommand
{
    public void Execute()
    {
        if (gameMode is GameMode.AroundTower or GameMode.Cottages)
            Data.SceneLinks.Player.Shield?.Object.Add<BotCheckerComponent>().SetStrategy(new PlayerVanillaBehavior());
    }
}

/// <summary>Takes the senses away again.</summary>
public sealed class CleanupPlayerCommand : IBotCommand
{
    public void Execute()
    {
        if (Data.SceneLinks.IsLinked)
            Data.SceneLinks.Player.Shield?.Object.Get<BotCheckerComponent>()?.Destroy();
    }
}
