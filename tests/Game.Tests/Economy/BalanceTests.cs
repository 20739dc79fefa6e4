/*
 * Plays the economy forward for a player who buys guns as soon as possible, and checks when the
 * purchases fall. PayOf loads a level for real and works out what winning it would pay. The
 * resulting list then feeds Purse, which replays the wins as arithmetic on coins and gears and
 * keeps no scene running for it. Both stages write Var.CurrentLevel, so the pay list has to be
 * complete before the purse starts. Owned guns go into Var, which is how the shop runs empty and
 * the loop ends.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Config;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.Presentation;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Results;
using ChestSet = Vantors.Game.Economy.Rewards.ChestRewardLogic.ChestReward;

namespace Vantors.Game.Tests.Economy;

/// <summary>Follows the purse of a player who watches no video, takes the free chest and buys a gun as soon as they can.</summary>
public sealed class BalanceTests : GameTest
{
    [Fact]
    public void The_first_gun_comes_by_level_five_and_another_every_four_to_six_levels()
    {
        Boot();
        var list = Data.Configs.BossEventConfig;
        // ToList loads the levels here and once. Left lazy, the indexing below would have nothing
        // to index, and loading during the replay would overwrite the level the purse has set.
        var pay = Enumerable.Range(1, list.Levels.Count).Select(PayOf).ToList();
        var (purse, purchases) = (new Purse(), new List<int>());
        // The limit of 400 only stops a replay that can't empty the shop; the last assertion then
        // fails with the story.
        for (var level = 1; level < 400 && GunShopResolver.GetShopSlots().Count > 0; level++)
        {
            // Levels count from one and the pay list from zero. The looped index lets the replay
            // run past the end of the list by reusing its entries.
            if (purse.Win(level, pay[list.GetLevelLoopedIndex(level - 1)]))
                purchases.Add(level);
        }

        var story = $"Levels pay {string.Join(' ', pay)}; guns are bought after {string.Join(' ', purchases)}.";
        Assert.True(purchases[0] <= 5, story);
        // Pairs each purchase with the next one: purchases after 4, 9 and 15 give waits of 5 and
        // 6, which pass.
        Assert.True(purchases.Zip(purchases.Skip(1), (earlier, later) => later - earlier).All(wait => wait is >= 4 and <= 6), story);
        Assert.True(GunShopResolver.GetShopSlots().Count == 0, story);
    }

    private int PayOf(int level)
    {
        // Taken before the load, because IsLevelShown can still be true from the level before.
        // Waiting for the old scene's token to be cancelled as well keeps the count from reading
        // the outgoing level.
        var scene = Scene.Alive;
        Var.CurrentLevel = level;
        LevelSceneLoader.LoadCurrentLevel();
        StepUntil(() => scene.IsCancellationRequested && GameBoot.IsLevelShown);
        var root = Data.SceneLinks.GameRoot;
        // An enemy without a DifficultyEnemyEnabler yields null, which is not false, so it counts.
        // One whose enabler declines is left out of the pay.
        var enemies = root.GetAllInChildren<IEnemy>()
            .Where(enemy => enemy.Object.Get<DifficultyEnemyEnabler>()?.ShouldEnable() != false)
            .ToLookup(enemy => enemy.HealthType);
        var type = LevelConfigWrapper.Instance.GetLevelType(level);
        // Chasers are not in the scene yet, so they are reckoned from their spawners: 3 spawns of
        // 2 enemies add 6 to the simple kills.
        var chasers = Scene.FindAll<Spawner>().Sum(spawner => spawner.SpawnCount * spawner.SpawnEnemiesCount);
        // In BossMode the heroic count is fixed at one, whatever the scene holds.
        var result = new CommonWinLogic.WinResultData(
            enemies[HealthType.Simple].Count() + chasers,
            enemies[HealthType.Armored].Count(),
            type == LevelType.BossMode ? 1 : enemies[HealthType.Heroic].Count(),
            root.GetAllInChildren<Hostage>().Count,
            DestroyBossCount: type == LevelType.DestroyBossMode ? 1 : 0);
        return WinSequence.CoinsFor(result, type);
    }

    private sealed class Purse
    {
        private float _coins;
        private float _gears;

        /// <summary>True if the win ended with a new gun.</summary>
        public bool Win(int level, int pay)
        {
            // The level moves on before WinSequence is asked anything, since its questions take no
            // level as an argument.
            Var.CurrentLevel = level + 1;
            _coins += pay;
            if (WinSequence.ShouldShowBossReward())
            {
                OpenFreeChest(WinSequence.IsGoldenBossLevel()
                    ? RemoteConfigWrapper.WinscreenBossGoldenChestsRewards
                    : RemoteConfigWrapper.WinscreenBossBlueChestsRewards);
            }

            // This chest is separate from the boss chest above, so one win can open both.
            var type = WinSequence.GetCurrentScreenType();
            if (type == WinSequence.ScreenType.Chests)
                OpenFreeChest(RemoteConfigWrapper.WinscreenChestsRewards);
            // An affordable gun still waits for a win whose screen shows the shop, because TryBuy
            // is not reached otherwise.
            return WinSequence.ShowsGunShop(type) && TryBuy();
        }

        /// <summary>What the first opening yields of a currency on average.</summary>
        private static float Expected(ChestSet set, string currency)
        {
            // Uses the chance of the first opening alone. With a best reward of 500 money at 0.1
            // and default chests of 100 and 200 money, the result is 0.1 * 500 + 0.9 * 150 = 185.
            // A part paid in another currency adds 0.
            var (best, chance) = (set.BestReward, set.BestReward.ChestsP[0]);
            return (best.Type == currency ? chance * best.Value : 0)
                + (set.DefaultRewardType == currency ? (1 - chance) * (float)set.Chests.Average() : 0);
        }

        private void OpenFreeChest(string table)
        {
            var sets = JsonHelper.RequireRows<ChestSet>(table);
            // Dividing by the sum of the weights means they need not add up to 1: sets with
            // weights 1 and 3 that yield 100 and 200 give 175.
            _coins += sets.Sum(set => set.P * Expected(set, RewardTypes.Money)) / sets.Sum(set => set.P);
            _gears += sets.Sum(set => set.P * Expected(set, RewardTypes.Gears)) / sets.Sum(set => set.P);
        }

        private bool TryBuy()
        {
            var prices = WeaponCostConfigs.Instance;
            // Takes the first slot that both balances cover, not the cheapest, and buys at most
            // one gun per win.
            var gun = GunShopResolver.GetShopSlots()
                .Find(gun => prices.GetCost(gun.Name) <= _coins && prices.GetGearsCost(gun.Name) <= _gears);
            if (gun is null)
                return false;

            (_coins, _gears) = (_coins - prices.GetCost(gun.Name), _gears - prices.GetGearsCost(gun.Name));
            Var.SetOwnedWeapon(gun.Id);
            return true;
        }
    }
}
