using System.CommandLine;
using System.CommandLine.Parsing;
using System.Globalization;

namespace Vantors.Engine.Desktop.Window;

/// <summary>The option "--size WxH" of the programs that draw.</summary>
public sealed class SizeOption : Option<(int Width, int Height)>
{
    private const int Smallest = 64;
    private const int Largest = 8192;

    public SizeOption() : base("--size")
    {
        Description = "The size of the picture in pixels.";
        HelpName = "WxH";
        Arity = ArgumentArity.ExactlyOne;
        DefaultValueFactory = _ => (1280, 720);
        CustomParser = Parse;
    }

    private static (int, int) Parse(ArgumentResult given)
    {
        var text = given.Tokens[0].Value;
        if (text.Split('x').Select(ParseSide).ToArray() is [{ } width, { } height])
            return (width, height);

        given.AddError($"\"{text}\" is no size: write it like 1280x720, with each side from {Smallest} to {Largest}.");
        return default;
    }

    private static int? ParseSide(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var side) && side is >= Smallest and <= Largest
            ? side
            : null;
}
