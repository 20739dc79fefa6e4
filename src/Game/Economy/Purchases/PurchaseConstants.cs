/*
 * Builds the tables of store products, one array per family, when the class is first used. Small
 * helpers put the common prefix before each short name and set whether the product is consumable,
 * while the guns are generated from a family name and lists of numbers. PurchaseRewardLogic
 * compares a bought id with these entries exactly, so an id missing here belongs to no family and
 * grants nothing.
 */
namespace Vantors.Game.Economy.Purchases;

/// <summary>A product as a store lists it. A consumable one can be bought again and again.</summary>
public sealed record ProductDefinition(string Id, bool IsConsumable);

/// <summary>Every product, by family.</summary>
public static class PurchaseConstants
{
    /// <summary>Marks the id under which a product is sold at another price.</summary>
    public const string SecondPrice = "abprice";

    public static readonly ProductDefinition[] MoneySmallPack = Consumable("money.opt1.usd5");
    public static readonly ProductDefinition[] MoneyBigPack = Consumable("money.opt2.usd10");
    public static readonly ProductDefinition[] MoneyHugePack = Consumable("money.opt2.usd25");
    public static readonly ProductDefinition[] EnergyPack = Consumable("event.abprice.energy.usd3", "event.energy.usd3");
    public static readonly ProductDefinition[] Starterpack = Lasting("starter.abprice.usd3", "starter.usd3");
    public static readonly ProductDefinition[] Shields = Consumable("shields.opt1.abprice.usd3", "shields.opt1.usd3");
    public static readonly ProductDefinition[] Gears = Consumable("gears.opt1.usd5");

    /// <summary>
    /// The first entry is written out whole because its beginning differs from Prefix, and number 4
    /// is therefore left out of the automate numbers below it.
    /// </summary>
    public static readonly ProductDefinition[] Weapons =
    [
        // The stores know this one product under a misspelt id.
        new("in.app.vantor.automate.4.default", IsConsumable: false),
        .. Guns("automate", [3, .. Numbers(5, 12), .. Numbers(14, 17)], secondPrice: [3, 5]),
        .. Guns("automate_prem", [.. Numbers(3, 12), .. Numbers(14, 17)]),
        .. Guns("crossbow", Numbers(3, 8), secondPrice: [3, 4]),
        .. Guns("crossbow_prem", Numbers(5, 8)),
        .. Guns("grenade", Numbers(4, 9), secondPrice: [4]),
        .. Guns("grenade_prem", Numbers(6, 9)),
        .. Guns("laser", [1, 2, 3, 4, 8]),
        .. Guns("laser_prem", [6, 7]),
        .. Guns("pistol", Numbers(3, 8), secondPrice: [3, 4]),
        .. Guns("pistol_prem", Numbers(3, 8)),
        .. Guns("shotgun", Numbers(3, 12), secondPrice: [3, 4]),
        .. Guns("shotgun_prem", Numbers(3, 12)),
        .. Guns("smg", Numbers(3, 10), secondPrice: [3, 4]),
        .. Guns("smg_prem", [3, 4, 5, 8, 9, 10]),
    ];

    private const string Prefix = "in.app.vantors.";

    private static ProductDefinition[] Consumable(params IEnumerable<string> names) =>
        [.. names.Select(name => new ProductDefinition(Prefix + name, IsConsumable: true))];

    private static ProductDefinition[] Lasting(params IEnumerable<string> names) =>
        [.. names.Select(name => new ProductDefinition(Prefix + name, IsConsumable: false))];

    /// <summary>
    /// Yields one product per number, then one more per second price. Guns("crossbow", Numbers(3,
    /// 8), secondPrice: [3, 4]) gives 6 + 2 = 8 products, among them crossbow.3.default and
    /// crossbow.abprice3.default after the prefix. The marker stands directly before the number, so
    /// that removing it gives back the ordinary id.
    /// </summary>
    private static ProductDefinition[] Guns(string family, int[] numbers, params int[] secondPrice) =>
    [
        .. Lasting(numbers.Select(number => $"{family}.{number}.default")),
        .. Lasting(secondPrice.Select(number => $"{family}.{SecondPrice}{number}.default")),
    ];

    /// <summary>
    /// Both ends are included: Numbers(5, 12) is Range(5, 8), the eight values 5 to 12. A last
    /// below first - 1 makes Range throw.
    /// </summary>
    private static int[] Numbers(int first, int last) => [.. Enumerable.Range(first, last - first + 1)];
}
