namespace Vantors.Game.Skins.Meshes;

/// <summary>The meshes of a skin that is part of the scenery.</summary>
public sealed class WorldSkinMeshRenderer : DissolvableSkinMeshRenderer;
