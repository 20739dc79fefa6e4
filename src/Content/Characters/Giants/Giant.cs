using Vantors.Content.Characters.Giants.Looks;
using Vantors.Content.Characters.Giants.Moves;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Skins.Giants;

namespace Vantors.Content.Characters.Giants;

/// <summary>One of the giants: its build, its look and its manner.</summary>
/// <param name="Name">The name of its skin.</param>
internal sealed record Giant(string Name, Physique Physique, Action<Sculptor> Sculpt)
{
    public Mesh Mesh => field ??= Mesh.Build(kit => Sculpt(new Sculptor(kit, Physique)));

    /// <summary>Asked once for each fight.</summary>
    public required Func<BossSkinSound[]> Voice { get; init; }

    /// <summary>How it celebrates, round and round.</summary>
    public required Func<Repertoire, Choreography> Dance { get; init; }

    /// <summary>The colours of the pieces that a blast knocks off it.</summary>
    public required int[] Crumbs { get; init; }

    /// <summary>What it gives off all the time, from points on its chest.</summary>
    public (Vector3 Place, Emitter Layer)[] Fumes { get; init; } = [];
}
