using Vantors.Engine.Screens;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Results.Plates;

/// <summary>What a plate offers for videos.</summary>
public enum RewardedPlateType
{
    MoneyX3 = 0,
    MoneyValue = 1,
    MoneyAndGearsValue = 2,
    GearsValue = 3,
    MoneyFixed = 4,
    MoneyFixedValueAndGearsValue = 5,
}

/// <summary>What a watched video grants.</summary>
public enum RewardedType
{
    Soft = 0,
    Gears = 1,
}

/// <summary>A plate and the kind of offer that it shows.</summary>
public sealed record RewardedPlate(RewardedPlateType PlateType, RewardPlateBase Plate);

/// <summary>The part of a plate that gives gears for one video.</summary>
public sealed record GearsOffer(SimpleRewardedButtonHandler ExtraGearsButton, Label ExtraGearsTextField);
