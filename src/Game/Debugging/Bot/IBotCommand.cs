namespace Vantors.Game.Debugging.Bot;

/// <summary>One action of the automatic test player. It is made with its arguments and executed at once.</summary>
public interface IBotCommand
{
    void Execute();
}
