using Vantors.Game.Config;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Patterns;

public sealed partial class GetPrefabsListVisitor
{
    /// <summary>An event's own seed shuffles each list the same way every time, and its levels take the chunks in turn.</summary>
    public List<TextAsset> Visit(EventPatternsConfig config)
    {
        var roofs = Accepted(ClassicWorld.Roofs);
        SeedForEvent();

        var saved = SavedEventPicks();
        var choices = new List<(TextAssetLink Chunk, int Pick)>();
        foreach (var type in EventUtils.GetCurrentLevelChunksType().Reverse())
        {
            var list = ShuffledForEvent(Accepted(config.GetPatterns(type)));
            var pick = choices.Count < saved.Length ? saved[choices.Count] : -1;
            if (!IsIndexOf(list, pick))
            {
                pick = TurnIn(list, Var.EventMiddleRandomIndex);
                Var.EventMiddleRandomIndex = pick + 1;
            }

            choices.Add((list[pick], pick));
        }

        var roof = saved.LastOrDefault(-1);
        if (!IsIndexOf(roofs, roof))
        {
            roof = TurnIn(roofs, Var.EventRoofRandomIndex);
            Var.EventRoofRandomIndex = roof + 1;
        }

        Rand.Seed(Time.FrameCount);
        Var.LastEventPatterns = string.Join(',', choices.Select(choice => choice.Pick).Append(roof));
        return [.. choices.Select(choice => Load(choice.Chunk)), LoadRoof(roofs[roof])];
    }

    /// <summary>Each level of an event has its own place in the shuffled list of its kind of chase.</summary>
    public TextAsset ChooseEventChase(EventPatternsConfig config)
    {
        SeedForEvent();
        var chases = ShuffledForEvent(Accepted(config.GetPatterns(EventUtils.GetCurrentLevelChunksType()[0])));
        Rand.Seed(Time.FrameCount);
        return Load(chases[EventUtils.GetTotalLevelIndex() % chases.Count]);
    }

    /// <summary>The event's first level draws the seed, and keeps it for the others.</summary>
    private static void SeedForEvent()
    {
        var seed = Var.EventRandomSeed;
        Var.EventRandomSeed = seed;
        Rand.Seed(seed);
    }

    private static int[] SavedEventPicks()
    {
        var picks = Array.ConvertAll(Var.LastEventPatterns.Split(','), text => int.TryParse(text, out var pick) ? pick : -1);
        return picks.Length == EventUtils.GetCurrentLevelChunksType().Count + 1 ? picks : [];
    }

    /// <summary>Past its end, the list starts again.</summary>
    private static int TurnIn(List<TextAssetLink> list, int turn) => IsIndexOf(list, turn) ? turn : 0;

    private static List<TextAssetLink> ShuffledForEvent(List<TextAssetLink> list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var other = Rand.Range(0, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }

        return list;
    }
}
