using Vantors.Engine.Drawing;

namespace Vantors.Game.Config.Worlds;

/// <summary>The look of a level: scenery, sky, fog and building materials. Asset properties load on the spot.</summary>
public interface IWorldInfo
{
    string Id { get; }

    /// <summary>The mode that a level in this world is played in.</summary>
    GameMode GameMode { get; }

    Template? Background { get; }

    Template? BackgroundStart { get; }

    Vector3 BackgroundOffset { get; }

    Sky? Skybox { get; }

    Color FogColor { get; }

    /// <summary>Null in a world without fog.</summary>
    FogMode? FogMode { get; }

    float FogDensity { get; }

    float FogStart { get; }

    float FogEnd { get; }

    /// <summary>The five fog values together.</summary>
    Fog Fog { get; }

    Material? ArchitecturePalette { get; }

    Material? GlassMaterial { get; }

    Material? WaterMaterial { get; }

    Template? Facade { get; }

    Template? FacadeCorner { get; }

    /// <summary>Chunks drop the objects that are marked as simple furniture.</summary>
    bool IsSimpleFurniture { get; }

    /// <summary>Null when the world has no background.</summary>
    Task<SceneObject?> InstantiateBackgroundAsync(SceneObject? parent);

    /// <summary>Null when the world has no background of its own for the level's start.</summary>
    Task<SceneObject?> InstantiateBackgroundStartAsync(SceneObject? parent);

    Task<Sky> GetSkybox(CancellationToken owner);

    Task<Material> GetArchitecturePalette(CancellationToken owner);

    Task<Material> GetGlassMaterial(CancellationToken owner);

    Task<Material> GetWaterMaterial(CancellationToken owner);

    Task<Template> GetFacade(CancellationToken owner);

    Task<Template> GetFacadeCorner(CancellationToken owner);
}
