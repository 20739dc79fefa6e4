using Vantors.Content.Characters.Tailoring;
using Vantors.Engine.Drawing;

namespace Vantors.Content.Characters.Looks;

/// <summary>What somebody looks like: three meshes for the <see cref="Skeleton"/>, which can be mixed with those of other looks.</summary>
public sealed class Look
{
    internal Look(string name, Func<Tailor, Tailor> head, Func<Tailor, Tailor> body, Func<Tailor, Tailor> legs, float bulk = 1)
    {
        Mesh Sew(params Func<Tailor, Tailor>[] parts) => Mesh.Build(kit => Array.ForEach(parts, part => part(new Tailor(kit, bulk))));

        Name = name;
        IsBroad = bulk > 1.15f;
        Head = Sew(head);
        Body = Sew(body);
        Legs = Sew(legs);
        Whole = Sew(head, body, legs);
    }

    public string Name { get; }

    /// <summary>True when the look needs <see cref="Moves.EnemyMoves.Broad"/> to keep its arms clear of its chest.</summary>
    public bool IsBroad { get; }

    public Mesh Head { get; }

    public Mesh Body { get; }

    public Mesh Legs { get; }

    /// <summary>All three parts as one mesh.</summary>
    public Mesh Whole { get; }
}
