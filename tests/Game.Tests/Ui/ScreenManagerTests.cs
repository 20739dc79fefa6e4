using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Tests.Ui;

public sealed class ScreenManagerTests : GameTest
{
    private const UIScreens Menu = UIScreens.MainMenu;
    private const UIScreens Lower = UIScreens.GunsScreen;
    private const UIScreens Upper = UIScreens.SettingsScreen;
    private const UIScreens Broken = UIScreens.NotEnoughGears;
    private const UIScreens Slow = UIScreens.PauseScreen;
    private const UIScreens Animated = UIScreens.BossMessage;

    private readonly TaskCompletionSource _slowOpening = new();
    private readonly ScreenManager _manager;

    public ScreenManagerTests()
    {
        ScreenManager.SetMapping(new UIPrefabMapping
        {
            Mapping =
            [
                Map(Menu, () => new PlainScreen(Menu)), Map(Animated, () => new PlainScreen(Animated)),
                Map(Lower, () => new Popup(Lower)), Map(Upper, () => new Popup(Upper)), Map(Broken, () => new Popup(Broken)),
                Map(Slow, () => new Popup(Slow, _slowOpening.Task)),
            ],
        });
        var canvas = new SceneObject("Canvas").Add<Canvas>().Object;
        _manager = canvas.Add(new ScreenManager { ScreensParent = canvas, NotHideScreensParent = canvas });
        Time.Scale = 0;
    }

    [Theory]
    [InlineData(Menu)]
    [InlineData(Slow)]
    public void Two_openings_of_one_id_share_one_screen(UIScreens id)
    {
        Catalog.Latency = _ => 2;
        var openings = Task.WhenAll(_manager.Show(id), _manager.Show(id));
        Step(5);
        _slowOpening.SetResult();
        var screens = Finish(openings);
        Step();

        Assert.Same(screens[0], screens[1]);
        Assert.Same(screens[0], Finish(_manager.Show(id)));
        Assert.Single(_manager.ScreensParent.Children);
    }

    [Fact]
    public void Back_closes_one_popup_at_a_time_and_each_restores_only_what_it_hid()
    {
        var activations = 0;
        Finish(_manager.Show(Menu)).Activated += _ => activations++;
        Finish(_manager.Show(Lower));
        Finish(_manager.Show(Upper));
        Assert.Equal([Upper], ActiveScreens());

        PressBack();
        Assert.Equal([Lower], ActiveScreens());
        PressBack();
        PressBack();
        Assert.Equal([Menu], ActiveScreens());
        Assert.Equal(1, activations);
    }

    [Fact]
    public void A_popup_that_fails_leaves_everything_as_it_was()
    {
        Finish(_manager.Show(Menu));
        Finish(_manager.Show(Lower));

        Assert.Throws<InvalidOperationException>(() => Finish(_manager.Show(Broken)));
        Assert.Throws<KeyNotFoundException>(() => Finish(_manager.Show(UIScreens.ChestRoom)));
        Step();
        Assert.Equal([Lower], ActiveScreens());
        Assert.Equal(2, _manager.ScreensParent.Children.Count);

        PressBack();
        Assert.Equal([Menu], ActiveScreens());
    }

    [Fact]
    public void A_popup_that_fails_beneath_a_newer_one_leaves_to_it_what_it_hid()
    {
        Finish(_manager.Show(Menu));
        var failing = _manager.Show(Slow);
        Finish(_manager.Show(Upper));

        _slowOpening.SetException(new InvalidOperationException());
        Assert.Throws<InvalidOperationException>(() => Finish(failing));
        Assert.Equal([Upper], ActiveScreens());

        PressBack();
        Assert.Equal([Menu], ActiveScreens());
    }

    [Fact]
    public void A_screen_stays_shown_until_its_animator_has_finished_and_closes_once()
    {
        var closes = 0;
        var screen = Finish(_manager.Show(Animated));
        screen.Object.Add<AlphaGroup>();
        screen.RegisterScreenAnimator(screen.Object.Add(new Animator { Controller = ScreenParts.Popup, Clock = Clock.Unscaled }));
        screen.onClose += _ => closes++;

        _manager.Hide(Animated);
        Step(2);
        _manager.Hide(Animated);
        Assert.True(_manager.IsScreenShown(Animated));

        StepFor(1);
        Assert.Equal((1, false, false), (closes, _manager.IsScreenShown(Animated), screen.Exists));
    }

    [Fact]
    public void A_closing_screen_that_a_popup_hides_still_ends()
    {
        var screen = Finish(_manager.Show(Animated));
        screen.Object.Add<AlphaGroup>();
        screen.RegisterScreenAnimator(screen.Object.Add(new Animator { Controller = ScreenParts.Popup, Clock = Clock.Unscaled }));

        screen.Close();
        Finish(_manager.Show(Upper));
        PressBack();
        StepFor(1);

        Assert.Empty(ActiveScreens());
    }

    [Fact]
    public void A_hidden_screen_leaves_its_backdrop_standing_and_comes_back_as_it_was()
    {
        var screen = Finish(_manager.Show(Animated));
        var backdrop = screen.Object.AddChild("Dim");
        backdrop.Add<Backdrop>();
        var content = screen.Object.AddChild("Content");
        content.Add<AlphaGroup>();
        var animator = content.Add(new Animator { Controller = ScreenParts.Popup, Clock = Clock.Unscaled });
        StepFor(1);

        Finish(_manager.Show(Upper));
        Assert.Equal((true, false), (backdrop.ActiveInScene, content.ActiveInScene));
        PressBack();
        Assert.Equal((0, true), (backdrop.SiblingIndex, animator.IsInState(ScreenParts.Idle)));

        Finish(_manager.Show(Upper));
        _manager.Hide(Animated);
        Step(2);
        Assert.False(backdrop.Exists);
    }

    private static List<UIScreens> ActiveScreens() => Scene.FindAll<BaseScreen>().ConvertAll(screen => screen.GetScreenType());

    private SingleScreenMapping Map(UIScreens id, Func<BaseScreen> create)
    {
        Catalog.AddTemplate($"Test/{id}", root => root.Add(create()));
        return new SingleScreenMapping(id, new SceneObjectLink($"Test/{id}"));
    }

    private sealed class PlainScreen(UIScreens id) : BaseScreen
    {
        public override UIScreens GetScreenType() => id;
    }

    private sealed class Popup(UIScreens id, Task? opening = null) : PopupScreen
    {
        public override UIScreens GetScreenType() => id;

        public override Task Show() => Task.WhenAll(base.Show(), opening ?? Task.CompletedTask);

        protected override Dictionary<UIComponents, SceneObject> GetUsedComponentsDictionary() =>
            id == Broken ? new() { [UIComponents.Gears] = Object } : [];
    }
}
