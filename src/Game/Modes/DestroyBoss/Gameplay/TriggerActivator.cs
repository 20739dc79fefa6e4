using Vantors.Engine.Collision;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>A volume that reports those who enter it with a certain tag, on certain layers.</summary>
public sealed class TriggerActivator : Behaviour, ITriggerListener
{
    public event Action? Triggered;

    public required string Tag { get; init; }

    public required int LayerMask { get; init; }

    public void OnTriggerEnter(Collider other)
    {
        if (LayerMask.Contains(other.Object.Layer) && other.Object.Tag == Tag)
            Triggered?.Invoke();
    }
}
