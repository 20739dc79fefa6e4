using Vantors.Engine.Screens;
using Vantors.Game.Publisher;

namespace Vantors.Game.Ui;

/// <summary>Gives the label on its object the message of a key; without a message the label keeps its authored text.</summary>
public sealed class LocalisedString : Behaviour
{
    public string Id { get; set; } = "";

    /// <summary>The message of a key, with each backslash and "n" turned into a line break.</summary>
    public static string GetLocalisedString(string id) => Orvane.getLocalizedString(id).Replace("\\n", "\n");

    public void Localise()
    {
        var text = GetLocalisedString(Id);
        if (text.Length > 0 && text != Id && Object.Get<Label>() is { } label)
            label.Text = text;
    }

    protected override void OnStart() => Localise();
}
