/*
 * Keeps the opened pages on a stack, of which only the top one is active. DebugPages supplies the
 * options, and its page commands call CreatePage to put another page on top. Going back destroys
 * the top page and wakes the one beneath, which was only hidden and is not built again.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Debugging.Options;

namespace Vantors.Game.Debugging.Menus;

/// <summary>The page menu: a stack of pages, each made when it is opened. Every change counts at once.</summary>
public sealed class DDMMain : BaseDebugMenu
{
    private readonly Stack<DDMPage> _pages = [];

    public required Label Header { get; init; }

    public required Button BackButton { get; init; }

    public void CreatePage(string title, DebugOption[] options)
    {
        if (_pages.TryPeek(out var beneath))
            beneath.Object.SetActive(false);
        _pages.Push(DDMPage.Create(title, options, this));
        ShowTopPage();
    }

    public override void OnBackKey()
    {
        if (_pages.Count > 1)
            BackMenu();
        else
            Close();
    }

    protected override void Open()
    {
        BackButton.Clicked += BackMenu;
        CreatePage("Main menu", new DebugPages(this).MainMenuContent());
    }

    private void BackMenu()
    {
        _pages.Pop().Object.Destroy();
        ShowTopPage();
    }

    private void ShowTopPage()
    {
        var page = _pages.Peek().Object;
        page.SetActive(true);
        Header.Text = page.Name;
        // Hidden on the first page, since popping that one would leave ShowTopPage an empty stack
        // to peek at.
        BackButton.Object.SetActive(_pages.Count > 1);
    }
}
