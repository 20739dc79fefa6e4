using Vantors.Engine.Collision;
using Vantors.Game.Skins.Choice;

namespace Vantors.Game.Skins.Bodies;

/// <summary>A body that takes its size from a skin record.</summary>
public sealed class ConfigurableSkinBody : BaseSkinBody
{
    public required ConfigurableSkinSourceBase Source { get; init; }

    /// <summary>How many parents above this part's object the scale is put.</summary>
    public int ParentHierarchyLevel { get; init; } = 2;

    /// <summary>It bursts as it dies, and a bolt that stayed in it would hang in the air.</summary>
    public bool Bursts { get; init; }

    public override bool IsSolidCollider(Collider target) => !Bursts;

    public override void Init()
    {
        var scaled = Object;
        for (var i = 0; i < ParentHierarchyLevel; i++)
            scaled = scaled.Parent ?? scaled;
        scaled.LocalScale = new Vector3(Source.RequireData().Scale);
    }
}
