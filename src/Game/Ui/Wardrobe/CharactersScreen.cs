/*
 * Runs the outfit wardrobe, whose grid is filled anew for each tab. Show opens the first tab
 * through the same OnTabClick that the buttons use, which swaps the tab's look and starts
 * FillContent without waiting for it. FillContent takes its parts from PartsOf, which filters and
 * sorts them by the remote order. Fills can therefore overlap, and _newestFill decides which of
 * them may go on.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Wardrobe;

/// <summary>One tab of the outfit screen. The chosen tab shows its top in place of its button.</summary>
public sealed record OutfitTab(SkinType Type, Button Button, SceneObject Top);

/// <summary>The wardrobe of outfits, with a tab each for heads, bodies and legs.</summary>
public sealed class CharactersScreen : WardrobeScreen
{
    /// <summary>Lower ids are the first outfit's, which leads every tab.</summary>
    private const int FirstWonId = 4;

    /// <summary>
    /// Number of the latest fill. If fill 1 is still loading when a tab is clicked, this becomes 2
    /// and fill 1 adds no further cells.
    /// </summary>
    private int _newestFill;

    public required IReadOnlyList<OutfitTab> Tabs { get; init; }

    protected override string AnalyticsName => "character_customize_screen";

    protected override string CameraInTrigger => SceneLinks.IsWidePicture ? RigParameters.CharacterIn43 : RigParameters.CharacterIn;

    protected override string CameraOutTrigger => RigParameters.CharacterOut;

    public static IReadOnlyList<int> GetSkinsOrder(SkinType skinType)
    {
        // A remote order that is null becomes an empty list, so callers can search the result
        // without a check.
        return skinType switch
        {
            SkinType.Head => RemoteConfigWrapper.HeadsCustomizeOrder,
            SkinType.Body => RemoteConfigWrapper.BodiesCustomizeOrder,
            SkinType.Legs => RemoteConfigWrapper.LegsCustomizeOrder,
            _ => Unsupported(),
        } ?? [];

        int[] Unsupported()
        {
            Log.Error($"Unsupported skin type: {skinType}");
            return RewardResolver.GetOrderCharacters();
        }
    }

    public override UIScreens GetScreenType() => UIScreens.CharactersScreen;

    public override async Task Show()
    {
        // Expects one call for each instance, because every call adds another handler to the tab
        // buttons.
        await base.Show();
        foreach (var (index, tab) in Tabs.Index())
            tab.Button.Clicked += () => OnTabClick(index);

        OnTabClick(0);
    }

    public void OnTabClick(int tabIndex)
    {
        // Tab positions count from 0. The chosen tab loses its button, so it cannot be clicked
        // again while it is open.
        foreach (var (index, tab) in Tabs.Index())
        {
            tab.Button.Object.SetActive(index != tabIndex);
            tab.Top.SetActive(index == tabIndex);
        }

        FillContent(Tabs[tabIndex].Type).Forget(this);
    }

    private static ISkinInfoCustomizeAdapter[] PartsOf(SkinType type)
    {
        // An owned part is shown even if the remote order lacks it. Ids 1 to 3 all rank -1 and, as
        // the sort is stable, keep the order of the config.
        var order = GetSkinsOrder(type);
        return SkinInfoCustomizeAdaptersHelper.Adapt(
            from part in GlobalSettings.GetCharacterInfos()
            where part.Type == type && (GlobalSettings.IsCharacterSkinOpen(part.Id) || order.Contains(part.Id))
            orderby part.Id < FirstWonId ? -1 : PositionIn(order, part.Id)
            select part);
    }

    /// <summary>Adds the cells one after the other, until another tab is chosen or the screen closes.</summary>
    private async Task FillContent(SkinType type)
    {
        // The number is taken before the first await, so an older fill finds itself outdated as
        // soon as it resumes.
        var fill = ++_newestFill;
        Page.Clear();
        var template = await GridElementTemplate.LoadAsync(Alive);
        // TakeWhile is lazy and asks again before each cell, so it also catches a change that came
        // while the template or the last preview was loading.
        foreach (var part in PartsOf(type).TakeWhile(_ => IsWanted()))
            await AddCell(template, part).UpdateSkinView().WaitAsync(Alive);

        if (IsWanted())
            Page.ScrollToSelected();

        bool IsWanted() => fill == _newestFill && !IsSettled;
    }
}
