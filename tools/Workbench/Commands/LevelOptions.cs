using System.CommandLine;
using Vantors.Game;
using Vantors.Workbench.Playing;

namespace Vantors.Workbench.Commands;

/// <summary>The options that change the game for one run: a level that is in no list, and settings.</summary>
internal sealed class LevelOptions
{
    private readonly Option<string[]> _chunks =
        CommandOptions.Several<string>("--chunks", "Plays these chunks as the level, whatever the main list says.", "NAME");

    private readonly Option<LevelType> _type =
        new("--type") { Description = "The type of that level, such as Hard or CoverMode; else Simple.", HelpName = "TYPE" };
    private readonly Option<string> _world = new("--world") { Description = "Its world; else its type's default.", HelpName = "ID" };
    private readonly Option<string> _boss = new("--boss") { Description = "Its giant.", HelpName = "ID" };

    private readonly Option<string[]> _set =
        CommandOptions.Several<string>("--set", "Changes settings of game_settings.json, such as aim_autoshoot=1.", "KEY=VALUE");

    public void AddTo(Command command)
    {
        command.AddOptions(_chunks, _type.Needs(_chunks), _world.Needs(_chunks), _boss.Needs(_chunks), _set);
        _set.Validators.Add(given =>
        {
            if (given.Tokens.FirstOrDefault(token => !token.Value.Contains('=')) is { } bare)
                given.AddError($"--set takes KEY=VALUE, not \"{bare.Value}\".");
        });
    }

    public PlaySettings Read(ParseResult given) => new()
    {
        Trial = given.GetValue(_chunks) is [_, ..] chunks
            ? new TrialLevel(given.GetValue(_type), chunks) { World = given.GetValue(_world), Boss = given.GetValue(_boss) }
            : null,
        GameSettings = [.. (given.GetValue(_set) ?? []).Select(pair => pair.Split('=', 2)).Select(pair => (pair[0], pair[1]))],
    };
}
