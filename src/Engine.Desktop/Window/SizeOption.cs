using System.CommandLine;
using System.CommandLine.Parsing;
using System.Globalization;

namespace Vantors.Engine.Desktop.Window;

/// <summary>The option "--size WxH" of the programs that draw.</summary>
public sealed class SizeOption : Option<TypedSize>
{
    private const int Smallest = 64;
    private const int Largest = 8192;

    public SizeOption() : base("--size")
    {
        Description = "The size of the picture in pixels.";
        HelpName = "WxH";
        Arity = ArgumentArity.ExactlyOne;
        DefaultValueFactory = _ => new TypedSize(1280, 720);
        CustomParser = Parse;
    }

    private static TypedSize Parse(ArgumentResult given)
    {
        var text = given.Tokens[0].Value;
        if (text.Split('x').Select(ParseSide).ToArray() is [{ } width, { } height])
            return new TypedSize(width, height);

        given.AddError($"\"{text}\" is no size: write it like 1280x720, with each side from {Smallest} to {Largest}.");
        return default;
    }

    private static int? ParseSide(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var side) && side is >= Smallest and <= Largest
            ? side
            : null;
}

/// <summary>A size that is shown as it is typed.</summary>
public readonly record struct TypedSize(int Width, int Height)
{
    public static implicit operator (int Width, int Height)(TypedSize size) => (size.Width, size.Height);

    public override string ToString() => $"{Width}x{Height}";
}
