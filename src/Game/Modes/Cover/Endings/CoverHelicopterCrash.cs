using Vantors.Engine.Drawing;
using Vantors.Game.ChunkElements;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Presentation.Relays;

namespace Vantors.Game.Modes.Cover.Endings;

/// <summary>Swaps the falling helicopter for its wreck at the crash animation's event, and blows the wreck apart.</summary>
public sealed class CoverHelicopterCrash : BossHelicopterCrash
{
    public required SceneObject Helicopter { get; init; }

    public required SceneObject HelicopterDestroyed { get; init; }

    public required Explosive PhysicsExplosive { get; init; }

    public required AnimationEventHandler EventHandler { get; init; }

    public IReadOnlyList<MeshRenderer> DestroyedParts { get; init; } = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        Show(isWrecked: false);
        foreach (var part in DestroyedParts)
            part.Material = Cabin.Material;
        EventHandler.AnimationEvent += OnCrash;
    }

    protected override void OnDestroy() => EventHandler.AnimationEvent -= OnCrash;

    private void OnCrash(int _)
    {
        Log.Info("On Helicopter Crash Event Invoke");
        Show(isWrecked: true);
        ShouldExplodeEvent.RaiseFor(PhysicsExplosive);
    }

    private void Show(bool isWrecked)
    {
        Helicopter.SetActive(!isWrecked);
        HelicopterDestroyed.SetActive(isWrecked);
    }
}
