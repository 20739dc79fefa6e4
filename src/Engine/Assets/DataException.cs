namespace Vantors.Engine.Assets;

/// <summary>A text is no JSON, or does not fit the record that it is read into. The message names the member.</summary>
public sealed class DataException(string problem, string member = "", Exception? cause = null)
    : FormatException(member.Length == 0 ? problem : $"{member}: {problem}", cause)
{
    /// <summary>The same fault as seen from one level further out: a member's name, or an index in brackets.</summary>
    internal DataException Within(string step) =>
        new(problem, member.Length == 0 || member[0] == '[' ? step + member : $"{step}.{member}", InnerException);
}
