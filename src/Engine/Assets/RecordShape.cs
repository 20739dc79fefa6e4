using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json.Serialization;

namespace Vantors.Engine.Assets;

/// <summary>What a data file can set in a class, and how the class is made.</summary>
internal sealed class RecordShape
{
    private const BindingFlags OfInstance = BindingFlags.Public | BindingFlags.Instance;

    private static readonly ConcurrentDictionary<Type, RecordShape> Known = new();

    private readonly Type _type;
    private readonly ParameterInfo[] _parameters;
    private readonly Dictionary<string, Member> _members = new(StringComparer.OrdinalIgnoreCase);

    private RecordShape(Type type)
    {
        _type = type;
        _parameters = type.GetConstructors().Select(constructor => constructor.GetParameters()).MinBy(list => list.Length) ?? [];

        foreach (var field in type.GetFields(OfInstance).Where(field => !field.IsInitOnly))
            Add(field, field.FieldType, field.SetValue);
        foreach (var property in type.GetProperties(OfInstance).Where(property => property.SetMethod?.IsPublic == true))
            Add(property, property.PropertyType, property.SetValue);
        foreach (var parameter in _parameters)
            _members[Plain(parameter.Name!)] = new Member(parameter.Name!, parameter.ParameterType, Set: null, IsRequired: false);
    }

    public static RecordShape Of(Type type) => Known.GetOrAdd(type, static type => new RecordShape(type));

    public Member? Find(string name) => _members.GetValueOrDefault(Plain(name));

    public object Create(Dictionary<Member, object> values)
    {
        var arguments = Array.ConvertAll(_parameters, parameter => values.GetValueOrDefault(Find(parameter.Name!)!) ?? Absent(parameter));
        var record = Activator.CreateInstance(_type, arguments)!;
        foreach (var member in _members.Values)
        {
            if (values.TryGetValue(member, out var value))
                member.Set?.Invoke(record, value);
            else if (member.IsRequired)
                throw new DataException("is missing", member.Name);
        }

        return record;
    }

    private static string Plain(string name) => name.Replace("_", "");

    private static object? Absent(ParameterInfo parameter) =>
        parameter.HasDefaultValue ? parameter.DefaultValue
        : parameter.ParameterType.IsValueType ? Activator.CreateInstance(parameter.ParameterType)
        : throw new DataException("is missing", parameter.Name!);

    private void Add(MemberInfo member, Type type, Action<object, object> set)
    {
        var name = member.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? member.Name;
        _members[Plain(name)] = new Member(name, type, set, member.IsDefined(typeof(RequiredMemberAttribute)));
    }

    /// <summary>One settable thing; a constructor parameter has no setter.</summary>
    public sealed record Member(string Name, Type Type, Action<object, object>? Set, bool IsRequired);
}
