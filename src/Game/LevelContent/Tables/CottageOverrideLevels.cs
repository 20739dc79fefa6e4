using Vantors.Game.Config;
using Vantors.Game.State;

namespace Vantors.Game.LevelContent.Tables;

/// <summary>Knows the one level of each stage that is played in the cottages world.</summary>
public static class CottageOverrideLevels
{
    public static bool IsLevelCottageOverridden(int currentLevel) =>
        currentLevel % RemoteConfigWrapper.LevelsOnStage == Var.CottageRandomLevel + 1;
}
