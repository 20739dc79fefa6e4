using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Looks on at a play, and notes what no player should see or hear.</summary>
internal interface IWatch : IOnlooker
{
    HashSet<string> Faults { get; }
}
