using Vantors.Game.Services;

namespace Vantors.Game.Ui;

/// <summary>The offer of a booster has opened.</summary>
public sealed record BoosterScreenShownEvent : GameEvent;

/// <summary>The offer of a bonus level has opened.</summary>
public sealed record BonusLevelOfferShownEvent : GameEvent;
