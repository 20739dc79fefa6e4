using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.State;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Measures how long each trap is in the picture before a chasing giant is level with it.</summary>
internal sealed class TrapWatch : IOnlooker
{
    /// <summary>In a trap's own space: about the middle of what stands beside the road.</summary>
    private static readonly Vector3 Body = new(1, 3.5f, 6.5f);

    private readonly Dictionary<SceneObject, float> _seen = [];

    /// <summary>The game seconds of each trap that the giant has passed.</summary>
    public Dictionary<SceneObject, float> Warnings { get; } = [];

    public void Frame(Run run, Action step)
    {
        step();
        if (Scene.FindFirst<DestroyBossEnemy>() is not { IsChasing: true } giant)
            return;

        foreach (var trap in Scene.FindAll<DestroyBossDamager>().Select(damager => damager.Object))
        {
            var isSeen = Data.SceneLinks.MainCamera.Sees(trap.TransformPoint(Body));
            if (trap.InverseTransformPoint(giant.Object.Position).X < 0)
                _seen[trap] = _seen.GetValueOrDefault(trap) + (isSeen ? Time.Delta : 0);
            else if (_seen.TryGetValue(trap, out var seconds))
                Warnings.TryAdd(trap, seconds);
        }
    }
}
