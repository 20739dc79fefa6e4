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
    private const string Advice = "Installing it again may help. Click to close.";

    private static readonly Artwork Backdrop = new(new BoxLayer(Color.Hex(0x2E3566), Color.Hex(0x1B1F3B)));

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
        Log.Error($"{Title}. {cause.Message}", cause is AssetException { InnerException: null } ? null : cause);
        Run.ExitCodeOnClose = ExitCode;
        SceneObject.Build(nameof(BootFailure), parent: null, root => Build(root, cause.Message));

        var deadline = Time.UnscaledNow + ReadingSeconds;
        await Wait.Until(() => Controls.Released || Controls.BackPressed || Time.UnscaledNow >= deadline, Run.Alive);
        Run.Quit(ExitCode);
    }

    private static void Build(SceneObject root, string reason)
    {
        root.Add(new Canvas { SortOrder = int.MaxValue });
        root.AddWidget("Backdrop", new Image { Artwork = Backdrop, BlocksPointer = true }, Placement.Fill);
        AddText("Title", Title, 64, Placement.Center(680, 100, y: 300));
        AddText("Reason", reason, 38, Placement.Center(680, 440));
        AddText("Advice", Advice, 30, Placement.Center(680, 100, y: -300));

        void AddText(string name, string text, float size, Placement placement) =>
            root.AddWidget(name, new Label { Text = text, Wraps = true, Style = new TextStyle { Size = size } }, placement);
    }
}
