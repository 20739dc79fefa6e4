/*
 * Advances the walkers in short, equal substeps, so that a long frame is not taken in one stride.
 * Step gathers the walkers whose Settle succeeds, runs Move once per substep, then calls Show with
 * the whole time. Move takes all of them through one phase before the next begins, working on
 * pairs found once per substep, after steering. The lists are refilled, not made anew.
 */
using System.Runtime.InteropServices;

namespace Vantors.Engine.Navigation.Crowds;

/// <summary>Moves all agents together, in the order in which they were enabled, so that a run repeats.</summary>
internal sealed class Crowd
{
    private const float LongestStep = 1 / 45f;

    /// <summary>How often a hindrance is handed on from walker to walker within one step.</summary>
    private const int Rounds = 3;

    private readonly List<Walker> _afoot = new(128);
    private readonly List<(Vector2 Point, float Radius)> _discs = new(128);
    private readonly List<Encounter> _encounters = new(4096);

    public List<Walker> Walkers { get; } = new(128);

    public void Step(NavMeshData? surface, float seconds)
    {
        _afoot.Clear();
        foreach (var walker in Walkers)
        {
            if (walker.Settle(surface))
                _afoot.Add(walker);
        }

        // Rounding up keeps each substep within LongestStep: 0.05 s gives 2.25, so 3 substeps of
        // about 0.0167 s. Zero seconds gives none, yet Show still runs.
        var steps = (int)MathF.Ceiling(seconds / LongestStep);
        for (var i = 0; i < steps; i++)
            Move(seconds / steps);

        foreach (var walker in _afoot)
            walker.Show(seconds);
    }

    private void Move(float seconds)
    {
        foreach (var walker in _afoot)
            walker.Steer(seconds);

        var encounters = FindEncounters();
        foreach (ref readonly var encounter in encounters)
            encounter.Swerve();
        foreach (var walker in _afoot)
            walker.Accelerate(seconds);

        for (var round = 0; round < Rounds; round++)
        {
            foreach (ref readonly var encounter in encounters)
                encounter.HoldBack();
        }

        foreach (var walker in _afoot)
            walker.Advance(seconds);
        foreach (ref readonly var encounter in encounters)
            encounter.PushApart(seconds);
    }

    /// <summary>Tries every pair: for a few hundred walkers, no index pays for its upkeep.</summary>
    private ReadOnlySpan<Encounter> FindEncounters()
    {
        _encounters.Clear();
        _discs.Clear();
        // Each disc carries half of Notice, so a pair's reach is both radii plus the whole of it.
        // Discs keep the order of _afoot, because Meet looks walkers up by disc index.
        foreach (var walker in _afoot)
            _discs.Add((walker.Spot.Point, walker.Agent.Radius + Encounter.Notice / 2));

        var discs = CollectionsMarshal.AsSpan(_discs);
        for (var i = 0; i < discs.Length; i++)
        {
            for (var j = i + 1; j < discs.Length; j++)
            {
                var reach = discs[i].Radius + discs[j].Radius;
                if (Vector2.DistanceSquared(discs[i].Point, discs[j].Point) < reach * reach)
                    Meet(i, j);
            }
        }

        // This span views the list's own storage, so nothing may be added until Move is done with
        // it.
        return CollectionsMarshal.AsSpan(_encounters);
    }

    private void Meet(int first, int second)
    {
        if (new Encounter(_afoot[first], _afoot[second], first + second) is { Matters: true } encounter)
            _encounters.Add(encounter);
    }
}
