using System.Reflection;
using System.Reflection.Emit;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Finds the texts that compiled code works with. A constant counts where it is used, and not where it is declared.</summary>
internal static class TextsInCode
{
    private const BindingFlags Declared =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    /// <summary>The highest byte of a token that stands for a text.</summary>
    private const byte TextToken = 0x70;

    public static IEnumerable<string> Of(Assembly assembly, string? exceptNamespace = null) =>
        from type in assembly.GetTypes()
        where exceptNamespace is null || type.Namespace?.StartsWith(exceptNamespace) != true
        from method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))
        let code = method.GetMethodBody()?.GetILAsByteArray() ?? []
        from i in Enumerable.Range(0, Math.Max(0, code.Length - 4))
        where code[i] == OpCodes.Ldstr.Value && code[i + 4] == TextToken
        select type.Module.ResolveString(BitConverter.ToInt32(code, i + 1));
}
