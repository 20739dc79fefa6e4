using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vantors.Engine.Frames;

/// <summary>Compiles code on a spare core before it is first called, so that the first shot, fall or blast holds up no frame.</summary>
public static class CodeWarmUp
{
    internal const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>A compiled method takes about a kilobyte, so what only the build or a developer runs is left out.</summary>
    private static readonly string[] IdleNamespaces = [".Synthesis", ".Content.Audio", ".ChunkSources", ".Debugging", ".SoftBodies"];

    /// <summary>Every record has these, and few use them.</summary>
    private static readonly string[] RecordMembers =
        ["ToString", "PrintMembers", "Equals", "GetHashCode", "op_Equality", "op_Inequality", "get_EqualityContract", "Deconstruct"];

    /// <summary>Begins with the engine and its solver, and goes on to the game. None of the code is run.</summary>
    public static void Start(params Assembly[] game)
    {
        var isCompiledAlready = !RuntimeFeature.IsDynamicCodeSupported;
        Assembly[] assemblies = [typeof(Run).Assembly, typeof(Jitter2.World).Assembly, .. game];
        if (!isCompiledAlready && Environment.ProcessorCount > 1)
            new Thread(() => Array.ForEach(assemblies, Compile)) { Name = nameof(CodeWarmUp), IsBackground = true }.Start();
    }

    private static void Compile(Assembly assembly)
    {
        try
        {
            var seen = new HashSet<MethodBase>();
            var waiting = new Stack<MethodBase>(assembly.GetTypes().Where(IsUsedInPlay).SelectMany(MethodsOf));
            while (waiting.TryPop(out var method))
            {
                if (method.GetMethodBody() is not { } body)
                    continue;

                RuntimeHelpers.PrepareMethod(method.MethodHandle);
                foreach (var generic in GenericCode.UsedIn(body, method).Where(seen.Add))
                    waiting.Push(generic);
            }
        }
        catch (Exception exception)
        {
            // The log belongs to the main thread. What was not reached is compiled at its first call.
            Console.Error.WriteLine($"The warm-up of {assembly.GetName().Name} stopped early: {exception.Message}");
        }
    }

    private static IEnumerable<MethodBase> MethodsOf(Type type) => type.GetMethods(Declared)
        .Concat<MethodBase>(type.GetConstructors(Declared))
        .Where(method => !method.ContainsGenericParameters && !IsRecordMember(method));

    private static bool IsRecordMember(MethodBase method) =>
        RecordMembers.Contains(method.Name) && method.IsDefined(typeof(CompilerGeneratedAttribute));

    private static bool IsUsedInPlay(Type type) => !IdleNamespaces.Any(idle => type.Namespace?.Contains(idle) == true);
}
