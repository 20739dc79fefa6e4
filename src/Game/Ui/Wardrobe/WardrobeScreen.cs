using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Wardrobe;

/// <summary>What the gun, outfit and helicopter screens share: a grid of skins of which one is equipped, beside a view of it.</summary>
public abstract class WardrobeScreen : PopupScreen
{
    public required Button CloseButton { get; init; }
    public required CustomizationPage Page { get; init; }
    public required SceneObjectLink GridElementTemplate { get; init; }
    public required Animator CenterAnimator { get; init; }

    /// <summary>The name under which analytics records the skins that were got here.</summary>
    protected abstract string AnalyticsName { get; }

    protected abstract string CameraInTrigger { get; }

    protected abstract string CameraOutTrigger { get; }

    public override async Task Show()
    {
        await base.Show();
        Data.SceneLinks.MainCameraAnimator?.SetTrigger(CameraInTrigger);
        CloseButton.Clicked += Close;
        RegisterScreenAnimator(CenterAnimator);
    }

    public override void Close()
    {
        // A choice made during the close animation would come too late to be seen, and a video would outlast its cell.
        if (!TrySettle())
            return;

        Data.SceneLinks.MainCameraAnimator?.SetTrigger(CameraOutTrigger);
        base.Close();
    }

    /// <summary>Where an id stands in a remote order. Those that it lacks come last.</summary>
    protected static int PositionIn(IEnumerable<int> order, int id) =>
        order.Index().FirstOrDefault(entry => entry.Item == id, (Index: int.MaxValue, Item: id)).Index;

    /// <summary>Makes all cells at once; their previews come as they load.</summary>
    protected void Fill(IEnumerable<ISkinInfoCustomizeAdapter> skins)
    {
        var template = Asset.Require<Template>(GridElementTemplate.Key);
        foreach (var skin in skins)
        {
            var cell = AddCell(template, skin);
            cell.UpdateSkinView().Forget(cell);
        }

        Page.ScrollToSelected();
    }

    protected virtual CustomizeGridElement AddCell(Template template, ISkinInfoCustomizeAdapter skin)
    {
        var cell = template.Instantiate(Page.Grid.Content.Object).Require<CustomizeGridElement>();
        cell.SkinInfo = skin;
        cell.SetState(StateOf(skin));
        cell.Selected += OnGridElementSelected;
        cell.VideoWatchedSuccess += OnGridElementVideoSuccess;
        Page.AddToGrid(cell);
        return cell;
    }

    protected virtual void OnGridElementSelected(CustomizeGridElement cell)
    {
        foreach (var other in Page.GridElements.Where(other => other != cell))
            other.Unselect();

        cell.SkinInfo.Select();
    }

    private static CustomizeGridElementState StateOf(ISkinInfoCustomizeAdapter skin) => skin switch
    {
        _ when skin.IsSelected() => CustomizeGridElementState.Selected,
        _ when skin.IsAvailableForAds() => CustomizeGridElementState.AvailableForAds,
        _ when skin.IsOpen() => CustomizeGridElementState.Open,
        _ when skin.IsAvailableForSoft() => CustomizeGridElementState.AvailableForSoft,
        _ => CustomizeGridElementState.Closed,
    };

    private void OnGridElementVideoSuccess(CustomizeGridElement cell)
    {
        cell.SkinInfo.SetOwned(SourceType.Ads, AnalyticsName);
        OnGridElementSelected(cell);
    }
}
