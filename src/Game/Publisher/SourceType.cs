namespace Vantors.Game.Publisher;

/// <summary>What an item was paid with, as analytics tell it.</summary>
public enum SourceType
{
    Free = 1,
    Ads = 2,
    SoftCurrency = 3,
    HardCurrency = 4,
    IAP = 5,
}
