using System.Globalization;
using Vantors.Engine.Screens.Fields;

namespace Vantors.Game.Debugging.Options;

/// <summary>One line of a debug menu: what it shows at the moment when its page is made, and what a change does.</summary>
public abstract record DebugOption(string Label)
{
    /// <summary>A change shows only in a newly built level, so the menu reloads the level when it closes.</summary>
    public bool Reloads { get; init; }

    public bool IsAvailable { get; init; } = true;

    public KeepFlag? Keep { get; init; }
}

/// <summary>Whether a saved option outlives the run.</summary>
public sealed record KeepFlag(bool IsOn, Action<bool> Set);

/// <summary>A line of text.</summary>
public sealed record Note(string Label) : DebugOption(Label);

/// <summary>A button.</summary>
public sealed record Command(string Label, Action Run) : DebugOption(Label)
{
    /// <summary>A button that has nothing behind it in this game.</summary>
    public static Command Idle(string label) => new(label, () => { }) { IsAvailable = false };
}

/// <summary>A box to tick.</summary>
public sealed record Switch(string Label, bool IsOn, Action<bool> Set) : DebugOption(Label);

/// <summary>A list to pick from.</summary>
/// <param name="Choose">Takes the index and the text of the chosen item.</param>
public sealed record Choice(string Label, IReadOnlyList<string> Items, int Selected, Action<int, string> Choose) : DebugOption(Label)
{
    public const string Nothing = "<select>";

    /// <summary>Gives the items for what is typed into a field beside the list.</summary>
    public Func<string, IReadOnlyList<string>>? Filter { get; init; }

    /// <summary>Gives the items anew when a button beside the list is pressed.</summary>
    public Func<IReadOnlyList<string>>? Refresh { get; init; }

    /// <summary>A list whose first item stands for none of the names, which is the index -1.</summary>
    public static Choice OrNone(string label, string none, IEnumerable<string> names, int index, Action<int, string> choose) =>
        new(label, [none, .. names], index + 1, (item, text) => choose(item - 1, item == 0 ? "" : text));
}

/// <summary>A field to type in.</summary>
/// <param name="Apply">Answers false, and changes nothing, for a text that it cannot use.</param>
public sealed record Entry(string Label, ContentType ContentType, string Text, Func<string, bool> Apply) : DebugOption(Label)
{
    /// <summary>The text is applied when the field is left, and not with every keystroke.</summary>
    public bool WaitsForEnd { get; init; }

    /// <summary>The text is applied by a button with this caption.</summary>
    public string? Button { get; init; }

    /// <summary>Which texts the button can be pressed for; unset, all.</summary>
    public Predicate<string>? Arms { get; init; }

    /// <summary>What the field shows after a text was applied; unset, it stays as typed.</summary>
    public Func<string, string>? Rewrite { get; init; }

    /// <summary>A whole number within the limits that the game can run with.</summary>
    public static Entry Whole(string label, int? value, int least, int most, Action<int> set) =>
        new(label, ContentType.IntegerNumber, value?.ToString(CultureInfo.InvariantCulture) ?? "", text =>
        {
            if (!int.TryParse(text, CultureInfo.InvariantCulture, out var number) || number < least || number > most)
                return false;

            set(number);
            return true;
        });

    /// <summary>A number within limits. The one that is in force already counts as no change.</summary>
    public static Entry Decimal(string label, Func<float> get, float least, float most, Action<float> set) =>
        new(label, ContentType.DecimalNumber, get().ToString("0.#######", CultureInfo.InvariantCulture), text =>
        {
            var isSound = float.TryParse(text, CultureInfo.InvariantCulture, out var number) && number >= least && number <= most;
            if (!isSound || Mathx.Approximately(number, get()))
                return false;

            set(number);
            return true;
        });
}
