using Vantors.Engine.Collision;

namespace Vantors.Game.Debugging.Bot;

/// <summary>Feels ahead of its carrier with a sphere, and acts on what that touches.</summary>
public abstract class BaseCheckBehavior : IBotBehaviour
{
    private readonly Hit[] _tempHits = new Hit[100];

    protected abstract int LayerMask { get; }

    protected abstract float Radius { get; }

    protected abstract float MaxDistance { get; }

    public void Action(SceneObject carrier)
    {
        var count = Physics.SphereCastAll(new Ray(carrier.Position, carrier.Forward), Radius, _tempHits, MaxDistance, LayerMask);
        if (count > 0)
            ProcessContacts(_tempHits.AsSpan(0, count));
    }

    protected abstract void ProcessContacts(ReadOnlySpan<Hit> contacts);
}
