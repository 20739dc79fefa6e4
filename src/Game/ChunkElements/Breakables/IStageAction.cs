using Vantors.Engine.Collision;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>Something that happens when a <see cref="StageObject"/> enters a stage.</summary>
public interface IStageAction
{
    void Action();
}

/// <summary>Shows a pooled effect at an object.</summary>
public sealed record ActivateParticleAction(PoolItemType ActivationFx, SceneObject SpawnTransform) : IStageAction
{
    public void Action() => SpawnTransform.SpawnEffect(ActivationFx).Forget();
}

/// <summary>Swaps one look for the next and switches colliders off.</summary>
public sealed record SwitchObjectAction(SceneObject ObjectToDisable, SceneObject ObjectToEnable, params Collider[] Colliders) : IStageAction
{
    public void Action()
    {
        Colliders.SwitchOff();
        ObjectToDisable.SwapFor(ObjectToEnable);
    }
}
