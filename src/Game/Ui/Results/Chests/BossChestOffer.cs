using Vantors.Engine.Animation;
using Vantors.Game.Publisher;

namespace Vantors.Game.Ui.Results.Chests;

/// <summary>The blue or golden chests at the end of a stage.</summary>
public sealed class BossChestOffer : ChestOffer
{
    public required IReadOnlyList<Animator> BlueChests { get; init; }
    public required IReadOnlyList<Animator> GoldenChests { get; init; }

    /// <summary>For each chest, what glitters when it held the best reward.</summary>
    public required IReadOnlyList<SceneObject> StarParticles { get; init; }

    public void Init(WinScreen screen, ConsumeHeaders headers, string rewardsConfigJson, bool isGoldenLevel)
    {
        ChestAnimators = isGoldenLevel ? GoldenChests : BlueChests;
        Init(screen, headers, rewardsConfigJson);
    }

    protected override string GetChestsAdsPlacement() => OrvaneApp.AD_VIDEO_WINSCREEN_BOSS_CHEST;

    protected override void PlayBestRewardEffects(int chestIndex) => StarParticles[chestIndex].SetActive(true);
}
