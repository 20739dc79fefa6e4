/*
 * Requires a time manager on the scene's game root, and creates one prediction service along with
 * itself.
 */
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Modes.SlowMotion;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss;

/// <summary>The level services of boss levels.</summary>
public sealed class BossModeLevelServices() : ModeLevelServices(Data.SceneLinks.GameRoot.Require<BossModeTimeManager>())
{
    public BossPredictionService PredictionService { get; } = new();
}
