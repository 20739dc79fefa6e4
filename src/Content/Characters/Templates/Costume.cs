using Vantors.Game.Skins.Bodies;
using Vantors.Game.Skins.Effects;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.Skins.Weapons;

namespace Vantors.Content.Characters.Templates;

/// <summary>The parts of a skin that are the same whether its wearer stands or runs. Effects and body are plain unless given.</summary>
public sealed record Costume(
    BaseSkinMeshRenderer Meshes, BaseSkinEffects? Effects = null, BaseSkinBody? Body = null, BaseSkinWeapon? Weapon = null);
