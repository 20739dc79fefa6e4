using System.Reflection;
using System.Runtime.ExceptionServices;

namespace Vantors.Engine.Objects;

/// <summary>Makes objects of types that are only known as type arguments.</summary>
internal static class Construct
{
    /// <summary>Like "new T()", which would hide the constructor's exception inside one that says nothing.</summary>
    public static T New<T>() where T : new()
    {
        try
        {
            return new T();
        }
        catch (TargetInvocationException wrapper) when (wrapper.InnerException is { } cause)
        {
            ExceptionDispatchInfo.Throw(cause);
            throw;
        }
    }
}
