using System.Reflection;
using System.Reflection.Emit;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Finds the constants that compiled code works with. One counts where it is used, and not where it is declared.</summary>
internal static class ConstantsInCode
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public static IEnumerable<string> Texts(Assembly assembly, string? exceptNamespace = null) =>
        from method in MethodsOf(assembly, exceptNamespace)
        from step in Instruction.Of(method.GetMethodBody()!)
        where step.Code == OpCodes.Ldstr
        select method.Module.ResolveString(step.Operand);

    /// <summary>Those of an enumeration that are handed to a call, a member, a variable or the caller.</summary>
    /// <returns>Each constant, with the name of the method that it is handed to, if it is one.</returns>
    public static IEnumerable<(T Value, string? Method)> Enums<T>(Assembly assembly, string? exceptNamespace = null)
        where T : struct, Enum =>
        from method in MethodsOf(assembly, exceptNamespace)
        let steps = Instruction.Of(method.GetMethodBody()!).ToDictionary(step => step.Start)
        from step in steps.Values
        where NumberIn(step) is { } number && Enum.IsDefined((T)(object)number)
        let taker = FindTaker(steps, step, method)
        where taker.Type == typeof(T)
        select ((T)(object)NumberIn(step)!.Value, taker.Method);

    private static IEnumerable<MethodBase> MethodsOf(Assembly assembly, string? exceptNamespace) =>
        from type in assembly.GetTypes()
        where exceptNamespace is null || type.Namespace?.StartsWith(exceptNamespace) != true
        from method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))
        where method.GetMethodBody() is not null
        select method;

    private static int? NumberIn(Instruction step) => step.Code.Name switch
    {
        "ldc.i4" or "ldc.i4.s" => step.Operand,
        "ldc.i4.m1" => -1,
        ['l', 'd', 'c', '.', 'i', '4', '.', var digit] => digit - '0',
        _ => null,
    };

    /// <summary>Follows the code until something takes the constant from the stack.</summary>
    private static (Type? Type, string? Method) FindTaker(Dictionary<int, Instruction> steps, Instruction start, MethodBase method)
    {
        var above = 0;
        for (var step = steps[start.Next]; ; step = steps[SuccessorOf(step)])
        {
            if (step.Code == OpCodes.Ret)
                return ((method as MethodInfo)?.ReturnType, null);

            var called = step.Code.FlowControl == FlowControl.Call ? Resolve(method, step.Operand, method.Module.ResolveMethod) : null;
            var parameters = called?.GetParameters() ?? [];
            var taken = called is null ? Count($"{step.Code.StackBehaviourPop}")
                : parameters.Length + (called.IsStatic || step.Code == OpCodes.Newobj ? 0 : 1);
            if (taken > above)
            {
                return called is null
                    ? (TypeOfPlace(step, method), null)
                    : (parameters.ElementAtOrDefault(^(above + 1))?.ParameterType, called.Name);
            }

            if (step.Code.FlowControl == FlowControl.Throw)
                return default;

            var isVoid = called is MethodInfo { ReturnType.FullName: "System.Void" };
            above += (isVoid ? 0 : Count($"{step.Code.StackBehaviourPush}")) - taken;
        }
    }

    private static int SuccessorOf(Instruction step) => step.Next + (step.Code.FlowControl == FlowControl.Branch ? step.Operand : 0);

    /// <summary>How many values an instruction moves, by names such as Pop0, Popi and Push1_push1.</summary>
    private static int Count(string behaviour) => behaviour is "Pop0" or "Push0" ? 0 : behaviour.Split('_').Length;

    /// <summary>The type of the field or the variable that an instruction writes.</summary>
    private static Type? TypeOfPlace(Instruction step, MethodBase method) => step.Code switch
    {
        { OperandType: OperandType.InlineField } => Resolve(method, step.Operand, method.Module.ResolveField)?.FieldType,
        { Name: ['s', 't', 'l', 'o', 'c', '.', >= '0' and <= '9' and var digit] } => TypeOfVariable(method, digit - '0'),
        { Name: "stloc" or "stloc.s" } => TypeOfVariable(method, step.Operand),
        _ => null,
    };

    private static Type TypeOfVariable(MethodBase method, int index) => method.GetMethodBody()!.LocalVariables[index].LocalType;

    private static T Resolve<T>(MethodBase method, int token, Func<int, Type[]?, Type[]?, T> resolve) => resolve(
        token, method.DeclaringType?.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : null);
}
