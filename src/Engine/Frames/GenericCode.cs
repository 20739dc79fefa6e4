using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Vantors.Engine.Frames;

/// <summary>
/// Finds the generic methods that a method may come to run. Each use with a value type of its own, as every list of records and every
/// asynchronous method is, has code of its own, which no list of an assembly's methods shows.
/// </summary>
internal static class GenericCode
{
    private const byte LongCodePrefix = 0xFE;

    private static readonly Dictionary<short, OpCode> Codes = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => code.Value);

    public static IEnumerable<MethodBase> UsedIn(MethodBody body, MethodBase method)
    {
        // Each query could take a dozen kinds of inner loops, of which it will use one.
        var bytes = method.DeclaringType?.Namespace == "System.Linq" ? [] : body.GetILAsByteArray() ?? [];
        for (var at = 0; at < bytes.Length;)
        {
            var code = Codes[bytes[at] == LongCodePrefix ? (short)(bytes[at++] << 8 | bytes[at++]) : bytes[at++]];
            if (code.OperandType == OperandType.InlineMethod
                && Called(method, BitConverter.ToInt32(bytes, at)) is { } called && HasOwnCode(called))
            {
                yield return called;

                // Whoever makes an object calls its other methods through a base class or an interface.
                if (code == OpCodes.Newobj)
                {
                    foreach (var member in called.DeclaringType!.GetMethods(CodeWarmUp.Declared))
                    {
                        if (member is { IsVirtual: true, ContainsGenericParameters: false })
                            yield return member;
                    }
                }
            }

            at += OperandSize(code.OperandType, bytes, at);
        }
    }

    private static MethodBase? Called(MethodBase caller, int token) => caller.Module.ResolveMethod(
        token, caller.DeclaringType?.GetGenericArguments(), caller.IsGenericMethod ? caller.GetGenericArguments() : null);

    private static bool HasOwnCode(MethodBase method) =>
        !method.ContainsGenericParameters && method.DeclaringType != typeof(Unsafe)
        && (method.IsGenericMethod && method.GetGenericArguments().Any(type => type.IsValueType)
            || method.DeclaringType is { IsGenericType: true } owner && owner.GetGenericArguments().Any(type => type.IsValueType));

    private static int OperandSize(OperandType type, byte[] bytes, int at) => type switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(bytes, at),
        _ => 4,
    };
}
