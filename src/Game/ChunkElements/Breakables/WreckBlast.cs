using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>
/// Sits on a wreck and sets off its hidden explosive in a classic level, where no <see cref="ShouldExplodeEvent"/> is heard, by
/// reporting it as shot.
/// </summary>
public sealed class WreckBlast : Behaviour
{
    public required Explosive Explosive { get; init; }

    protected override void OnStart()
    {
        if (Data.LevelState.Mode.IsClassic && !Explosive.IsDestroyed)
            EventBus.Dispatch(new BulletCollideObjectEvent(Explosive.Object, Bullet: Object));
    }
}
