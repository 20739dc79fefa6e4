using Vantors.Engine.Screens;
using Vantors.Game.Config.Events;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LiveEvents;
using WinResultData = Vantors.Game.LevelFlow.Endings.CommonWinLogic.WinResultData;

namespace Vantors.Game.Ui.Results;

/// <summary>The win screen's title, in the form that suits the kind of level.</summary>
public sealed class WinScreenHeader : Behaviour
{
    public required SceneObject HeaderNormal { get; init; }
    public required SceneObject HeaderBoss { get; init; }

    /// <summary>The title of a bonus level.</summary>
    public required SceneObject HeaderSpecial { get; init; }

    public required Image HeaderBossIcon { get; init; }

    /// <summary>The title of a live event's level.</summary>
    public required SceneObject HeaderSpecialEvent { get; init; }

    public required Image HeaderSpecialEventImage { get; init; }
    public required IReadOnlyList<Image> HeaderSpecialEventIcons { get; init; }

    public void Init(int levelNum, LevelType levelType, WinResultData result, BonusLevel? bonus, bool isEvent)
    {
        var current = SetupHeader(levelType, result, isBonus: bonus is not null, isEvent);
        if (BaseScreen.GetTextByPath(current, "LevelTag/TextLevel") is not { } label)
            return;

        label.Object.Parent!.SetActive(isEvent || !BossEventConfigWrapper.IsEventActive);
        label.Text =
            isEvent ? LevelNames.InEvent(EventUtils.GetPrevLevelWave(), EventUtils.GetPrevLevelInWave()) : LevelNames.InMainList(levelNum);
    }

    /// <returns>The title that is shown.</returns>
    private SceneObject SetupHeader(LevelType levelType, WinResultData result, bool isBonus, bool isEvent)
    {
        // A giant in a chase may only have been outrun.
        var isGiant = levelType == LevelType.BossMode || (levelType == LevelType.DestroyBossMode && result.DestroyBossCount > 0);
        var current = isEvent ? HeaderSpecialEvent
            : isBonus ? HeaderSpecial
            : isGiant || levelType == LevelType.Boss ? HeaderBoss
            : HeaderNormal;
        current.SetActive(true);
        if (current == HeaderBoss)
            ShowBossIcon(BossPortrait.Key);
        if (isEvent)
            ShowEventPictures(EventUtils.GetEventTypeConfig(), EventUtils.GetCurrentEventType());
        return current;
    }

    private void ShowEventPictures(EventTypeConfig types, string type)
    {
        HeaderSpecialEventImage.SetArtwork(types.GetSpriteWin(type));
        foreach (var icon in HeaderSpecialEventIcons)
            icon.SetArtwork(types.GetSpriteWinIcon(type));
    }

    private void ShowBossIcon(string? icon)
    {
        if (!string.IsNullOrEmpty(icon))
            HeaderBossIcon.SetArtwork(icon);
    }
}
