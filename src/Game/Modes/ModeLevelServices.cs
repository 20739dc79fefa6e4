using Vantors.Game.Modes.SlowMotion;
using Vantors.Game.Shooting;

namespace Vantors.Game.Modes;

/// <summary>The level services that every mode but the classic ones adds.</summary>
public abstract class ModeLevelServices(BaseTimeManager timeManager)
{
    public BaseTimeManager TimeManager { get; } = timeManager;

    public ExplosionLightService ExplosionLight { get; } = new();

    public void Init()
    {
        TimeManager.Init();
        ExplosionLight.Init();
    }

    public void DeInit()
    {
        TimeManager.DeInit();
        ExplosionLight.DeInit();
    }
}
