/*
 * Keeps the debug overlay current by polling: each update checks the keys, then sets the read-outs
 * from global settings and level state, so nothing has to notify it of a change. Install creates
 * the overlay and lets it outlive scene changes. One debug menu is tracked in _debugMenu, and a
 * key press either closes that one or instantiates a template from DebugItemsConfig.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Debugging.Menus;
using Vantors.Game.Debugging.Rows;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Overlay;

/// <summary>Lies over every scene of a run with debug tools. It shows their read-outs, and opens the menus on F1 and F2.</summary>
public sealed class DebugFunctionality : Behaviour
{
    private const float DifficultyRefreshSeconds = 0.25f;
    private const float BannerDpi = 160;

    /// <summary>Stands in where the publisher has no banner.</summary>
    private const float UsualBannerHeight = 50;

    private BaseDebugMenu? _debugMenu;
    private SceneObject? _motionCamerasUi;
    /// <summary>
    /// Starts at zero, so the first difficulty text need not wait for an interval to pass.
    /// </summary>
    private float _nextDifficultyAt;

    public required Label ChunkNameText { get; init; }
    public required Label DifficultyText { get; init; }
    public required Widget DebugBannerImage { get; init; }
    public required Button MotionCamerasButton { get; init; }

    /// <summary>The debug tools exist only in a run that has called this.</summary>
    public static void Install() => DebugItemsConfig.Instance.OverlayTemplate.Instantiate().SurvivesSceneChange = true;

    /// <summary>
    /// Keeps the new object, because UpdateMotionCamerasButton hides the button for as long as it
    /// exists.
    /// </summary>
    protected override void OnCreate() =>
        MotionCamerasButton.Clicked += () => _motionCamerasUi = DebugItemsConfig.Instance.MotionCamerasTemplate.Instantiate();

    protected override void OnUpdate()
    {
        if (Controls.Key is Key.F1 or Key.F2)
            ToggleMenu(Controls.Key == Key.F1);

        UpdateChunkName();
        UpdateDifficultyText();
        UpdateBanner();
        UpdateMotionCamerasButton();
    }

    /// <summary>
    /// With a menu open, either key closes it, whichever menu it is. Otherwise F1 asks for the
    /// pages and F2 for the tabs, but nothing opens outside a level or during a scene change.
    /// </summary>
    private void ToggleMenu(bool wantsPages)
    {
        var templates = DebugItemsConfig.Instance;
        if (_debugMenu is { Exists: true })
            _debugMenu.Close();
        else if (LevelServices.IsActive && !SceneChange.IsUnderWay)
            ShowDebugMenu(wantsPages ? templates.MainTemplate : templates.TabMenuTemplate);
    }

    private void ShowDebugMenu(Template template)
    {
        _debugMenu = template.Instantiate().Require<BaseDebugMenu>();
        // The field is cleared on closing, and ToggleMenu also tests Exists, so a menu that went
        // away without this event does not block the next one.
        _debugMenu.Closed += () => _debugMenu = null;
    }

    private void UpdateChunkName() => ChunkNameText.Text = GlobalSettings.ChunkNameEnabled ? GlobalSettings.DebugChunk ?? "" : "";

    /// <summary>
    /// Clears the text at once when it is not wanted, but rebuilds it at most four times a second.
    /// Unscaled time keeps that pace independent of the game's time scale.
    /// </summary>
    private void UpdateDifficultyText()
    {
        if (!GlobalSettings.PrintDifficulty || !Data.LevelState.LevelStarted)
        {
            DifficultyText.Text = "";
        }
        else if (Time.UnscaledNow >= _nextDifficultyAt)
        {
            DifficultyText.Text = DifficultyReadout.Text;
            _nextDifficultyAt = Time.UnscaledNow + DifficultyRefreshSeconds;
        }
    }

    /// <summary>
    /// Does its work only when the setting and the shown state differ, so the height is worked out
    /// on a switch and not on each frame.
    /// </summary>
    private void UpdateBanner()
    {
        if (DebugBannerImage.Object.ActiveSelf == GlobalSettings.BannerEnabled)
            return;

        DebugBannerImage.Object.SetActive(GlobalSettings.BannerEnabled);
        var height = Orvane.GetBackgroundBannerSize() is > 0 and var size ? size : UsualBannerHeight;
        // The height is in units of 1/160 inch: 50 on a 320 dpi display is 100 pixels, which is 50
        // canvas units at 2 pixels per unit.
        DebugBannerImage.Place(Placement.BottomStrip(height * Display.Dpi / BannerDpi / Canvas.PixelsPerUnit));
    }

    private void UpdateMotionCamerasButton()
    {
        MotionCamerasButton.Object.SetActive(Data.Preferences.DebugMotionCameras && _motionCamerasUi is not { Exists: true });
        // Without a Cover the whole chain yields null, so the button stays disabled instead of
        // failing.
        MotionCamerasButton.Interactable = LevelServices.Cover?.TimeManager.Resolvers is not null && Data.LevelState.GameStarted;
    }
}
