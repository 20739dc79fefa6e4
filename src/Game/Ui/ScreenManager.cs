using Vantors.Engine.Cameras;
using Vantors.Game.Analytics;
using Vantors.Game.Config;

namespace Vantors.Game.Ui;

/// <summary>Opens and closes a scene's screens by id, and keeps the stack of those that popups hide.</summary>
public sealed class ScreenManager : Behaviour
{
    private readonly Dictionary<UIScreens, SceneObjectLink> _screenTemplates = [];
    private readonly Dictionary<UIComponents, SceneObjectLink> _componentTemplates = [];
    private readonly Dictionary<UIScreens, Template> _preloadedScreens = [];
    private readonly Dictionary<UIScreens, BaseScreen> _shownScreens = [];
    private readonly List<HiddenGroup> _screensStack = [];

    /// <summary>The manager that was created last.</summary>
    public static ScreenManager Instance => Shared.Instance ?? throw new InvalidOperationException("No scene has a ScreenManager yet.");

    public required SceneObject ScreensParent { get; init; }

    /// <summary>The root of the overlays that lie above the other screens, such as the aim cursor.</summary>
    public required SceneObject NotHideScreensParent { get; init; }

    private static SharedState Shared => Run.State<SharedState>();

    public static Task SetMapping(UIPrefabMapping mapping)
    {
        Shared.TemplateMapping = mapping;
        return Task.CompletedTask;
    }

    /// <summary>The physical diagonal of the picture in inches.</summary>
    public static float GetScreenDiagonalSize() => Display.Size.Length() / Display.Dpi;

    /// <summary>Opens the screen of an id, or gives the one that is already shown.</summary>
    public async Task<BaseScreen> Show(UIScreens screenType, bool showInNotHide = false)
    {
        Log.Info($"Show screen {screenType}");
        if (TryGetScreen(screenType) is { } shown)
            return shown;

        var root = await Instantiate(screenType, showInNotHide ? NotHideScreensParent : ScreensParent);
        var screen = IsScreenShown(screenType) ? null : await Prepare(root);

        // Another opening of the same id may have overtaken this one during either wait.
        if (screen is null || IsScreenShown(screenType))
        {
            Discard(root);
            return _shownScreens[screenType];
        }

        _shownScreens[screenType] = screen;
        screen.AfterShown();
        LogAnalytics.Screen(screenType.ToString());
        return screen;
    }

    /// <summary>For a caller that goes on to fill the screen in. An id that is mapped to another kind of screen fails.</summary>
    public async Task<T> Show<T>(UIScreens screenType, bool showInNotHide = false) where T : BaseScreen =>
        (T)await Show(screenType, showInNotHide);

    public BaseScreen? TryGetScreen(UIScreens screenType) => _shownScreens.GetValueOrDefault(screenType);

    /// <summary>The shown screen of a kind that has only one id.</summary>
    public T? TryGetScreen<T>() where T : BaseScreen
    {
        foreach (var screen in _shownScreens.Values)
        {
            if (screen is T found)
                return found;
        }

        return null;
    }

    /// <summary>True from the end of a screen's opening to the end of its close animation.</summary>
    public bool IsScreenShown(UIScreens screenType) => _shownScreens.ContainsKey(screenType);

    public void Hide(UIScreens screenType) => TryGetScreen(screenType)?.Close();

    /// <summary>Hides the active screens and remembers them as one group, even if there are none.</summary>
    public void PushAllScreensToStack(BaseScreen? hider = null)
    {
        var active = _shownScreens.Where(entry => entry.Value is { Exists: true, Object.ActiveSelf: true }).ToList();
        _screensStack.Add(new HiddenGroup(hider, active.ConvertAll(entry => entry.Key)));
        active.ForEach(entry => entry.Value.Deactivate());
    }

    /// <summary>Brings back the screens of the newest group that are still shown.</summary>
    public void PopScreensStack()
    {
        if (_screensStack is not [.., var group])
            return;

        _screensStack.RemoveAt(_screensStack.Count - 1);
        group.Screens.ForEach(id => TryGetScreen(id)?.Activate());
    }

    /// <summary>The template of a header, or null when it is not mapped.</summary>
    public Template? GetComponent(UIComponents componentType) => _componentTemplates.GetValueOrDefault(componentType)?.Load();

    public async Task<SceneObject?> InstantiateComponentAsync(UIComponents componentType, SceneObject parent) =>
        _componentTemplates.TryGetValue(componentType, out var link) ? await link.InstantiateAsync(parent) : null;

    protected override void OnCreate()
    {
        Shared.Instance = this;
        PrepareDictionary(Shared.TemplateMapping ?? throw new InvalidOperationException("The screen mapping has not been set."));
    }

    private void PrepareDictionary(UIPrefabMapping mapping)
    {
        mapping.Mapping.ForEach(entry => _screenTemplates[entry.Type] = entry.Template);
        mapping.Components.ForEach(entry => _componentTemplates[entry.Type] = entry.Template);
        mapping.Preloaded.ForEach(entry => _preloadedScreens[entry.Type] = entry.Template);
    }

    private Task<SceneObject> Instantiate(UIScreens screenType, SceneObject parent)
    {
        Alive.ThrowIfCancellationRequested();
        return _preloadedScreens.TryGetValue(screenType, out var template)
            ? Task.FromResult(template.Instantiate(parent))
            : _screenTemplates[screenType].InstantiateAsync(parent);
    }

    private async Task<BaseScreen> Prepare(SceneObject root)
    {
        try
        {
            var screen = root.Require<BaseScreen>();
            screen.onClose += OnScreenClosed;
            await screen.Show();
            return screen;
        }
        catch when (Exists)
        {
            Discard(root);
            throw;
        }
    }

    /// <summary>Removes a screen that never came to be shown, and gives up the group that it hid.</summary>
    private void Discard(SceneObject root)
    {
        root.SetActive(false);
        root.Destroy();

        var index = _screensStack.FindIndex(group => group.Hider?.Object == root);
        if (index < 0)
            return;

        if (index == _screensStack.Count - 1)
        {
            PopScreensStack();
            return;
        }

        // A popup that has opened since keeps them hidden.
        _screensStack[index + 1].Screens.AddRange(_screensStack[index].Screens);
        _screensStack.RemoveAt(index);
    }

    private void OnScreenClosed(BaseScreen screen)
    {
        screen.onClose -= OnScreenClosed;
        _shownScreens.Remove(screen.GetScreenType());
    }

    private sealed record HiddenGroup(BaseScreen? Hider, List<UIScreens> Screens);

    private sealed class SharedState
    {
        public ScreenManager? Instance { get; set; }

        public UIPrefabMapping? TemplateMapping { get; set; }
    }
}
