/*
 * Shows one tab's page at a time and keeps a dictionary of drafts, by label, for the options
 * wrapped in OnClose. A wrapped option only stores a draft when it is changed. Closing runs the
 * drafts that are left and asks for a reload if one of them answers true, which the base class
 * reads straight afterwards. Changing tab drops the drafts that do not last and builds the new
 * page from fresh options.
 */
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Fields;
using Vantors.Game.Debugging.Options;
using Vantors.Game.Debugging.Rows;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Menus;

/// <summary>The tab menu. It opens on the tab that was used last, and applies most of what is typed only when it closes.</summary>
public sealed class DebugMenu : BaseDebugMenu
{
    private readonly Dictionary<string, Draft> _drafts = [];
    private readonly List<(Tick Button, string Title, Func<DebugOption[]> Content)> _tabs = [];
    private DDMPage? _page;

    public required Label VersionText { get; init; }

    public required SceneObject TabsParent { get; init; }

    public required Template TabTemplate { get; init; }

    /// <summary>Holds the text back until the menu closes. A change of tab forgets it, unless it lasts.</summary>
    internal Entry OnClose(Entry entry, bool lasts = false) => entry with
    {
        Text = _drafts.GetValueOrDefault(entry.Label)?.Text ?? entry.Text,
        Apply = text =>
        {
            // A later text replaces the earlier one under the same label: after "5" and then "7",
            // only "7" is applied. The false below keeps the change from counting before the menu
            // closes.
            _drafts[entry.Label] = new Draft(text, () => entry.Apply(text) && entry.Reloads, lasts);
            return false;
        },
    };

    internal Switch OnClose(Switch option) => option with
    {
        Reloads = false,
        Set = on => _drafts[option.Label] = new Draft("", Lasts: false, Apply: () =>
        {
            option.Set(on);
            return option.Reloads && on != option.IsOn;
        }),
    };

    protected override void Open()
    {
        VersionText.Text = GetBuildVersion();
        foreach (var (index, (title, content)) in new DebugTabs(this).All.Index())
        {
            var button = TabTemplate.Instantiate(TabsParent).Require<Tick>();
            button.Object.Name = button.Object.GetInChildren<Label>()!.Text = title;
            button.Clicked += () => OnTabClick(index);
            _tabs.Add((button, title, content));
        }

        // The saved index may lie outside the present tabs: with 9 of them, a saved 12 opens index
        // 8.
        SetCurrentTab(Math.Clamp(GlobalSettings.LastOpenDebugTab, 0, _tabs.Count - 1));
    }

    protected override void OnClosing()
    {
        // Done before the drafts are read, so that text which a field hands over on losing focus
        // still counts.
        ScreenKeyboard.Focus(null);
        foreach (var draft in _drafts.Values)
        {
            if (draft.Apply())
                SetRestart(true);
        }
    }

    private void OnTabClick(int tabIndex)
    {
        Log.Info($"OnTabClick {tabIndex}");
        SetCurrentTab(tabIndex);
    }

    private void SetCurrentTab(int tab)
    {
        GlobalSettings.LastOpenDebugTab = tab;
        // Must come before the content is built below, because OnClose fills an entry with the
        // text of any draft that is left. A click on the open tab clears its drafts too.
        foreach (var (label, _) in _drafts.Where(draft => !draft.Value.Lasts).ToList())
            _drafts.Remove(label);
        foreach (var (index, other) in _tabs.Index())
            other.Button.Mark.SetActive(index == tab);

        _page?.Object.Destroy();
        _page = DDMPage.Create(_tabs[tab].Title, _tabs[tab].Content(), this);
    }

    /// <param name="Apply">Answers whether the level must be reloaded.</param>
    private sealed record Draft(string Text, Func<bool> Apply, bool Lasts);
}
