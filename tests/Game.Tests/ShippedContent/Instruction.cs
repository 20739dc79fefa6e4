using System.Reflection;
using System.Reflection.Emit;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>One instruction of compiled code.</summary>
/// <param name="Start">Where it begins in its method, in bytes.</param>
/// <param name="Next">Where the one after it begins.</param>
/// <param name="Operand">Its token, number, place or jump; 0 if it has none that fits.</param>
internal readonly record struct Instruction(OpCode Code, int Start, int Next, int Operand)
{
    private const byte LongCodePrefix = 0xFE;

    private static readonly Dictionary<short, OpCode> Codes = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => code.Value);

    /// <summary>Those of a method, in the order of writing.</summary>
    public static IEnumerable<Instruction> Of(MethodBody body)
    {
        var bytes = body.GetILAsByteArray() ?? [];
        for (var at = 0; at < bytes.Length;)
        {
            var start = at;
            var code = Codes[bytes[at] == LongCodePrefix ? (short)(LongCodePrefix << 8 | bytes[at + 1]) : bytes[at]];
            at += code.Size;
            var (size, operand) = code.OperandType switch
            {
                OperandType.InlineNone => (0, 0),
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI => (1, (sbyte)bytes[at]),
                OperandType.ShortInlineVar => (1, bytes[at]),
                OperandType.InlineVar => (2, BitConverter.ToInt16(bytes, at)),
                OperandType.InlineI8 or OperandType.InlineR => (8, 0),
                OperandType.InlineSwitch => (4 + 4 * BitConverter.ToInt32(bytes, at), 0),
                _ => (4, BitConverter.ToInt32(bytes, at)),
            };
            at += size;
            yield return new Instruction(code, start, at, operand);
        }
    }
}
