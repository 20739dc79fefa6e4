using Vantors.Engine.Drawing;
using Vantors.Game.Config.Worlds;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Looks at all that the levels are built of, in the worlds in which they are played.</summary>
public sealed class FlickerTests : ShippedContentTest
{
    /// <summary>It has a piece of nearly every kind that a live event dresses.</summary>
    private const string DressedChunk = "cover_market_01";

    private readonly SharedPlanes _planes = new();

    [Fact]
    public void No_surfaces_flicker_for_lying_in_one_plane()
    {
        LoadConfiguration();
        var played = new BossEventConfig().Levels.SelectMany(level => level.Chunks.Select(chunk => (chunk, level.WorldId)));
        var dressed = PlayedPlaces.Events.Select(type => (DressedChunk, type.WorldCover));
        foreach (var (chunk, world) in played.Concat(dressed).Distinct())
            Faults.AddRange(FindFlicker(chunk, Asset.Require<WorldsConfig>(WorldsConfig.Key).GetWorldById(world)!));

        AssertNoFaults();
    }

    private List<string> FindFlicker(string chunk, IWorldInfo world)
    {
        Data.LevelState.World = world;
        Data.LevelState.Mode = world.GameMode;
        var holder = Build(chunk);

        // The world dresses its pieces as they start.
        Step();
        var parts = holder.GetAllInChildren<MeshRenderer>().Where(part => part is { IsRunning: true, Mesh: not null });
        var faults = _planes.Find(parts, isSeenFromAbove: !world.GameMode.IsClassic);
        holder.DestroyNow();
        return [.. faults.Select(fault => $"{chunk} in {world.Id}: {fault}")];
    }
}
