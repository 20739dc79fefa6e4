using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Desktop.Gpu;
using Vantors.Engine.Screens;
using Vantors.Game.Skins;

namespace Vantors.Workbench.Showing;

/// <summary>Takes pictures of single things, each in a fresh run.</summary>
internal sealed class Studio(FramePainter painter, AssetCatalog catalog)
{
    private const float FrameLength = 1 / 60f;

    /// <summary>An effect is at its best after this long.</summary>
    private const float ThingSeconds = 0.2f;

    /// <summary>A screen or a scene has settled after this long.</summary>
    private const float ScreenSeconds = 1.5f;

    /// <summary>The enemies of a chunk have sprung up after this long.</summary>
    private const float ChunkSeconds = 3;

    /// <summary>Some exhibits boot a whole level first.</summary>
    private const float LongestSetUp = 20;

    /// <summary>Whether an error was logged in any of the runs.</summary>
    public bool HasFailed { get; private set; }

    public Picture Take(Shot shot, bool withCaption = false)
    {
        using var data = new ScratchFolder();
        using var run = new Run(new RunOptions
        {
            DataFolder = data.Path,
            Assets = catalog,
            Seed = 1,
            Size = shot.Size,
            LogSink = entry => Report(shot, entry),
        });

        Physics.AutoSimulate = false;
        Act.LayGround();
        var setUp = Exhibits.InstantiateAsync(shot.Key, shot.Act.Mode);
        setUp.Forget();
        while (!setUp.IsCompleted && Time.UnscaledNow < LongestSetUp)
            run.Step(FrameLength);

        var seconds = shot.Seconds
            ?? (Exhibits.IsChunk(shot.Key) ? ChunkSeconds : Camera.Main is null && !HasScreen() ? ThingSeconds : ScreenSeconds);
        var exhibit = setUp.IsCompletedSuccessfully ? setUp.Result : null;
        Play(run, shot.Act, exhibit, Math.Max(1, seconds / FrameLength));

        if (Camera.Main is null || shot.Eye is not null)
            Stage.Build(shot);
        if (withCaption)
            Caption.Add(shot.Caption);
        return shot.IsStrip && exhibit is not null ? TakeStrip(run, shot, exhibit) : painter.TakePicture();
    }

    /// <summary>One strip below the other.</summary>
    public Picture TakeStrips(List<Shot> shots)
    {
        var ((width, height), frames) = (shots[0].Size, shots[0].Strip.Count);
        var sheet = new Picture(width * frames, height * shots.Count);
        foreach (var (row, shot) in shots.Index())
            sheet.Paste(Take(shot), 0, row * height);
        return sheet;
    }

    /// <summary>All pictures in one, row by row. It is at most one and a half times as wide as a single picture.</summary>
    public Picture TakeSheet(List<Shot> shots)
    {
        var columns = (int)Math.Ceiling(Math.Sqrt(shots.Count));
        var rows = (shots.Count + columns - 1) / columns;
        var (width, height) = (shots[0].Size.Width * 3 / 2 / columns, shots[0].Size.Height * 3 / 2 / columns);
        var sheet = new Picture(width * columns, height * rows);
        foreach (var (index, shot) in shots.Index())
        {
            var picture = Take(shot with { Size = (width, height) }, withCaption: true);
            sheet.Paste(picture, index % columns * width, index / columns * height);
        }

        return sheet;
    }

    private static void Play(Run run, Act act, SceneObject? exhibit, float frames)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            act.Move(exhibit, FrameLength);
            run.Step(FrameLength);
        }
    }

    private static bool HasScreen() => Scene.FindFirst<Canvas>() is not null;

    /// <summary>The camera travels with a figure.</summary>
    private Picture TakeStrip(Run run, Shot shot, SceneObject exhibit)
    {
        var strip = new Picture(shot.Size.Width * shot.Strip.Count, shot.Size.Height);
        var followed = exhibit.GetInChildren<SkinContainer>()?.Body.BodyTransform ?? exhibit;
        shot.Act.Begin(exhibit);
        for (var i = 0; i < shot.Strip.Count; i++)
        {
            strip.Paste(painter.TakePicture(), i * shot.Size.Width, 0);
            var before = followed.Position;
            Play(run, shot.Act, exhibit, shot.Strip.Every);
            Camera.Main?.Object.Position += (followed.Position - before).Flat;
        }

        return strip;
    }

    private void Report(Shot shot, LogEntry entry)
    {
        HasFailed |= entry.Level == LogLevel.Error;
        if (entry.Level != LogLevel.Info)
            Console.Error.WriteLine($"{shot.Key}: {entry}");
    }
}
