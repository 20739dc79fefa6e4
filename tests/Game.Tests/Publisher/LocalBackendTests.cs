using System.Text.Json;
using Vantors.Engine.Screens;
using Vantors.Game.Publisher;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.Publisher;

public sealed class LocalBackendTests : RunTest
{
    private string AnalyticsPath => Path.Combine(DataFolder, AnalyticsFile.Name);

    [Fact]
    public void Messages_of_all_files_serve_every_language()
    {
        AddTexts("a", """{ "wave": "Wave {1} of {2} {6}" }""");
        AddTexts("b", """{ "cheer": ["Yes", "Wow"] }""");
        Orvane.changeLanguage(OrvaneLanguage.Polish);

        // Arguments fill the places by position in a single pass: the inserted {2} is not replaced
        // again by 9, and {6} stays because it has no argument.
        Assert.Equal("Wave {2} of 9 {6}", Orvane.getLocalizedString("wave", "{2}", "9"));
        Assert.Equal("Wave 1 of {2} {6}", Orvane.getLocalizedString("wave", "1"));
        // An unknown key comes back as its own text and logs one error that names it.
        Assert.Equal("absent", Orvane.getLocalizedString("absent"));
        Assert.Contains("\"absent\"", Assert.Single(TakeErrors()));
        // A list of messages is drawn from at random, so forty draws are made to meet both;
        // sorting removes the chance order.
        Assert.Equal(["Wow", "Yes"], Enumerable.Range(0, 40).Select(_ => Orvane.getLocalizedString("cheer")).Distinct().Order());
    }

    [Theory]
    [InlineData("lines", "one\ntwo")]
    [InlineData("absent", "authored")]
    [InlineData("", "authored")]
    public void A_label_keeps_its_text_unless_its_key_has_a_message(string key, string expected)
    {
        // The JSON holds a backslash followed by an n, not a line break, so the label has to turn
        // the pair into one.
        AddTexts("a", """{ "lines": "one\\ntwo" }""");
        var label = new SceneObject("Label").Add(new Label { Text = "authored" });
        label.Object.Add(new LocalisedString { Id = key });
        Step();

        Assert.Equal(expected, label.Text);
        // An empty key means that no text is wanted and logs nothing, while a key without a
        // message is an error.
        Assert.Equal(key == "absent" ? 1 : 0, TakeErrors().Count);
    }

    [Fact]
    public void Analytics_are_json_lines_that_never_outgrow_their_limit()
    {
        // Forty records of a tenth of the limit make four times the limit, so old data has to be
        // discarded on the way.
        for (var i = 0; i < 40; i++)
            Orvane.trackEvent("filler", new string('x', AnalyticsFile.MostBytes / 10));
        // Awkward values: 0.1f must not be written with the digits of a double, NaN has no JSON
        // number and becomes a string, and quotes and line breaks need escapes.
        Orvane.trackChunkFailed([new("z", 1), new("speed", 0.1f), new("why", null), new("odd", float.NaN), new("name", "a\"\n")]);
        Restart();

        using var last = JsonDocument.Parse(File.ReadLines(AnalyticsPath).Last());
        Assert.Equal("chunk_failed", last.RootElement.GetProperty("record").GetString());
        Assert.Equal("""{"z":1,"speed":0.1,"why":null,"odd":"NaN","name":"a\"\n"}""", last.RootElement.GetProperty("data").GetRawText());
        Assert.InRange(new DirectoryInfo(DataFolder).GetFiles("analytics*").Sum(file => file.Length), 1, 2 * AnalyticsFile.MostBytes);
    }

    [Fact]
    public void Premium_and_the_notification_report_outlive_the_run()
    {
        Orvane.enablePremium();
        OrvaneWrapper.SendRequestNotification();
        Restart();
        // Sent again in a second run, the report must not add another line to the file.
        OrvaneWrapper.SendRequestNotification();

        Assert.True(Orvane.isPremium);
        Restart();
        Assert.Single(File.ReadLines(AnalyticsPath), line => line.Contains("push_popup_shown"));
    }

    private void AddTexts(string area, string json) =>
        Catalog.Add($"{TextTables.EnglishFolder}{area}.json", () => new TextAsset(area, json));
}
