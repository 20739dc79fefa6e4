/*
 * Drives a text field and a dropdown through queued keys, clicks and wheel turns, as a player
 * would. The constructor builds a menu with both, and the menu, the field's events and the
 * dropdown's choices are written into the one list _heard, so a test can compare their order. Do
 * queues several deeds at once and then steps, while Escape sends the back key and steps a single
 * frame. Time.Scale stays 0, so everything expected here has to work with game time stopped.
 */
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Fields;

namespace Vantors.Engine.Tests.Screens;

public sealed class FieldTests : RunTest
{
    private readonly SceneObject _menu;
    private readonly InputField _input;
    private readonly Dropdown _dropdown;
    private readonly List<string> _heard = [];

    public FieldTests()
    {
        Time.Scale = 0;
        _menu = new SceneObject("Menu").Add<Canvas>().Object;
        _menu.Add(new Menu(_heard));
        var input = _menu.AddArea("Input", Placement.Top(400, 60));
        _input = input.Add(new InputField { Line = input.AddWidget("Text", new TextLine(), Placement.Fill) });
        _input.Changed += _heard.Add;
        _input.EditEnded += text => _heard.Add($"end {text}");

        var dropdown = _menu.AddArea("Dropdown", Placement.BottomRight(200, 60));
        var look = new DropdownLook(new Artwork(), new Artwork(), Color.White, RowHeight: 60);
        _dropdown = dropdown.Add(new Dropdown { Caption = dropdown.AddWidget("Text", new Label(), Placement.Fill), Look = look });
        _dropdown.Options = [.. Enumerable.Range(0, 40).Select(i => $"Level {i}")];
        _dropdown.Changed += index => _heard.Add($"chose {index}");
    }

    [Theory]
    [InlineData(ContentType.Standard, "a-1\n<b>,", "a-1<b>,")]
    [InlineData(ContentType.IntegerNumber, "-1a-2.5", "-125")]
    [InlineData(ContentType.DecimalNumber, "x0,2.5-", "0.25")]
    public void Typing_replaces_the_text_with_what_its_type_allows(ContentType type, string typed, string kept)
    {
        _input.Text = "77";
        _input.ContentType = type;
        // The first text is typed before the field has the focus and must be lost. The click then
        // makes the next typing replace "77".
        Do("unheard", _input, typed);

        Assert.Equal((kept, kept.Length), (_input.Text, _heard.Count));
    }

    [Fact]
    public void Keys_and_letters_edit_in_their_order_and_escape_leaves_the_field_before_the_menu()
    {
        _input.Text = "ac";
        // Left puts the caret between a and c, so b gives "abc". Backspace at the start does
        // nothing, Delete leaves "bc", and Backspace at the end leaves "b".
        Do(Key.Tab, Key.Right, Key.Left, "b", Key.Home, Key.Backspace, Key.Delete, Key.End, Key.Backspace);
        // The first press ends the editing and the second reaches the menu.
        Escape();
        Escape();

        Assert.Equal(["abc", "bc", "b", "end b", "menu"], _heard);
    }

    [Fact]
    public void A_list_opens_inside_the_window_scrolls_and_gives_the_clicked_option()
    {
        Do(_input, _dropdown);
        Assert.DoesNotContain("Level 39", OptionsInSight().Keys);

        // The pointer has to be over the list for the wheel to scroll it.
        Controls.Queue.MovePointer(OptionsInSight()["Level 7"]);
        Controls.Queue.TurnWheel(-30);
        StepFor(1);
        // The options are looked up afresh, because scrolling has moved them since the last look.
        Controls.Queue.Click(OptionsInSight()["Level 39"]);
        Step(2);

        // "end " comes from the text field, which loses the focus, still empty, to the dropdown.
        Assert.Equal(["end ", "chose 39"], _heard);
        Assert.Equal(("Level 39", false), (_dropdown.Caption.Text, _dropdown.IsOpen));
    }

    [Fact]
    public void A_list_follows_the_keys_and_closes_unchanged_on_escape_a_click_beside_it_or_with_its_menu()
    {
        // Typing 23 and one step down lead to 24, the one choice heard. The later steps down are
        // given up with Escape.
        Do(Key.Tab, Key.Tab, "23", Key.Down, Key.Enter, Key.Enter, Key.Enter, Key.Down, Key.Down);
        Escape();
        // The second click falls beside the open list: it closes the list but does not reach the
        // input, which stays without focus.
        Do(_dropdown, _input);
        Assert.Equal((false, false), (_dropdown.IsOpen, _input.IsFocused));

        Do(_dropdown);
        _menu.Destroy();
        Step(2);
        Assert.Empty(ScreenPointer.PressableButtons());
        Assert.Equal(["end ", "chose 24"], _heard);
    }

    [Fact]
    public void New_options_keep_the_index_and_what_stands_there_now_can_be_chosen()
    {
        // An index below the first option is raised to 0.
        _dropdown.Value = -1;
        Assert.Equal("Level 0", _dropdown.Caption.Text);

        _dropdown.Value = 1;
        _dropdown.Options = ["<select>", "Harbour"];
        // Index 1 was already set, yet choosing it is heard, because another text stands there
        // now. Setting Value from code is not heard.
        Do(_dropdown, Key.Enter);

        Assert.Equal(["chose 1"], _heard);
    }

    /// <summary>
    /// Requires a label on each button in sight and no text twice, since the texts are the keys.
    /// The points hold for the moment of the call.
    /// </summary>
    private static Dictionary<string, Vector2> OptionsInSight() =>
        ScreenPointer.PressableButtons().ToDictionary(row => row.Button.Object.GetInChildren<Label>()!.Text, row => row.Point);

    /// <summary>Presses keys, types texts and clicks fields, all between two frames.</summary>
    private void Do(params object[] deeds)
    {
        foreach (var deed in deeds)
        {
            if (deed is Key key)
                Controls.Queue.PressKey(key);
            else if (deed is Field field)
                Controls.Queue.Click(field.Object.Require<Widget>().ScreenArea.Center);
            else
                Controls.Queue.Type((string)deed);
        }

        // Allows two frames per deed, as the queued input may take several frames to work through.
        Step(2 * deeds.Length);
    }

    private void Escape()
    {
        Controls.Queue.PressBack();
        Step();
    }

    private sealed class Menu(List<string> heard) : Behaviour, IBackKeyListener
    {
        public BackKeyRank? BackRank => BackKeyRank.Dialog;

        public void OnBackKey() => heard.Add("menu");
    }
}
