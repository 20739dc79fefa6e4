using Vantors.Game.Config;

namespace Vantors.Game.Ui;

/// <summary>Names the template of each screen and header. Of two records with one id the later holds.</summary>
public sealed class UIPrefabMapping
{
    public const string Key = "Configs/UiPrefabMapping.asset";

    public List<SingleScreenMapping> Mapping { get; init; } = [];

    public List<SingleComponentMapping> Components { get; init; } = [];

    /// <summary>Screens that are loaded with this asset and open without a wait.</summary>
    public List<SinglePreloadedObjectMapping> Preloaded { get; init; } = [];
}

/// <summary>The template of one screen, loaded when it is first opened.</summary>
public sealed record SingleScreenMapping(UIScreens Type, SceneObjectLink Template);

/// <summary>The template of one part that screens share, such as a header.</summary>
public sealed record SingleComponentMapping(UIComponents Type, SceneObjectLink Template);

/// <summary>The template of one screen that is loaded beforehand.</summary>
public sealed record SinglePreloadedObjectMapping(UIScreens Type, Template Template);
