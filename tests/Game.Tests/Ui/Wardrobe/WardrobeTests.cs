using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Offers;
using Vantors.Game.Ui.Wardrobe;
using CellState = Vantors.Game.Ui.Wardrobe.CustomizeGridElementState;

namespace Vantors.Game.Tests.Ui.Wardrobe;

public sealed class WardrobeTests : LevelTest
{
    public WardrobeTests() => UseLevels("default", "guard");

    private static IReadOnlyList<CustomizeGridElement> Cells => Shown<WardrobeScreen>().Page.GridElements;

    private static IEnumerable<string> Names => Cells.Select(cell => cell.SkinInfo.GetName());

    private static string Equipped => Cells.Single(cell => cell.State == CellState.Selected).SkinInfo.GetName();

    [Fact]
    public void The_card_leaves_the_gunner_in_view_on_both_sides_of_the_change_of_layout()
    {
        Boot();
        var card = Open<CharactersScreen>(UIScreens.CharactersScreen).Object.Find("Body/Card")!.Require<Widget>();
        foreach (var width in (int[])[450, 800, 900, 990, 1000, 1100, 1420])
        {
            Display.Resize(width, 800);
            Step(3);
            var gunner = Data.SceneLinks.MainCamera.WorldToScreen(Data.SceneLinks.Player.Object.Position + Vector3.Up).XY;
            var (area, room) = (card.ScreenArea, Display.Height / 10);
            Assert.True(Canvas.IsWide ? gunner.X < area.Min.X - room : gunner.Y > area.Max.Y + room, $"{gunner} at a width of {width}");
        }
    }

    [Fact]
    public void A_gun_below_an_owned_one_is_bought_once_the_player_can_pay_and_is_then_in_the_gunners_hand()
    {
        Boot();
        var guns = GlobalSettings.GetWeaponInfos().Where(gun => gun.AvailableInShop).ToList();
        Var.SetOwnedWeapon(guns.Where(gun => gun.GunType == GunType.Automate).MaxBy(gun => gun.GunLevel)!.Id);
        var screen = Open<CustomizeScreen>(UIScreens.GunsScreen);
        var cell = Cells.First(cell => cell.State == CellState.AvailableForSoft && cell.SkinInfo.GetGearsPrice() == 0);
        var (gun, price) = (guns.Single(gun => gun.Name == cell.SkinInfo.GetName()), cell.SkinInfo.GetPrice());
        Assert.Equal([GunType.Automate], Cells.Where(sold => sold.SoftButton.IsRunning).Select(sold => GunOf(sold).GunType).Distinct());

        Var.Coins = price - 1;
        PressIn(cell, cell.SoftButton);
        Assert.NotNull(Scene.FindFirst<FlyText>());
        Assert.Equal((price - 1, false), (Var.Coins, cell.SkinInfo.IsOpen()));

        Var.Coins = 2 * price;
        GlobalSettings.BoosterWeaponId = guns[^1].Id;
        PressIn(cell, cell.SoftButton);
        Controls.Queue.Click(Controls.Pointer);
        Step(3);
        Assert.Equal((price, true), (Var.Coins, cell.SkinInfo.IsOpen()));
        Assert.Equal((gun.Name, gun.VisibleName), (Equipped, screen.GunNameText.Text));
        Assert.Same(gun, Data.SceneLinks.WeaponHolder.WeaponSkin);
        Assert.Null(Scene.FindFirst<FlyText>());

        Var.Coins = 0;
        PressIn(cell, Cells.First(other => other.SoftButton.IsRunning && other.SkinInfo.GetGearsPrice() == 0).SoftButton);
        Assert.NotNull(Scene.FindFirst<FlyText>());
        PressBack();
        Assert.Null(Scene.FindFirst<FlyText>());
    }

    [Fact]
    public void A_gun_for_gears_leads_to_the_popup_and_back_and_then_costs_both_currencies()
    {
        Boot();
        var guns = GlobalSettings.GetWeaponInfos();
        var gun = guns.Where(gun => WeaponCostConfigs.Instance.GetGearsCost(gun.Name) > 0).MinBy(gun => gun.GunLevel)!;
        Var.SetOwnedWeapon(guns.Where(other => other.GunType == gun.GunType).MaxBy(other => other.GunLevel)!.Id);
        Open<CustomizeScreen>(UIScreens.GunsScreen);
        var cell = Cells.Single(cell => GunOf(cell) == gun);
        Var.Coins = cell.SkinInfo.GetPrice() + 5;

        PressIn(cell, cell.SoftButton);
        Press(Shown<NotEnoughGearsScreen>().CloseButton);
        Assert.Equal((1, false), (Var.NotEnoughGearsPopupShowsCount, cell.SkinInfo.IsOpen()));

        Var.Gears = cell.SkinInfo.GetGearsPrice() + 1;
        StepFor(1);
        PressIn(cell, cell.SoftButton);
        Assert.Equal((5, 1, gun.Name), (Var.Coins, Var.Gears, Equipped));
    }

    [Fact]
    public void Guns_are_listed_by_level_without_the_excluded_and_the_equipped_one_is_in_view()
    {
        Settings.excluded_wepons = "11";
        Boot();
        var last = GlobalSettings.GetWeaponInfos().MaxBy(gun => gun.GunLevel)!;
        Var.SetOwnedWeapon(11);
        Var.SetOwnedWeapon(Var.WeaponSkinInfoId = last.Id);
        var grid = Open<CustomizeScreen>(UIScreens.GunsScreen).Page.Grid;

        var listed = Cells.Select(GunOf).ToList();
        Assert.DoesNotContain(listed, gun => gun.Id == 11 || !(gun.AvailableInShop || gun == last));
        Assert.Equal(listed.Select(gun => gun.GunLevel).Order(), listed.Select(gun => gun.GunLevel));
        var equipped = Cells[listed.IndexOf(last)].Object.Require<Widget>().ScreenArea;
        Assert.True(grid.ContainsScreenPoint(equipped.Min) && grid.ContainsScreenPoint(equipped.Max));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_helicopter_that_events_lend_is_shown_only_to_who_has_won_it(bool isWon)
    {
        Boot();
        var lent = GlobalSettings.GetHelicopterInfos().First(helicopter => helicopter.IsOnLoan);
        if (isWon)
            Var.SetOwnedHelicopters(lent.Id);

        Open<WardrobeScreen>(UIScreens.HelicopterCustomiseScreen);

        Assert.Equal(isWon, Names.Contains(lent.Name));
    }

    [Theory]
    [InlineData(UIScreens.CharactersScreen)]
    [InlineData(UIScreens.HelicopterCustomiseScreen)]
    public void A_skipped_skin_is_won_by_a_whole_video_only_and_the_first_can_be_chosen_again(UIScreens wardrobe)
    {
        Boot();
        Var.SetSkipCharacter(11);
        Var.SetSkipHelicopter(2);
        Open<WardrobeScreen>(wardrobe);
        var (first, skipped) = (Cells[0], Cells.Single(cell => cell.State == CellState.AvailableForAds));

        PressIn(skipped, skipped.AdsButton.Button);
        Controls.Queue.PressBack();
        StepFor(RewardedCard.Duration + 1);
        Assert.Equal((CellState.AvailableForAds, false), (skipped.State, skipped.SkinInfo.IsOpen()));

        PressIn(skipped, skipped.AdsButton.Button);
        StepFor(RewardedCard.Duration + 1);
        Assert.Equal(skipped.SkinInfo.GetName(), Equipped);
        Assert.True(skipped.SkinInfo.IsOpen() && skipped.SkinInfo.IsSelected() && !skipped.SkinInfo.IsAvailableForAds());

        PressIn(first, first.SelectButton);
        Cells.First(cell => cell.State == CellState.Closed).SelectButton.Click();
        Assert.Equal((true, CellState.Open), (first.SkinInfo.IsSelected(), skipped.State));
    }

    [Fact]
    public void A_fill_that_is_still_loading_ends_with_its_tab_or_its_screen()
    {
        Boot();
        RewardResolver.GetOrderCharacters().ToList().ForEach(Var.SetOwnedCharacter);
        var screen = Open<CharactersScreen>(UIScreens.CharactersScreen);
        Catalog.Latency = _ => 2;
        screen.OnTabClick(1);
        StepUntil(() => Cells.Count == 3);
        screen.OnTabClick(2);
        StepFor(5);
        Assert.Equal(25, Names.Count(name => name.EndsWith("legs", StringComparison.Ordinal)));
        Assert.Equal(25, screen.Page.Grid.Content.Object.Children.Count);

        screen.OnTabClick(1);
        StepUntil(() => Cells.Count == 5);
        screen.Close();
        StepFor(2);
        Assert.Equal(5, screen.Page.GridElements.Count);
    }

    [Theory]
    [InlineData("", "Gunner head,Sheriff head")]
    [InlineData("11,1", "Gunner head,Commando head,Sheriff head")]
    public void A_tab_lists_the_first_outfit_then_the_order_then_what_else_is_owned(string order, string expected)
    {
        Settings.heads_customize_order = order;
        Boot();
        Var.SetOwnedCharacter(12);
        Open<CharactersScreen>(UIScreens.CharactersScreen);
        Assert.Equal(expected.Split(','), Names);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    [InlineData(2560, 1080)]
    public void Every_wardrobe_shows_its_skins_and_whole_texts_and_gives_the_menu_back_even_when_time_stands_still(int width, int height)
    {
        Display.Resize(width, height);
        Boot();
        GlobalSettings.GetWeaponInfos().Where(gun => gun.Id % 2 == 1).ToList().ForEach(gun => Var.SetOwnedWeapon(gun.Id));
        Var.SetSkipCharacter(11);
        Var.SetSkipHelicopter(2);
        LevelServices.TimeController.AddRequest(0, TimeController.Priority.KillCamera);
        foreach (var wardrobe in (UIScreens[])[UIScreens.GunsScreen, UIScreens.CharactersScreen, UIScreens.HelicopterCustomiseScreen])
        {
            var labels = Open<WardrobeScreen>(wardrobe).Object.GetAllInChildren<Label>();
            Assert.Empty(Label.FindCutOff());
            Assert.DoesNotContain(labels, label => label.Text is "" || label.Text.Contains('_'));
            Assert.All(Cells, cell => Assert.Equal(cell.State != CellState.Closed, cell.SkinParent.GetAllInChildren<Renderer>().Count > 0));

            Controls.Queue.PressBack();
            Controls.Queue.PressBack();
            StepUntil(() => !IsShown(wardrobe), atMostSeconds: 1);
            Assert.True(Shown<MainMenu>().IsRunning);
        }
    }

    private static WeaponCustomizationConfig.SkinInfo GunOf(CustomizeGridElement cell) =>
        GlobalSettings.GetWeaponInfos().Single(gun => gun.Name == cell.SkinInfo.GetName());

    private T Open<T>(UIScreens wardrobe) where T : WardrobeScreen
    {
        var screen = Finish(ScreenManager.Instance.Show<T>(wardrobe));
        StepFor(0.6f);
        return screen;
    }

    private void PressIn(CustomizeGridElement cell, Button button)
    {
        Shown<WardrobeScreen>().Page.Grid.ScrollTo(cell.Object);
        Press(button);
    }
}
