using Vantors.Game.Shooting.Aiming;
using Vantors.Game.State;

namespace Vantors.Game.Shooting;

/// <summary>Holds a mode's one shoot component, and swaps it whenever the auto-shoot switch is thrown.</summary>
public sealed class GameControllerShooting
{
    private readonly Func<bool, BaseShootComponent> _create;

    /// <param name="create">Makes the automatic component when told true, else the one for touches alone.</param>
    public GameControllerShooting(Func<bool, BaseShootComponent> create, CancellationToken owner)
    {
        _create = create;
        Component = create(GlobalSettings.Autoshoot);
        EventBus.AddListener<GlobalSettings.AutoshootToggleChangedEvent>(_ => SetupShootComponent(), owner);
        owner.Register(() => Component.DeInit());
    }

    public BaseShootComponent Component { get; private set; }

    private void SetupShootComponent()
    {
        Component.DeInit();
        Component = _create(GlobalSettings.Autoshoot);
    }
}
