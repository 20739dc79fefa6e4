namespace Vantors.Engine.Navigation;

/// <summary>Keeps the colliders at and below its object out of the walkable surface: a door, a pane, the leaf of a bridge.</summary>
public sealed class NavIgnore : Behaviour, INavIgnored;

/// <summary>Marks the behaviours whose colliders are neither floor nor wall.</summary>
internal interface INavIgnored;
