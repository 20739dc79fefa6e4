using Vantors.Content.Props.Ruins;
using Vantors.Content.Props.SetPieces;

namespace Vantors.Content.Props;

/// <summary>Everything in a chunk that reacts to shots and blasts, under "Props/". Masses suit a figure of 34 kg.</summary>
internal static class PropTemplates
{
    public static void Register(AssetCatalog catalog)
    {
        ExplosiveProps.Register(catalog);
        GlassProps.Register(catalog);
        LooseProps.Register(catalog);
        BuiltProps.Register(catalog);
        MachineProps.Register(catalog);
        TrapProps.Register(catalog);
        VehicleProps.Register(catalog);
        Topplers.Register(catalog);
        Runaways.Register(catalog);
        GiantKillers.Register(catalog);
        BreakingFloors.Register(catalog);
        GiantTraps.Register(catalog);
        FairTraps.Register(catalog);
        SpaceTraps.Register(catalog);
        Wreckables.Register(catalog);
    }
}
