/*
 * Offers the lines that pick a level, chunk, tutorial or world, and the shared list builder for
 * modes with their own chunk lists. Listed turns a config into a Choice with a "none" item, and
 * the boss pages use it as well as Cover. CoverLevelsDropdown wraps Cover in another order and
 * translates a pick back before passing it on. Picks in TestLevel and in the Listed lists also
 * reset the matching start point or checkpoint.
 */
using Vantors.Engine.Screens.Fields;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Modes.Cover;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Options;

/// <summary>The options that choose what is played.</summary>
internal static class Levels
{
    private const int LastLevel = 99_999;

    /// <summary>
    /// A null value leaves the field empty at first, since this is a place to jump to and not a
    /// setting with a current value.
    /// </summary>
    public static Entry GoToLevel => Entry.Whole("Go to level", null, 1, LastLevel, LevelJumps.GoTo) with { Reloads = true };

    public static Command NextStage => new("Next Stage", LevelJumps.NextStage);

    public static Command NextBonus => new("Next Bonus", LevelJumps.NextBonus);

    public static Command ResetProgress => new("Reset Progress", LevelJumps.ResetProgress);

    /// <summary>
    /// Names the pattern controllers found in the scene when the page is made, one to a line; later
    /// chunks do not appear until it is made again.
    /// </summary>
    public static Note Chunks =>
        new("Chunks: " + string.Concat(Scene.FindAll<PatternController>().Select(chunk => chunk.Object.Name + "\n")));

    public static Entry TestChunkName => new("Chunk Name", ContentType.Standard, GlobalSettings.DebugTestChunkName, TryNameTestChunk)
    {
        Reloads = true,
    };

    public static Choice TestLevel
    {
        get
        {
            var levels = GetLevelsToSelect();
            var names = levels.Select((_, index) => $"Tutorial {index + 1}");
            // Without a custom level FindIndex gives -1, which OrNone shows as the first item.
            var chosen = levels.FindIndex(level => level == GlobalSettings.CustomLevel);
            return Choice.OrNone("Test Level", Choice.Nothing, names, chosen, Choose)
                with
            { Reloads = true, IsAvailable = levels.Count > 0 };

            void Choose(int index, string name)
            {
                // "None" arrives as -1, for which ElementAtOrDefault gives null, so the custom
                // level is cleared by the same line that sets it.
                GlobalSettings.CustomLevel = levels.ElementAtOrDefault(index);
                Var.ResetStartFromChunk();
            }
        }
    }

    /// <summary>
    /// Shows the world of the current level state, while a pick is stored as the forced world's id,
    /// so the two can differ until the level is reloaded.
    /// </summary>
    public static Choice World
    {
        get
        {
            var worlds = GlobalSettings.Worlds.GetWorlds().ToList();
            var current = worlds.FindIndex(world => world == Data.LevelState.World);
            return new("World", worlds.ConvertAll(world => world.Id), current, (_, id) => Data.Preferences.DebugForceWorldId = id)
            {
                Reloads = true,
                Keep = new(Data.Preferences.DebugSaveForceWorldId, on => Data.Preferences.DebugSaveForceWorldId = on),
            };
        }
    }

    /// <summary>Also reports the choice as a change of world.</summary>
    public static Choice WorldsDropdown => World with { Choose = World.Choose + ((_, id) => Var.CurrentWorld = id) };

    public static Choice Cover => Listed(
        "Cover Level", CoverLevelConfig.Key, "cover", Data.Preferences.DebugCoverLevelIndex,
        index => Data.Preferences.DebugCoverLevelIndex = index,
        new(Data.Preferences.DebugSaveCoverLevelIndex, on => Data.Preferences.DebugSaveCoverLevelIndex = on));

    /// <summary>The newest level comes first, until a part of a name is typed.</summary>
    public static Choice CoverLevelsDropdown
    {
        get
        {
            // The shown order differs from the stored one, so a pick is found again by name. With
            // items <select>, A, B, C the list shows <select>, C, B, A; a selected A moves from 1
            // to 4 - 1 = 3. Picking A looks up index 1 in the stored order, and the inner Choose
            // turns that into level 0. A filter keeps the stored order and the <select> item.
            var all = Cover;
            List<string> items = [.. all.Items], newestFirst = [.. items.Take(1), .. items.Skip(1).Reverse()];
            return all with
            {
                Items = newestFirst,
                Selected = all.Selected > 0 ? items.Count - all.Selected : 0,
                Choose = (_, name) => all.Choose(items.IndexOf(name), name),
                Filter = text => text == "" ? newestFirst
                    : items.FindAll(name => name == Choice.Nothing || name.Contains(text, StringComparison.OrdinalIgnoreCase)),
            };
        }
    }

    /// <summary>Forces one of the chunks that a mode lists for developers on every level.</summary>
    public static Choice Listed(string label, string listKey, string mode, int index, Action<int> set, KeepFlag keep)
    {
        // Without the config the line stays in the menu with no items and a pick that does
        // nothing, so the page can still be built.
        if (!Asset.Exists(listKey))
        {
            Log.Error($"No {mode} mode config loaded");
            return new Choice(label, [], 0, (_, _) => { }) { Keep = keep };
        }

        var names = Asset.Require<CoverLevelConfig>(listKey).Levels.Select(link => link.GetName());
        // The index counts levels from 0, with -1 for none; OrNone shifts it by one for the list
        // and back again for Choose.
        return Choice.OrNone(label, Choice.Nothing, names, index, Choose) with { Reloads = true, Keep = keep };

        void Choose(int chosen, string name)
        {
            set(chosen);
            // A checkpoint belongs to the level that was forced before, so it is dropped after
            // each pick, "none" included.
            Var.ResetCoverCheckpoint();
        }
    }

    private static List<TutorialPatternsConfig> GetLevelsToSelect() => [.. LevelConfigWrapper.Instance.LevelsConfig.TutorialLevels];

    private static bool TryNameTestChunk(string name)
    {
        // The name already in force counts as no change and is answered with false.
        if (name == GlobalSettings.DebugTestChunkName)
            return false;

        GlobalSettings.DebugTestChunkName = name;
        return true;
    }
}
