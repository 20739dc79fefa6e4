using Vantors.Game.State;

namespace Vantors.Game.Debugging.Bot;

/// <summary>An action on the object that carries the test player's senses: the running hostage, or else the gunner's shield.</summary>
public abstract class PlayerCommand(GameMode gameMode) : IBotCommand
{
    protected GameMode GameMode => gameMode;

    /// <summary>Null when the scene is ending.</summary>
    protected SceneObject? Carrier => !Data.SceneLinks.IsLinked ? null
        : gameMode is GameMode.Cover or GameMode.DestroyBossMode ? Data.SceneLinks.Cover?.PatternController?.Agent.Object
        : Data.SceneLinks.Player.Shield?.Object;

    public abstract void Execute();
}

/// <summary>Gives the level the senses of its mode. A street gets none, so the test player never fires there.</summary>
public sealed class SetupPlayerCommand(GameMode gameMode) : PlayerCommand(gameMode)
{
    public override void Execute()
    {
        IBotBehaviour? senses = GameMode switch
        {
            GameMode.AroundTower or GameMode.Cottages => new PlayerVanillaBehavior(),
            GameMode.Cover => new CoverModeHostageBehaviour(),
            GameMode.DestroyBossMode => new DestroyBossHostageBehaviour(),
            GameMode.BossMode => new PlayerBossModeBehaviour(),
            _ => null,
        };
        if (senses is not null)
            Carrier?.Add<BotCheckerComponent>().SetStrategy(senses);
    }
}

/// <summary>Takes the senses away again.</summary>
public sealed class CleanupPlayerCommand(GameMode gameMode) : PlayerCommand(gameMode)
{
    public override void Execute() => Carrier?.Get<BotCheckerComponent>()?.Destroy();
}
