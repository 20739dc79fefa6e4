using Vantors.Engine.Input;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Debugging;
using Vantors.Game.Economy;
using Vantors.Game.LiveEvents.Energy;
using Vantors.Game.Presentation;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;
using Vantors.Game.Tests.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Tests.LiveEvents;

public sealed class EnergySphereTests : LevelTest
{
    private static EnergySphere? Sphere => Scene.FindFirst<EnergySphere>();

    [Fact]
    public void A_sphere_keeps_to_its_box_and_pays_once_when_two_counted_shots_have_broken_it()
    {
        PlayDuringEvent("default", isTaught: true, energy: 4, "guard", "guard");
        var (sphere, floor) = (Sphere!, Game.CurrentPattern.Object);
        Game.CurrentPattern.Object.GetInChildren<Enemy>()!.Object.SetActive(false);
        for (var frame = 0; frame < 600; frame++, Step())
        {
            var place = sphere.Object.Position - floor.Position;
            Assert.True(place is { X: > 0 and < 6, Y: > 0 and < 3, Z: > -6 and < 0 }, $"{place}");
        }

        Shoot(sphere, times: 3);
        Assert.False(sphere.IsDead);
        StepFor(0.2f);
        Shoot(sphere, times: 3);
        Assert.Equal((true, 4), (sphere.IsDead, Var.EnergyCount));

        StepFor(1.2f);
        Assert.Equal((5, "5"), (Var.EnergyCount, Scene.FindFirst<ConsumeHeader_Energy>()?.EnergyCounter.Text));
        var icon = Scene.FindFirst<ConsumeHeader_Energy>()!.Icon;
        Assert.Equal(icon.Position, ScreenManager.Instance.TryGetScreen<LevelBar>()!.GetTargetEnergyPosition());
        StepFor(2);
        Assert.Equal((5, null, null), (Var.EnergyCount, Sphere, Scene.FindFirst<ConsumeHeader_Energy>()));
    }

    [Fact]
    public void Energy_that_is_still_flying_when_the_level_is_left_is_lost()
    {
        PlayDuringEvent("default", isTaught: true, energy: 4, "guard", "guard");
        while (!Sphere!.IsDead)
            Sphere.Explode(null!, 1);
        Step(3);
        Assert.NotNull(Scene.FindFirst<FlyingEnergy>());

        LevelJumps.ToEmpty().Forget();
        StepFor(2);

        Assert.Equal(4, Var.EnergyCount);
    }

    [Fact]
    public void A_sphere_goes_unpaid_with_its_chunk_and_none_comes_to_a_player_whose_energy_is_full()
    {
        PlayDuringEvent("default", isTaught: true, energy: 4, "guard", "guard");
        Assert.NotNull(Sphere);

        Settings.energy_limit = 4;
        ClearChunkAndFlyOn();

        Assert.Equal((4, null), (Var.EnergyCount, Sphere));
    }

    [Theory]
    [InlineData("default", "guard")]
    [InlineData("cottages", "house")]
    public void The_lesson_lets_only_the_shot_at_its_sphere_through(string world, string chunk)
    {
        PlayDuringEvent(world, isTaught: false, energy: 0, chunk, chunk);
        StepToScreen(UIScreens.TutorialMessage);
        StepFor(1);
        var point = Data.SceneLinks.MainCamera.WorldToScreen(Sphere!.Object.Position).XY;

        Controls.Queue.Click(point + new Vector2(150, 0));
        StepFor(1);
        Assert.Equal((0, false), (Time.Scale, Var.IsTutorialComplete(TutorialType.EnergySphere)));
        Controls.Queue.Click(point + new Vector2(8, 0));
        StepUntil(() => Var.EnergyCount == 1, atMostSeconds: 3);
        Assert.True(Var.IsTutorialComplete(TutorialType.EnergySphere));
    }

    [Fact]
    public void A_street_is_left_without_the_lesson()
    {
        PlayDuringEvent("street", isTaught: false, energy: 0, "block", "block");

        Assert.Equal(("block", null), (Game.CurrentPattern.GetName(), Sphere));
    }

    private static void Shoot(EnergySphere sphere, int times)
    {
        for (var shot = 0; shot < times; shot++)
            sphere.Shoot(0, default, default);
    }

    private void PlayDuringEvent(string world, bool isTaught, int energy, params string[] chunks)
    {
        UseLevels(world, chunks);
        LoadConfiguration();
        TestEvent.Start("candy");
        EnergyAgent.SetRealEnergyCount(energy);
        GlobalSettings.EventPopupShown = true;
        if (isTaught)
            Var.CompleteTutorial(TutorialType.EnergySphere);
        Boot();
        StartFromMenu();
    }
}
