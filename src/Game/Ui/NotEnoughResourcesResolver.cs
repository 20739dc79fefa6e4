/*
 * Compares the player's money and gears with a price and answers a shortage. Gears are looked at
 * first, so a player short of both sees only the gears popup; one who can pay sees nothing.
 */
using Vantors.Game.Economy;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui;

/// <summary>Tells the player why a purchase was refused.</summary>
public static class NotEnoughResourcesResolver
{
    /// <summary>
    /// A balance equal to the price is enough.
    /// </summary>
    public static bool CanAfford(int money, int gears) =>
        MoneyAgent.GetCurrentAmountOfMoney() >= money && GearsAgent.GetRealGearsCount() >= gears;

    public static void Resolve(int neededMoney, int neededGears, SceneObject flyTextParent, Template flyTextTemplate)
    {
        if (GearsAgent.GetRealGearsCount() < neededGears)
        {
            FlyText.Dismiss(flyTextParent);
            ScreenManager.Instance.Show(UIScreens.NotEnoughGears).Forget();
        }
        else if (MoneyAgent.GetCurrentAmountOfMoney() < neededMoney)
        {
            FlyText.Show(flyTextTemplate, flyTextParent, "nomoney");
        }
    }
}
