using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.LevelFlow;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Menus;

/// <summary>
/// A debug menu. It covers the game, so time stands still and the gun is deaf while it is open. However many changes ask for a reload of
/// the level, there is one, when it closes.
/// </summary>
public abstract class BaseDebugMenu : Behaviour, IBackKeyListener
{
    private const string BuildNumberKey = "build_number";

    private bool _isNeedRestart;
    private bool _isClosed;
    private (TimeController Arbiter, int Token) _standstill;
    private TouchController? _touches;

    public event Action? Closed;

    public required SceneObject PagesParent { get; init; }

    public required Button CloseButton { get; init; }

    public BackKeyRank? BackRank => BackKeyRank.Tool;

    public static string GetBuildVersion()
    {
        var build = Asset.Exists(BuildNumberKey) ? Asset.Require<TextAsset>(BuildNumberKey).Text.ReplaceLineEndings("") : "";
        return OrvaneWrapper.GetAppVersionWithABTest() + (build == "" ? "" : $"({build})");
    }

    public void SetRestart(bool restart) => _isNeedRestart = restart;

    public void Close()
    {
        if (_isClosed)
            return;

        _isClosed = true;
        OnClosing();
        if (_isNeedRestart)
        {
            Var.SetDebugRestarted();
            LevelSceneLoader.LoadCurrentLevel();
        }

        Closed?.Invoke();
        Object.Destroy();
    }

    /// <summary>For whoever goes on to a screen or a scene, which a reload would take away.</summary>
    public void CloseWithoutRestart()
    {
        SetRestart(false);
        Close();
    }

    public virtual void OnBackKey() => Close();

    protected abstract void Open();

    /// <summary>The last moment at which a reload can be asked for.</summary>
    protected virtual void OnClosing() { }

    protected sealed override void OnStart()
    {
        var time = LevelServices.TimeController;
        _standstill = (time, time.AddRequest(0, TimeController.Priority.GamePause, smoothing: 1));
        _touches = Scene.FindFirst<ILevelController>() is null ? null : LevelServices.TouchController;
        _touches?.Enable(false);
        CloseButton.Clicked += Close;
        Open();
    }

    protected sealed override void OnDestroy()
    {
        _standstill.Arbiter?.RemoveRequest(_standstill.Token);
        _touches?.Enable(true);
    }
}
