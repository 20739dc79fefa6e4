/*
 * Wraps a startup task so that its failure ends in a readable notice instead of a silent stop.
 * Guard awaits the task and passes a failure to EndRun, which logs it, builds the notice from
 * plain boxes and text, waits for the player or a time limit, and then quits with a non-zero code.
 * The notice only records a dismissal; the wait in EndRun polls for it.
 */
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;

namespace Vantors.Game.Startup;

/// <summary>Tells the player that the game cannot start, and ends the run. It loads no asset, since assets are what has failed.</summary>
internal static class BootFailure
{
    public const float ReadingSeconds = 10;

    private const int ExitCode = 1;
    private const string Title = "The game cannot start";
    private const string Advice = "Installing it again may help.\nClick to close.";

    private static readonly Artwork Backdrop = new(new BoxLayer(Color.Hex(0x2440C0), Color.Hex(0x1D1A5C)));
    private static readonly Artwork Card = new(new BoxLayer(Color.White, Color.Hex(0xE2EAFF), Radius: 44) { Outline = 6 });
    private static readonly Artwork Band = new(new BoxLayer(Color.Hex(0xFF7080), Color.Hex(0xF5384A), Radius: 32) { Outline = 6 });
    private static readonly TextStyle OnCard = new() { Size = 46, Top = Color.Hex(0x232B5C), Bottom = Color.Hex(0x232B5C), Outline = null };

    /// <summary>
    /// Cancellation is not treated as a failure: it passes through to the caller, and no notice
    /// appears.
    /// </summary>
    public static async Task Guard(Task step)
    {
        try
        {
            await step;
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            await EndRun(exception);
        }
    }

    private static async Task EndRun(Exception cause)
    {
        // An asset failure with no inner exception is logged by its message alone; for other
        // causes the exception is logged too.
        Log.Error($"{Title}. {cause.Message}", cause is AssetException { InnerException: null } ? null : cause);
        // Set before the wait, because the run can be closed while the notice is still up.
        Run.ExitCodeOnClose = ExitCode;
        var notice = SceneObject.Build(nameof(BootFailure), parent: null, root => Build(root, cause.Message)).Add<Notice>();

        // Unscaled time keeps the limit running even if game time is paused or slowed.
        var deadline = Time.UnscaledNow + ReadingSeconds;
        await Wait.Until(() => Controls.Released || notice.IsDismissed || Time.UnscaledNow >= deadline, Run.Alive);
        Run.Quit(ExitCode);
    }

    private static void Build(SceneObject root, string reason)
    {
        root.Add(new Canvas { SortOrder = int.MaxValue });
        root.AddWidget("Backdrop", new Image { Artwork = Backdrop, BlocksPointer = true }, Placement.Fill);
        var card = root.AddWidget("Card", new Image { Artwork = Card }, Placement.Center(1100, 520), Placement.Center(660, 720)).Object;
        // The margin is minus half the strip's height of 110, so the band straddles the card's
        // upper edge.
        var band = card.AddWidget("Band", new Image { Artwork = Band }, Placement.TopStrip(110, margin: -55, sides: 40)).Object;
        AddText(band, "Title", Title, new TextStyle { Size = 64 }, Placement.Inset(20));
        AddText(card, "Reason", reason, OnCard, Placement.Inset(40, 80, 40, 130));
        AddText(card, "Advice", Advice, OnCard.Sized(38), Placement.BottomStrip(100, margin: 30, sides: 40));

        static void AddText(SceneObject parent, string name, string text, TextStyle style, Placement placement) =>
            parent.AddWidget(name, new Label { Text = text, Wraps = true, Style = style }, placement);
    }

    private sealed class Notice : Behaviour, IBackKeyListener
    {
        public bool IsDismissed { get; private set; }

        public BackKeyRank? BackRank => BackKeyRank.Overlay;

        public void OnBackKey() => IsDismissed = true;
    }
}
