using Vantors.Engine.Drawing;
using Vantors.Game.Analytics;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Scenery;

/// <summary>Which of a world's materials a renderer takes.</summary>
public enum PaletteType
{
    Architecture,
    Glass,
    Water,
}

/// <summary>Gives the renderer on its object a material of the level's world. The first of a chunk to start dresses them all.</summary>
public sealed class WorldPaletteChanger : Behaviour
{
    /// <summary>Tells the colours of the world's architecture, on an architecture changer only.</summary>
    public event Action<IReadOnlyList<Color>>? PaletteChanged;

    public PaletteType PaletteType { get; init; }

    private static List<WorldPaletteChanger> Waiting => Run.State<Batch>().Changers;

    private string Whereabouts => $"Current Level: {Var.CurrentLevel};\nObject name: {Object.Name}";

    public void UpdatePalette(IReadOnlyList<Color> palette) => PaletteChanged?.Invoke(palette);

    protected override void OnCreate() => Waiting.Add(this);

    protected override void OnStart()
    {
        if (Waiting.Count == 0)
            return;

        var batch = Waiting.FindAll(changer => changer.Exists);
        Waiting.Clear();
        if (Data.LevelState.World is not { ArchitecturePalette: { } architecture, GlassMaterial: { } glass, WaterMaterial: { } water })
        {
            LogAnalytics.ReportError("WorldPaletteChanger;MaterialNotLoaded", Whereabouts);
            return;
        }

        foreach (var changer in batch)
            changer.Wear(changer.PaletteType switch { PaletteType.Glass => glass, PaletteType.Water => water, _ => architecture });
        foreach (var changer in batch.Where(changer => changer.PaletteType == PaletteType.Architecture))
            changer.UpdatePalette(architecture.Palette);
    }

    private void Wear(Material material)
    {
        if (Object.Get<Renderer>() is { } renderer)
        {
            renderer.Material = material;
            return;
        }

        var message = $"{this} has no renderer.";
        Log.Error(message);
        LogAnalytics.ReportError("WorldPaletteChanger;NullRef", $"{message};\n{Whereabouts}");
    }

    private sealed class Batch
    {
        public List<WorldPaletteChanger> Changers { get; } = [];
    }
}
