/*
 * Measures how long each threat could have been shot before it struck, and demands at least a
 * second, in wide and tall pictures. Each test picks a level, starts it and hands Watch an action
 * that keeps it going. Watch adds up the time in which CanBeHit holds for each piece, while a
 * listener notes every strike and wards it off so that the flight continues. The boss chunks are
 * read from the content folder, so a new one is tested without a change here.
 */
using Vantors.Content;
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Boss.Tutorials;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Modes.Boss;

/// <summary>Plays the shipped fights with a helicopter that nothing can bring down, and shoots nothing.</summary>
public sealed class FairWarningTests : ArenaTest
{
    /// <summary>The top of the picture belongs to the level's bar.</summary>
    private const float HighestShot = 0.88f;

    private const float FightSeconds = 65;

    /// <summary>The plain arena's giant throws nothing.</summary>
    public static MatrixTheoryData<string, bool> Fights => new(
        Directory.GetFiles(Path.Combine(GameContent.Root, "ChunksData"), "boss_*").Select(AssetKey.NameOf).Except(["boss_plain_01"]),
        [false, true]);

    [Theory]
    [MemberData(nameof(Fights))]
    public void Whatever_strikes_could_be_hit_for_a_second_on_its_way(string chunk, bool isTall)
    {
        Display.Resize(isTall ? 720 : 1280, isTall ? 1280 : 720);
        UseArena();
        ListBossLevels(chunk);
        Boot();
        // Switched off before the start, because a lesson holds the fight until its target is shot
        // and nothing shoots here.
        Scene.FindAll<BossModeTutorial>().ForEach(lesson => lesson.Enabled = false);
        StartFromMenu();

        Watch(() =>
        {
            if (Time.FrameCount % 240 == 0)
                Scratch();
        });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_minions_of_a_chase_could_be_hit_for_a_second_on_their_way(bool isTall)
    {
        Display.Resize(isTall ? 720 : 1280, isTall ? 1280 : 720);
        UseArena();
        ListCoverLevels("cover_airfield_02");
        Boot();
        StartFromMenu();

        // Kills each living chaser in every frame so that the chase moves on. The 6 is the number
        // of different threats that were in view at some time.
        Assert.Equal(6, Watch(() => Scene.FindAll<EnemyRunnerController>().FindAll(chaser => chaser.Enemy.IsAlive)
            .ForEach(chaser => chaser.Enemy.SetFullDamage(DamageCause.Other))));
    }

    /// <returns>How many threats there were.</returns>
    private int Watch(Action keepLevelGoing)
    {
        Dictionary<IDebris, float> inView = [];
        List<(string Name, float Seconds)> strikes = [];
        // The time is noted before the piece is destroyed; one that was never in view counts as 0
        // s. Marking the shield as activated is what keeps the helicopter up.
        EventBus.AddListener<BossHelicopterBeforeDownEvent>(contact =>
        {
            strikes.Add(($"{contact.Debris} at {Time.Now:0} s", inView.GetValueOrDefault(contact.Debris)));
            contact.IsShieldActivated = true;
            contact.Debris.ShieldCollision();
        });

        var end = Time.Now + FightSeconds;
        StepUntil(() =>
        {
            keepLevelGoing();
            // Unscaled time is what a player has for aiming: at half speed a frame of 1/60 s still
            // counts in full, so 60 such frames make a second.
            foreach (var threat in Scene.FindAll<DebrisBase>().Where(CanBeHit))
                inView[threat] = inView.GetValueOrDefault(threat) + Time.UnscaledDelta;
            return Time.Now > end || !Data.LevelState.GameStarted;
        }, atMostSeconds: 2 * FightSeconds);

        Assert.NotEmpty(strikes);
        // Guards against a pass with hardly any danger. The division is whole, so of 7 threats at
        // least 3 must strike.
        Assert.True(strikes.Count >= inView.Count / 2, $"Only {strikes.Count} of {inView.Count} are a danger.");
        Assert.All(strikes, strike => Assert.True(strike.Seconds >= 1, $"{strike.Name} was in view for {strike.Seconds} s."));
        return inView.Count;
    }

    private static bool CanBeHit(DebrisBase threat)
    {
        // Only the centre of the collider counts: it must be in the picture, below the bar, and
        // have nothing solid and no enemy between it and the camera. The ray ends at that centre,
        // so what lies behind does not matter.
        var (camera, point) = (Data.SceneLinks.MainCamera, threat.Object.Require<Collider>().Bounds.Center);
        var way = point - camera.Object.Position;
        return threat.IsInitialized && camera.Sees(point) && camera.WorldToViewport(point).Y < HighestShot
            && !Physics.Raycast(new Ray(camera.Object.Position, way), out _, way.Length(), LayerMaskCustom.HardAll | LayerMaskCustom.Enemy);
    }
}
