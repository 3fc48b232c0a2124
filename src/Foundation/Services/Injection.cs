using System.Collections.Concurrent;
using System.Reflection;

namespace Benchside.Foundation;

/// <summary>Fills marked fields from the registry: the object's own class first, then its parents below the base.</summary>
internal static class Injection
{
    private static readonly ConcurrentDictionary<(Type, Type), FieldInfo[]> Fields = [];

    /// <returns>The services received, in the order of the fields; null where there was none.</returns>
    public static List<IDependency?> Fill(object target, Type stopAt)
    {
        var received = new List<IDependency?>();
        foreach (var field in Fields.GetOrAdd((target.GetType(), stopAt), Find))
        {
            var service = DependencyManager.Get(field.FieldType);
            field.SetValue(target, service);
            received.Add(service);
        }
        return received;
    }

    private static FieldInfo[] Find((Type Type, Type StopAt) asked)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var found = new List<FieldInfo>();
        for (Type? type = asked.Type; type is not null && type != asked.StopAt; type = type.BaseType)
            found.AddRange(type.GetFields(own).Where(field => field.IsDefined(typeof(GetDependencyAttribute))));
        return [.. found];
    }
}
