/*
 * Finds, without running anything, what takes each integer constant from the evaluation stack in
 * the compiled methods of an assembly. Read splits a body into steps keyed by byte offset, and
 * from each constant that is defined in T, FindTaker goes on until an instruction takes it. Of
 * keeps the constant only if the taker's type is exactly T. T needs int as its underlying type,
 * since a boxed int is unboxed as T.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Vantors.Game.Tests.ShippedContent;

/// <summary>Finds the constants of an enumeration that compiled code hands to a call, a member, a variable or its caller.</summary>
internal static class EnumsInCode
{
    private const BindingFlags Declared =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<short, OpCode> Codes =
        typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    /// <returns>Each constant, with the name of the method that it is handed to, if it is one.</returns>
    public static IEnumerable<(T Value, string? Method)> Of<T>(Assembly assembly, string? exceptNamespace = null) where T : struct, Enum =>
        from type in assembly.GetTypes()
        where exceptNamespace is null || type.Namespace?.StartsWith(exceptNamespace) != true
        from method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))
        let body = method.GetMethodBody()
        where body is not null
        let steps = Read(body.GetILAsByteArray()!)
        from start in steps.Values
        where start.Constant is { } number && Enum.IsDefined((T)(object)number)
        let taker = FindTaker(steps, start, method, body)
        where taker.Type == typeof(T)
        select ((T)(object)start.Constant!.Value, taker.Method);

    private static Dictionary<int, Step> Read(byte[] code)
    {
        var steps = new Dictionary<int, Step>();
        for (var at = 0; at < code.Length;)
        {
            var start = at;
            // 0xFE opens a two-byte code: 0xFE and 0x01 join to the short 0xFE01, the form in
            // which OpCode.Value holds it.
            var opCode = Codes[code[at] == 0xFE ? (short)(0xFE00 | code[at + 1]) : code[at]];
            at += opCode.Size;
            // The size must be exact, or the bytes after it are read as wrong instructions. A
            // switch with 3 targets takes 4 + 4 * 3 = 16 bytes.
            var (size, operand) = opCode.OperandType switch
            {
                OperandType.InlineNone => (0, 0),
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI => (1, (sbyte)code[at]),
                OperandType.ShortInlineVar => (1, code[at]),
                OperandType.InlineVar => (2, BitConverter.ToInt16(code, at)),
                OperandType.InlineI8 or OperandType.InlineR => (8, 0),
                OperandType.InlineSwitch => (4 + 4 * BitConverter.ToInt32(code, at), 0),
                _ => (4, BitConverter.ToInt32(code, at)),
            };
            at += size;
            steps[start] = new Step(opCode, operand, at);
        }

        return steps;
    }

    /// <summary>Follows the code until something takes the constant from the stack.</summary>
    private static (Type? Type, string? Method) FindTaker(Dictionary<int, Step> steps, Step start, MethodBase method, MethodBody body)
    {
        // Counts the values on top of the constant. With 1 above it, a static call that takes 2
        // reaches it, and it is parameter ^2, the first of the two.
        var above = 0;
        for (var step = steps[start.Next]; ; step = steps[step.Successor])
        {
            if (step.Code == OpCodes.Ret)
                return ((method as MethodInfo)?.ReturnType, null);

            var called = step.Code.FlowControl == FlowControl.Call ? Resolve(method, step.Operand, method.Module.ResolveMethod) : null;
            var parameters = called?.GetParameters() ?? [];
            // An instance call also takes its object from the stack, while newobj makes one. A
            // constant in the place of that object lies beyond the parameters, and so gets no
            // type.
            var taken = called is null ? Count($"{step.Code.StackBehaviourPop}")
                : parameters.Length + (called.IsStatic || step.Code == OpCodes.Newobj ? 0 : 1);
            if (taken > above)
            {
                return called is null
                    ? (TypeOfPlace(step, method, body), null)
                    : (parameters.ElementAtOrDefault(^(above + 1))?.ParameterType, called.Name);
            }

            if (step.Code.FlowControl == FlowControl.Throw)
                return default;

            var isVoid = called is MethodInfo { ReturnType.FullName: "System.Void" };
            // The push name of a call counts as 1 even if the call returns nothing, so void is
            // handled apart.
            above += (isVoid ? 0 : Count($"{step.Code.StackBehaviourPush}")) - taken;
        }
    }

    /// <summary>How many values an instruction moves, by names such as Pop0, Popi and Push1_push1.</summary>
    private static int Count(string behaviour) => behaviour is "Pop0" or "Push0" ? 0 : behaviour.Split('_').Length;

    /// <summary>The type of the field or the variable that an instruction writes.</summary>
    private static Type? TypeOfPlace(Step step, MethodBase method, MethodBody body) => step.Code switch
    {
        { OperandType: OperandType.InlineField } => Resolve(method, step.Operand, method.Module.ResolveField)?.FieldType,
        { Name: ['s', 't', 'l', 'o', 'c', '.', >= '0' and <= '9' and var digit] } => body.LocalVariables[digit - '0'].LocalType,
        { Name: "stloc" or "stloc.s" } => body.LocalVariables[step.Operand].LocalType,
        _ => null,
    };

    /// <summary>
    /// Tokens in generic code resolve only with the type arguments around them. Constructors do not
    /// support GetGenericArguments, hence the check of IsGenericMethod.
    /// </summary>
    private static T Resolve<T>(MethodBase method, int token, Func<int, Type[]?, Type[]?, T> resolve) => resolve(
        token, method.DeclaringType?.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : null);

    private readonly record struct Step(OpCode Code, int Operand, int Next)
    {
        /// <summary>
        /// Only unconditional jumps are followed; a conditional one falls through. Operand counts
        /// from Next, so 5 with Next at 12 leads to 17.
        /// </summary>
        public int Successor => Code.FlowControl == FlowControl.Branch ? Next + Operand : Next;

        /// <summary>
        /// The order matters: "ldc.i4.s" also fits the pattern with one last character, which would
        /// make it 's' - '0' = 67.
        /// </summary>
        public int? Constant => Code.Name switch
        {
            "ldc.i4" or "ldc.i4.s" => Operand,
            "ldc.i4.m1" => -1,
            ['l', 'd', 'c', '.', 'i', '4', '.', var digit] => digit - '0',
            _ => null,
        };
    }
}
