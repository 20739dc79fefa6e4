using Vantors.Game.Economy;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.LiveEvents.Energy;

/// <summary>The icon that carries a broken sphere's energy to the level bar, where it is paid.</summary>
public sealed class FlyingEnergy : Behaviour
{
    public required FlyingMoney Flight { get; init; }

    public void Collect(Vector3 spherePosition) => Fly(spherePosition).Forget(this);

    private async Task Fly(Vector3 from)
    {
        Object.PlaceOver(from);
        if (ScreenManager.Instance.TryGetScreen<LevelBar>() is { } bar)
        {
            bar.EnergyGoIn();
            bar.EnergyGoOutAfterChanged();
            Flight.FlyTarget = bar.EnergyTransform;
        }

        // The header has its place only once the bar has been laid out with it.
        await Wait.NextFrame(Alive);
        Flight.StartFly(1, Arrive);
    }

    private void Arrive()
    {
        // A flight that the level's end cuts short reports its arrival too.
        if (!Exists)
            return;

        EnergyAgent.ChangeRealEnergyCount(1, EnergyAgent.EnergyChangeSource.Sphere);
        Object.Destroy();
    }
}
