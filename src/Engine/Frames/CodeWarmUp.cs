using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vantors.Engine.Frames;

/// <summary>Compiles code on a spare core before it is first called, so that the first shot, fall or blast holds up no frame.</summary>
public static class CodeWarmUp
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>Begins with the engine and its solver, and goes on to the game. None of the code is run.</summary>
    public static void Start(params Assembly[] game)
    {
        Assembly[] assemblies = [typeof(Run).Assembly, typeof(Jitter2.World).Assembly, .. game];
        if (Environment.ProcessorCount > 1)
            new Thread(() => Array.ForEach(assemblies, Compile)) { Name = nameof(CodeWarmUp), IsBackground = true }.Start();
    }

    private static void Compile(Assembly assembly)
    {
        try
        {
            foreach (var method in assembly.GetTypes().SelectMany(MethodsOf))
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
        catch (Exception exception)
        {
            // The log belongs to the main thread. What was not reached is compiled at its first call.
            Console.Error.WriteLine($"The warm-up of {assembly.GetName().Name} stopped early: {exception.Message}");
        }
    }

    private static IEnumerable<MethodBase> MethodsOf(Type type) => type.GetMethods(Declared)
        .Concat<MethodBase>(type.GetConstructors(Declared))
        .Where(method => !method.ContainsGenericParameters && method.GetMethodBody() is not null);
}
