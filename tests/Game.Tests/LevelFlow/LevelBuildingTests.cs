/*
 * Loads levels from named chunks and checks what then stands in the scene, along with the
 * checkpoint, the physics switch and the reported errors. UseLevels picks the world and the
 * chunks, Boot or Play loads them, and Built and Game show the result, so chunk names, catalog
 * entries and debug switches must be set before loading. The later tests leave that path: they run
 * an InitGameSequence of hand-picked elements, ask single elements for their offer, or build a
 * chunk under a plain scene object.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Modes.Classic.Sequence;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Utilities;

namespace Vantors.Game.Tests.LevelFlow;

public sealed class LevelBuildingTests : LevelTest
{
    /// <summary>
    /// A tower lists its chunks from the top down: "guard,armored" puts armored at height 0, guard
    /// at 4 and one lid at 8. A street sets both blocks on the ground, 14 apart, the first one
    /// farther along, and gives each its own lid.
    /// </summary>
    [Theory]
    [InlineData("default", "guard,armored", "armored 0 0 0|guard 0 4 0|lid 0 8 0")]
    [InlineData("street", "block,block", "block 14 0 0|lid 14 4 0|block 0 0 0|lid 0 4 0")]
    public void Floors_stand_by_the_layout_of_their_mode(string world, string chunks, string places)
    {
        UseLevels(world, chunks.Split(','));
        Boot();

        // The format rounds each coordinate to a whole unit, so tiny offsets pass, but the order
        // of Built counts.
        Assert.Equal(
            places.Split('|'), Built.Select(chunk => $"{chunk.Name} {chunk.Position.X:0} {chunk.Position.Y:0} {chunk.Position.Z:0}"));
        Assert.True(Physics.AutoSimulate);
    }

    [Fact]
    public void Cottages_stand_on_the_villages_points_with_the_camera_over_the_first()
    {
        UseLevels("cottages", "house", "house", "house");
        Boot();

        var village = Asset.Require<CottagesConfig>(CottagesConfig.Key);
        Assert.Equal([village.GetPosition(0), village.GetPosition(1), village.GetPosition(2)], Built.Select(chunk => chunk.Position));
        // Play runs from the highest index down, so the first cottage to be played stands on point
        // 2, not on point 0.
        Assert.Equal(village.GetPosition(2) + village.CameraOffset, Pivot.Position);
    }

    /// <summary>
    /// Checkpoints count from 1 in playing order, pattern indexes from 0 in the opposite order.
    /// With two chunks, -3 and 0 become checkpoint 1 at index 1, and 9 becomes checkpoint 2 at
    /// index 0.
    /// </summary>
    [Theory]
    [InlineData(-3, 1)]
    [InlineData(0, 1)]
    [InlineData(9, 2)]
    public void A_checkpoint_outside_the_level_is_brought_into_it(int saved, int used)
    {
        Var.StartFromChunk = saved;
        Play("default", "guard", "guard");

        Assert.Equal((used, 2 - used), (Var.StartFromChunk, Game.GetFirstActivePatternIndex()));
    }

    [Fact]
    public void A_missing_chunk_is_reported_and_another_stands_in()
    {
        UseLevels("default", "guard", "lost");
        Boot();

        // Assert.Single also fails on a second report, so the missing chunk must be named exactly
        // once.
        Assert.Contains("chunk with name lost does not exist", Assert.Single(TakeErrors()));
        Assert.Equal(2, Scene.FindAll<PatternController>().Count);
    }

    [Fact]
    public void A_level_without_names_keeps_the_chunks_that_were_drawn()
    {
        UseLevels("default");
        Boot();

        // No names were given, so the length of the level comes from ChunksPerLevel.
        Assert.Equal(Enumerable.Repeat("guard", RemoteConfigWrapper.ChunksPerLevel), Built.Select(chunk => chunk.Name));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void The_test_chunk_takes_every_floor_however_late_it_loads(int frames)
    {
        UseLevels("default", "guard", "guard");
        GlobalSettings.DebugTestChunk = true;
        GlobalSettings.DebugTestChunkName = "armored";
        // Only the test chunk is held back, by 0 or 20 frames. A build that did not wait for it
        // would leave a guard among the names below.
        Catalog.Latency = key => key.Contains("armored.bytes") ? frames : 0;
        Boot();

        // Distinct folds the equal floors into one name, so a single guard left over would show as
        // a third entry.
        Assert.Equal(["armored", "lid"], Built.Select(chunk => chunk.Name).Distinct());
    }

    [Fact]
    public void A_floor_that_fails_to_build_leaves_physics_on_and_ends_the_load()
    {
        Catalog.Add(ChunkFile.KeyOf("torn"), () => new TextAsset("torn", [1]));
        UseLevels("default", "torn", "guard");
        // The scene is loaded by hand instead of through Boot, so that the ChunkException reaches
        // the assertion through Finish.
        LoadConfiguration();

        Assert.Throws<ChunkException>(() => Finish(LevelSceneLoader.LoadScene(1)));
        Assert.True(Physics.AutoSimulate);
    }

    [Fact]
    public void A_sequence_that_is_broken_off_does_nothing_more()
    {
        UseLevels("default", "guard", "guard", "guard");
        Boot();
        // Boot has set up the services the elements rely on. Its chunks are removed at once, so
        // what is counted later was built by the new sequence.
        Data.SceneLinks.GameRoot.RemoveChildrenImmediate();
        var sequence = new InitGameSequence(
        [
            new DefaultPatternsElement(), new DefaultLevelGeneratorElement(), new DefaultGenerationElement(),
            new DefaultClearReviveElement(),
        ]);
        // 7 is a marker: if the broken sequence still went on to clear the saved boss health, the
        // number would be gone.
        Var.LastBossHealth = 7;
        var waits = Wait.PendingCount;

        var run = sequence.Start();
        // Broken off without a step in between. The second that follows gives leftover work the
        // time to show itself.
        sequence.Break();
        StepFor(1);

        Assert.Null(Finish(run));
        // One chunk was already built when the break came; the two others must not follow, and
        // physics must be on.
        Assert.Equal((1, false, 7, true), (Built.Count, Data.Session.IsChunkReady, Var.LastBossHealth, Physics.AutoSimulate));
        // Older waits may end during that second, so fewer is fine and only more would be a leak.
        Assert.True(Wait.PendingCount <= waits);
    }

    [Fact]
    public void A_chunk_can_be_built_outside_any_level()
    {
        // Only the configuration is loaded, without a level; the component builds its chunk during
        // the one step below.
        LoadConfiguration();
        var holder = new SceneObject("Holder").Add(new TestChunkLoading { ChunkLink = ChunkLinks.To("armored") }).Object;
        Step();

        Assert.Equal(2, holder.GetAllInChildren<IEnemy>().Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_shield_step_waits_for_an_answer_only_after_an_accepted_bonus_level(bool wasSkipped)
    {
        UseLevels("default", "guard");
        AcceptBonusLevel("alien");
        Boot();
        Settings.shield_start_level = 1;
        Settings.shield_period = 1;
        Var.CurrentBonusLevelSkipped = wasSkipped;

        var run = new InitGameSequence([new ShieldBoosterElement()]).Start();
        Step(2);
        // A skipped bonus level lets the run end within two steps without a screen. Otherwise the
        // booster screen is up and the run stays open until it is answered.
        Assert.Equal((wasSkipped, !wasSkipped), (run.IsCompleted, IsShown(UIScreens.BuyBoosterScreen)));

        // Closing the screen is the answer the run waits for; without it Finish would have nothing
        // to end on.
        ScreenManager.Instance.Hide(UIScreens.BuyBoosterScreen);
        Finish(run);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_shield_is_an_offer_in_a_chase_only_if_chases_have_shields(int coverShields)
    {
        UseLevels("default", "guard");
        Boot();
        // Start level 1 and period 1 make a shield due in the first level, so only the setting for
        // chases can hold the offer back.
        Settings.shield_start_level = 1;
        Settings.shield_period = 1;
        Settings.cover_shields_active = coverShields;

        Assert.True(new DefaultBonusBoosterElement().HasBoosterOffer());
        Assert.Equal(coverShields == 1, new CoverBonusBoosterElement().HasBoosterOffer());
    }
}
