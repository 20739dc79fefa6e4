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
    public static IEnumerable<MethodBase> UsedIn(MethodBody body, MethodBase method)
    {
        // Each query could take a dozen kinds of inner loops, of which it will use one.
        if (method.DeclaringType?.Namespace == "System.Linq")
            yield break;

        foreach (var (code, _, _, token) in Instruction.Of(body))
        {
            if (code.OperandType != OperandType.InlineMethod || Called(method, token) is not { } called || !HasOwnCode(called))
                continue;

            yield return called;
            if (code != OpCodes.Newobj)
                continue;

            // Whoever makes an object calls its other methods through a base class or an interface.
            foreach (var member in called.DeclaringType!.GetMethods(CodeWarmUp.Declared))
            {
                if (member is { IsVirtual: true, ContainsGenericParameters: false })
                    yield return member;
            }
        }
    }

    private static MethodBase? Called(MethodBase caller, int token) => caller.Module.ResolveMethod(
        token, caller.DeclaringType?.GetGenericArguments(), caller.IsGenericMethod ? caller.GetGenericArguments() : null);

    private static bool HasOwnCode(MethodBase method) =>
        !method.ContainsGenericParameters && method.DeclaringType != typeof(Unsafe)
        && (method.IsGenericMethod && method.GetGenericArguments().Any(type => type.IsValueType)
            || method.DeclaringType is { IsGenericType: true } owner && owner.GetGenericArguments().Any(type => type.IsValueType));
}
