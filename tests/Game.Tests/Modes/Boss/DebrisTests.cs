/*
 * Follows what the giant throws, and what can be dropped on it, from the hand to the hit.
 * PlayThrow sets up a fight with a single attack, and KeepFighting then steps to the wanted state
 * of the pieces while it scratches the giant so that the fight lasts. IsInitialized tells a thrown
 * piece from one still in the hand. The checks compare the rail's LapPosition, the giant's health
 * or the number of pieces before and after.
 */
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Shooting;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.Modes.Boss;

public sealed class DebrisTests : ArenaTest
{
    /// <summary>
    /// Searches the scene at each read, so two reads in one test can give different pieces.
    /// </summary>
    private static List<BossDebris> Pieces => Scene.FindAll<BossDebris>();

    [Theory]
    [InlineData("ThrowRubble", 3)]
    [InlineData("ThrowGirders", 4)]
    public void The_rail_stands_from_the_pick_until_the_last_piece_is_shot_down(string attack, int count)
    {
        PlayThrow(attack);
        KeepFighting(() => Pieces.Count(piece => piece.IsInitialized) == count);
        var held = Track.LapPosition;

        // Spares one piece. With it left the rail must not move at all and time stays slow; once
        // it is shot too, the rail must run again.
        Pieces.Skip(1).ToList().ForEach(piece => piece.Shoot(1, default, default));
        StepFor(0.6f);
        Assert.Equal(held, Track.LapPosition);
        Assert.True(Time.Scale < 1);

        Assert.Single(Pieces).Shoot(1, default, default);
        StepFor(0.6f);
        Assert.True(Track.LapPosition > held);
    }

    [Theory]
    [InlineData("ThrowCar")]
    [InlineData("ThrowTwice")]
    [InlineData("ThrowTrain")]
    public void Debris_that_is_shot_in_the_hand_never_holds_the_rail_for_good(string attack)
    {
        PlayThrow(attack);
        KeepFighting(() => Pieces.Count > 0);
        var held = Track.LapPosition;

        KeepFighting(() =>
        {
            // Runs in every frame, so each piece dies as soon as it is found, including those that
            // an attack brings later. The rail must still get 2 further.
            Pieces.ForEach(piece => piece.Die());
            return Track.LapPosition > held + 2;
        }, atMostSeconds: 12);
    }

    [Fact]
    public void A_single_piece_on_the_ring_has_a_place()
    {
        // Put in place before the level is loaded. With a pick radius of 2 the lone piece must lie
        // 2 from its parent.
        Replace("Boss/ThrowCar", root => root.Add(new BossAbility_Attack
        {
            AttackType = AttackType.OneHand,
            DebrisCountRange = new(1, 2),
            ScatterSpeedRange = new(8, 8),
            PickDebrisRadius = 2,
            DebrisProbabilityTemplates = [Asset.Require<Template>("Debris/Wall")],
        }));
        PlayThrow("ThrowCar");

        KeepFighting(() => Pieces.Count > 0);

        Assert.Equal(2, Vector3.Distance(Pieces[0].GetPosition(), Pieces[0].Object.Parent!.Position), 0.01f);
    }

    [Theory]
    [InlineData("shot", true)]
    [InlineData("gone with its scene", false)]
    [InlineData("helicopter down", false)]
    public void A_tank_in_the_hand_hurts_the_giant_once_when_it_is_shot_but_not_when_it_goes_for_another_reason(string end, bool hurts)
    {
        PlayThrow("ThrowTank");
        KeepFighting(() => Pieces.Count > 0);
        var tank = Scene.FindFirst<BossDebrisExploder>()!;
        var health = Giant.CurrentHealth;

        if (end == "shot")
            tank.Debris.Shoot(1, default, default);
        else if (end == "helicopter down")
            EventBus.Dispatch(new BossHelicopterDownEvent(BossModeCompleteReason.Car));
        else
            tank.Object.Destroy();
        Step(2);

        Assert.False(tank.Exists);
        // The tank's damage is taken off exactly once if it was shot. In the two other cases the
        // health must not change at all.
        Assert.Equal(hurts ? health - tank.Explosive.Damage : health, Giant.CurrentHealth);
    }

    /// <summary>
    /// Rubble comes as three pieces: killed in the throw the giant takes all of them along, killed
    /// before it the three stay in its hand.
    /// </summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 3)]
    public void The_giants_death_ends_thrown_pieces_and_leaves_those_in_its_hand(bool isThrown, int left)
    {
        PlayThrow("ThrowRubble");
        KeepFighting(() => Pieces is [{ } piece, ..] && piece.IsInitialized == isThrown);

        Giant.SetFullDamage(DamageCause.Other);
        Step(2);

        Assert.Equal(left, Pieces.Count);
        StepToScreen(UIScreens.LevelCompleteScreen);
    }

    [Theory]
    [InlineData("TallWaterTower")]
    [InlineData("LoadedCrane")]
    public void A_load_that_is_shot_loose_bursts_on_the_giant_once(string prop)
    {
        // Set before the level loads. The check writes 1.5 as 3 / 2 in whole numbers, so a damage
        // of 5 would count as 7.
        Settings.boss_mode_watertower_damage_multiplier = 1.5f;
        PlayArena(children: $"""["{prop}", 9, 0, 0, "in"]""");
        var (load, health) = (Scene.FindFirst<KillingBoss>()!, Giant.CurrentHealth);

        load.Object.Require<IHitTarget>().Shoot(1, default, default);
        StepFor(2.5f);

        Assert.Equal((false, health - load.Damage * 3 / 2), (load.Exists, Giant.CurrentHealth));
    }

    [Fact]
    public void A_crane_lets_go_before_it_hides_the_giants_face_and_is_gone_from_the_picture_of_its_fall()
    {
        PlayArena(children: """["LoadedCrane", -8, 0, 4, "in"]""");
        var (health, load) = (Giant.CurrentHealth, Scene.FindFirst<KillingBoss>()!);
        // Fetched while the load still exists, as the crane is needed after the load is gone.
        var crane = load.Object.Parent!;
        Assert.False(load.RigidbodyActivated!.IsActivated);

        KeepFighting(() => !load.Exists);
        // At most, not equal: the scratches of KeepFighting may have taken a few points as well.
        Assert.True(Giant.CurrentHealth <= health - load.Damage);

        Giant.SetFullDamage(DamageCause.Other);
        // Checked without a step, so the crane must be hidden within the damage call, before the
        // fall is shown.
        Assert.False(crane.ActiveSelf);
    }

    private void PlayThrow(string attack) => PlayArena($""" "acts": [[5, "{attack}"]] """);
}
