using Vantors.Engine.Collision;
using Vantors.Game.Skins.Choice;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Bodies;

/// <summary>A body that takes its size from a skin record.</summary>
public sealed class ConfigurableSkinBody : BaseSkinBody
{
    public required ConfigurableSkinSourceBase Source { get; init; }

    /// <summary>How many parents above this part's object the scale is put.</summary>
    public int ParentHierarchyLevel { get; init; } = 2;

    /// <summary>It bursts as it dies, unless the player wants no blood.</summary>
    public bool Bursts { get; init; }

    /// <summary>A bolt that stayed in a body which bursts would hang in the air.</summary>
    public override bool IsSolidCollider(Collider target) => !Bursts || !GlobalSettings.CanInstantiateBlood();

    public override void Init()
    {
        var scaled = Object;
        for (var i = 0; i < ParentHierarchyLevel; i++)
            scaled = scaled.Parent ?? scaled;
        scaled.LocalScale = new Vector3(Source.RequireData().Scale);
    }
}
