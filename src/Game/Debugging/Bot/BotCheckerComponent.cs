namespace Vantors.Game.Debugging.Bot;

/// <summary>What the automatic test player does in each frame of a level.</summary>
public interface IBotBehaviour
{
    void Action(SceneObject carrier);
}

/// <summary>Lets the object that it sits on carry the test player's behaviour.</summary>
public sealed class BotCheckerComponent : Behaviour
{
    private IBotBehaviour? _behaviour;

    public void SetStrategy(IBotBehaviour behaviour) => _behaviour = behaviour;

    protected override void OnUpdate() => _behaviour?.Action(Object);
}
