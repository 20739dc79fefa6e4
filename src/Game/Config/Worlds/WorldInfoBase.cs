/*
 * Holds a world's settings as they are read from configuration and turns its asset links into
 * usable assets. A link is resolved in one of three ways: the plain properties call Load on the
 * spot, the Get methods call LoadAsync with the caller's token, and the Instantiate methods build
 * a scene object under a given parent. Nothing loaded is kept in a field here, so each read or
 * call goes to the link again.
 */
using System.Text.Json.Serialization;
using Vantors.Engine.Drawing;

namespace Vantors.Game.Config.Worlds;

/// <summary>What the worlds of all modes have in common.</summary>
public abstract class WorldInfoBase : IWorldInfo
{
    public string Id { get; init; } = "";

    public GameMode GameMode { get; init; }

    [JsonPropertyName("background")]
    public SceneObjectLink BackgroundLink { get; init; } = new();

    [JsonPropertyName("backgroundStart")]
    public SceneObjectLink BackgroundStartLink { get; init; } = new();

    public Vector3 BackgroundOffset { get; init; }

    [JsonPropertyName("skybox")]
    public SkyLink SkyboxLink { get; init; } = new();

    public Color FogColor { get; init; } = new(0.3037113f, 0.6483698f, 0.990566f);

    /// <summary>
    /// Left null, it switches fog off whatever the other four fog values say, because Fog tests
    /// only this one.
    /// </summary>
    public FogMode? FogMode { get; init; }

    public float FogDensity { get; init; }

    public float FogStart { get; init; } = 15;

    public float FogEnd { get; init; } = 60;

    [JsonPropertyName("architectureMaterial")]
    public MaterialLink ArchitectureLink { get; init; } = new();

    [JsonPropertyName("glassMaterial")]
    public MaterialLink GlassLink { get; init; } = new();

    [JsonPropertyName("waterMaterial")]
    public MaterialLink WaterLink { get; init; } = new();

    [JsonPropertyName("facade")]
    public SceneObjectLink FacadeLink { get; init; } = new();

    [JsonPropertyName("facadeCorner")]
    public SceneObjectLink FacadeCornerLink { get; init; } = new();

    public bool IsSimpleFurniture { get; init; }

    /// <summary>
    /// Built anew on each read. With no mode it gives Fog.None, so the default start of 15 and end
    /// of 60 take effect only once a mode is set.
    /// </summary>
    public Fog Fog =>
        FogMode is { } mode ? new Fog { Mode = mode, Color = FogColor, Density = FogDensity, Start = FogStart, End = FogEnd } : Fog.None;

    public Template? Background => BackgroundLink.Load();

    public Template? BackgroundStart => BackgroundStartLink.Load();

    public Sky? Skybox => SkyboxLink.Load();

    public Material? ArchitecturePalette => ArchitectureLink.Load();

    public Material? GlassMaterial => GlassLink.Load();

    public Material? WaterMaterial => WaterLink.Load();

    public Template? Facade => FacadeLink.Load();

    public Template? FacadeCorner => FacadeCornerLink.Load();

    public Task<SceneObject?> InstantiateBackgroundAsync(SceneObject? parent) => InstantiateIfLinked(BackgroundLink, parent);

    public Task<SceneObject?> InstantiateBackgroundStartAsync(SceneObject? parent) => InstantiateIfLinked(BackgroundStartLink, parent);

    public Task<Sky> GetSkybox(CancellationToken owner) => SkyboxLink.LoadAsync(owner);

    public Task<Material> GetArchitecturePalette(CancellationToken owner) => ArchitectureLink.LoadAsync(owner);

    public Task<Material> GetGlassMaterial(CancellationToken owner) => GlassLink.LoadAsync(owner);

    public Task<Material> GetWaterMaterial(CancellationToken owner) => WaterLink.LoadAsync(owner);

    public Task<Template> GetFacade(CancellationToken owner) => FacadeLink.LoadAsync(owner);

    public Task<Template> GetFacadeCorner(CancellationToken owner) => FacadeCornerLink.LoadAsync(owner);

    /// <summary>
    /// Checks for a name first, so an unset background yields null without an attempt to
    /// instantiate it. The Get methods and plain properties have no such check and pass straight to
    /// the link.
    /// </summary>
    private static async Task<SceneObject?> InstantiateIfLinked(SceneObjectLink link, SceneObject? parent) =>
        link.HasName() ? await link.InstantiateAsync(parent) : null;
}
