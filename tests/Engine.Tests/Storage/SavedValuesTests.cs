/*
 * Drives SavedValues through the life of its files: values are set in memory, reach save.json at
 * the end of a frame or run, and push the former state into save.previous.json. Restart ends the
 * run and begins another, and the files are read at the first access after it, which is why tests
 * can damage or lock them between Restart and GetInt. WaitForSave waits for a write during play
 * and returns the saved text. Further tests cover the claim on the save folder and RollingFile,
 * which shares the data folder but not the save logic.
 */
using Vantors.Engine.Storage;

namespace Vantors.Engine.Tests.Storage;

public sealed class SavedValuesTests : RunTest
{
    [Fact]
    public void Every_kind_of_value_survives_a_restart()
    {
        SavedValues.SetInt("int", int.MinValue);
        SavedValues.SetFloat("float", 0.1f);
        SavedValues.SetFloat("endless", float.PositiveInfinity);
        SavedValues.SetString("text", "a \"b\"\nü");

        Restart();

        Assert.Equal(int.MinValue, SavedValues.GetInt("int"));
        Assert.Equal(0.1f, SavedValues.GetFloat("float"));
        Assert.Equal(float.PositiveInfinity, SavedValues.GetFloat("endless"));
        Assert.Equal("a \"b\"\nü", SavedValues.GetString("text"));
        // Kinds are kept apart: the key holds a text, so asking for an int gives the fallback.
        Assert.Equal(7, SavedValues.GetInt("text", 7));

        SavedValues.Delete("int");
        Restart();
        Assert.False(SavedValues.Has("int"));
    }

    [Theory]
    [InlineData("flush")]
    [InlineData("focus")]
    [InlineData("scene")]
    [InlineData("time")]
    public void A_write_reaches_the_disk_while_the_game_runs(string occasion)
    {
        SavedValues.SetInt("level", 4711);
        Action cause = occasion switch
        {
            "flush" => SavedValues.Flush,
            "focus" => () => CurrentRun.SetFocused(false),
            "scene" => LeaveScene,
            _ => () => StepFor(1.5f),
        };

        // The cause only makes a save due; the Step after it ends the frame in which the write may
        // start.
        cause();
        Step();

        WaitForSave(level: 4711);
    }

    [Fact]
    public void What_a_frame_writes_reaches_the_disk_together()
    {
        SavedValues.SetInt("price", 1);
        SavedValues.Flush();
        SavedValues.SetInt("level", 2);
        // Flush alone must write nothing, or the price could be on disk without the level set
        // later in the same frame.
        Assert.False(SpinWait.SpinUntil(() => File.Exists(SavePath), TimeSpan.FromMilliseconds(50)));

        Step();

        WaitForSave(level: 2);
        // A second save would have moved the first one here, so the missing file proves that both
        // values went out in one write.
        Assert.False(File.Exists(Path.Combine(DataFolder, "save.previous.json")));
    }

    [Fact]
    public void The_disk_holds_what_is_foreseen_until_it_is_taken_back()
    {
        SavedValues.SetInt("level", 1);
        SavedValues.SetInt("checkpoint", 3);

        // The action's changes go to the disk while the running game keeps its own values: memory
        // still says level 1 and checkpoint 3, while the file says level 2 and has no checkpoint.
        SavedValues.Foresee(() =>
        {
            SavedValues.SetInt("level", 2);
            SavedValues.Delete("checkpoint");
        });
        Step();
        Assert.Equal((1, 3), (SavedValues.GetInt("level"), SavedValues.GetInt("checkpoint")));
        Assert.DoesNotContain("checkpoint", WaitForSave(level: 2));

        SavedValues.Foresee(null);
        Step();
        Assert.Contains("checkpoint", WaitForSave(level: 1));
    }

    /// <summary>
    /// The cases go from no content and broken JSON to valid JSON of the wrong shape; the last one
    /// has a fraction where an int is required.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{ \"ints\": { \"level\": 2")]
    [InlineData("\0\0\0\0\0\0\0\0")]
    [InlineData("[1, 2]")]
    [InlineData("{ \"ints\": { \"level\": 2.5 }, \"floats\": {}, \"texts\": {} }")]
    public void A_damaged_file_is_set_aside_and_the_previous_one_used(string damaged)
    {
        // Leaves 2 in save.json and 1 in save.previous.json, so reading 1 proves the fallback.
        SaveLevels(1, 2);
        File.WriteAllText(SavePath, damaged);

        Assert.Equal(1, SavedValues.GetInt("level"));
        Assert.Contains("set aside", Assert.Single(TakeErrors()));

        SaveLevels(3, 4);
        Assert.Equal(4, SavedValues.GetInt("level"));
        Assert.Equal(damaged, File.ReadAllText(SavePath + ".damaged-1"));
    }

    /// <summary>
    /// The session starts with 2 on disk and then saves 3, 4 and 5. With save.json damaged,
    /// save.previous.json gives 4; with both damaged, save.older.json gives 2, the state the
    /// session found rather than the save before the previous one; with three damaged, nothing is
    /// left and the level is 0.
    /// </summary>
    [Theory]
    [InlineData(1, 4, SaveLoss.None)]
    [InlineData(2, 2, SaveLoss.Session)]
    [InlineData(3, 0, SaveLoss.Everything)]
    public void What_a_session_found_is_the_last_resort(int damagedFiles, int level, SaveLoss loss)
    {
        SaveLevels(1, 2);
        foreach (var step in (int[])[3, 4, 5])
        {
            SavedValues.SetInt("level", step);
            SavedValues.Flush();
            Step();
            // Waiting here makes 3, 4 and 5 three separate saves, so that the spare copies move on
            // each time.
            WaitForSave(step);
        }

        foreach (var name in new[] { "save.json", "save.previous.json", "save.older.json" }.Take(damagedFiles))
            File.WriteAllText(Path.Combine(DataFolder, name), "{");
        Restart();

        Assert.Equal((level, loss), (SavedValues.GetInt("level"), SavedValues.Loss));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_host_can_wait_for_the_last_save_of_another_copy()
    {
        Assert.Equal(SaveClaim.Taken, FileLock.ClaimSaves(DataFolder, default, out var first));
        Assert.Equal(SaveClaim.HeldElsewhere, FileLock.ClaimSaves(DataFolder, TimeSpan.FromMilliseconds(10), out _));

        // The default scheduler releases the claim on a pool thread while this thread is blocked
        // in the next ClaimSaves.
        Task.Delay(200).ContinueWith(_ => first!.Dispose(), TaskScheduler.Default);
        Assert.Equal(SaveClaim.Taken, FileLock.ClaimSaves(DataFolder, TimeSpan.FromSeconds(20), out var second));
        second!.Dispose();

        // The path leads through the lock file, and a file cannot contain a folder.
        Assert.Equal(SaveClaim.Unwritable, FileLock.ClaimSaves(Path.Combine(SavePath + ".lock", "no folder"), default, out _));
    }

    [Fact]
    public void A_kill_between_the_two_renames_leaves_the_previous_state()
    {
        SaveLevels(1, 2);
        // Recreates the moment when the old file already has its previous name and the new one
        // still carries ".new". The unfinished 2 is not picked up, so the answer is 1.
        File.Move(SavePath, SavePath + ".new");

        Assert.Equal(1, SavedValues.GetInt("level"));
    }

    [Fact]
    public void A_second_copy_reads_but_never_writes()
    {
        SaveLevels(5);
        // Holding the lock file open without sharing stands for another running copy of the game.
        using (new FileStream(SavePath + ".lock", FileMode.Open, FileAccess.Write, FileShare.None))
        {
            Assert.Equal(5, SavedValues.GetInt("level"));
            SaveLevels(6);
            Assert.Contains("another copy", Assert.Single(TakeErrors()));
        }

        // The lock is free again, and the 6 from the locked run was not written, so the disk still
        // says 5.
        Assert.Equal(5, SavedValues.GetInt("level"));
    }

    [Fact]
    public void Failing_writes_are_reported_once_and_tried_again()
    {
        // A folder with the name of the temporary file makes the write fail.
        var obstacle = Directory.CreateDirectory(SavePath + ".new");
        SavedValues.SetInt("level", 9);
        // The failure shows up in the log some frames later, so the test steps until it does. The
        // following 5 seconds leave room for more attempts, which must not log again.
        Assert.True(SpinWait.SpinUntil(() => { Step(); return Logged.Count > 0; }, TimeSpan.FromSeconds(20)));
        StepFor(5);
        Assert.Equal(9, SavedValues.GetInt("level"));

        obstacle.Delete();
        Restart();

        Assert.Contains("cannot be saved", Assert.Single(TakeErrors()));
        Assert.Equal(9, SavedValues.GetInt("level"));
    }

    [Theory]
    [InlineData("save.previous.json")]
    [InlineData("save.older.json")]
    public void A_spare_copy_that_cannot_be_written_stops_no_save(string copy)
    {
        SaveLevels(1);
        // The inner folder keeps the obstacle from being empty, so it cannot be replaced or
        // removed like a file or an empty folder.
        Directory.CreateDirectory(Path.Combine(DataFolder, copy, "obstacle"));

        SaveLevels(2, 3);

        Assert.Equal(3, SavedValues.GetInt("level"));
        Assert.All(TakeErrors(), error => Assert.Contains("without a spare copy", error));
        Assert.False(SavedValues.HasFailed);
    }

    [Fact]
    public void A_file_that_cannot_be_read_is_left_alone_and_the_previous_one_shown()
    {
        SaveLevels(1, 2);
        using (new FileStream(SavePath, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            // The locked file is not taken for a damaged one: the previous state is shown, but
            // saving is off, so the 7 is dropped and the 2 in save.json survives.
            Assert.Equal((1, false), (SavedValues.GetInt("level"), SavedValues.IsSaving));
            SaveLevels(7);
            Assert.Single(TakeErrors());
        }

        Restart();
        Assert.Equal(2, SavedValues.GetInt("level"));
    }

    [Fact]
    public void A_folder_that_is_deleted_during_play_is_made_again()
    {
        SaveLevels(1);
        // This value exists only in memory when the folder goes; the save at the end of the run
        // has to create the folder again.
        SavedValues.SetInt("level", 2);
        Directory.Delete(DataFolder, recursive: true);

        Restart();

        Assert.Equal(2, SavedValues.GetInt("level"));
    }

    [Fact]
    public void Reading_and_writing_allocate_nothing() =>
        Assert.Equal(0, SteadyAllocation(() => SavedValues.SetInt("count", SavedValues.GetInt("count") + 1)));

    /// <summary>
    /// Each line takes 4 bytes with its line end, so two fill a file. 102 pushes out 100 and 101,
    /// and 104 pushes out 102 and 103, replacing the older pair. The second writer on the same path
    /// adds nothing.
    /// </summary>
    [Fact]
    public void A_rolling_file_keeps_its_newest_lines_within_its_size()
    {
        var path = Path.Combine(DataFolder, "lines.txt");
        using (var file = new RollingFile(path, maxBytes: 8))
        using (var rival = new RollingFile(path, maxBytes: 8))
        {
            for (var number = 100; number <= 104; number++)
                file.WriteLine($"{number}");
            rival.WriteLine("no");
        }

        Assert.Equal(["104"], File.ReadAllLines(path));
        Assert.Equal(["102", "103"], File.ReadAllLines(Path.Combine(DataFolder, "lines.previous.txt")));
    }

    [Fact]
    public void A_rolling_file_whose_folder_is_deleted_goes_on_in_a_new_one()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows deletes no file that is open.");
        var folder = Path.Combine(DataFolder, "logs");
        var path = Path.Combine(folder, "lines.txt");
        using var file = new RollingFile(path, maxBytes: 80);
        file.WriteLine("lost");
        // The open file outlives its folder on systems that allow this, so the next WriteLine must
        // notice the loss before it writes, or "kept" would vanish too.
        Directory.Delete(folder, recursive: true);

        file.WriteLine("kept");
        file.WriteLine("also kept");

        Assert.Equal(["kept", "also kept"], File.ReadAllLines(path));
    }

    /// <summary>
    /// The line is cut to the 8 bytes of "much too", without a line end. Nothing was in the file
    /// yet, so it is not rolled over and the older file stays.
    /// </summary>
    [Fact]
    public void A_line_that_fits_no_rolling_file_is_cut_and_costs_no_older_ones()
    {
        var older = Path.Combine(DataFolder, "lines.previous.txt");
        File.WriteAllText(older, "older");
        using (var file = new RollingFile(Path.Combine(DataFolder, "lines.txt"), maxBytes: 8))
            file.WriteLine("much too long");

        Assert.Equal("older", File.ReadAllText(older));
        Assert.Equal("much too", File.ReadAllText(Path.Combine(DataFolder, "lines.txt")));
    }

    [Fact]
    public void The_last_values_are_saved_even_if_something_else_fails_at_the_end_of_the_run()
    {
        // Makes the object part of the run, so its Dispose throws when SaveLevels restarts; the
        // save must still happen, with one logged error.
        Run.State<FailsToClose>();

        SaveLevels(8);

        Assert.Equal(8, SavedValues.GetInt("level"));
        Assert.Contains(nameof(FailsToClose), Assert.Single(TakeErrors()));
    }

    /// <summary>
    /// Gives each level a run of its own, so the last level ends up in save.json and the one before
    /// it in save.previous.json.
    /// </summary>
    private void SaveLevels(params int[] levels)
    {
        foreach (var level in levels)
        {
            SavedValues.SetInt("level", level);
            Restart();
        }
    }

    private sealed class FailsToClose : IDisposable
    {
        public void Dispose() => throw new IOException();
    }
}
