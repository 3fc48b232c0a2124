using System.Collections.Concurrent;
using System.Reflection;

namespace Benchside.Foundation;

/// <summary>Fills marked fields from the registry: the object's own class first, then its parents below the base.</summary>
internal static class Injection
{
    private static readonly ConcurrentDictionary<(Type, Type), Field[]> Fields = [];

    private sealed record Field(FieldInfo Info, bool IsNullable);

    /// <param name="isStrict">A service that is missing for a field that can't be null is a fault of the wiring.</param>
    /// <exception cref="InvalidOperationException">Strict, and a service is missing.</exception>
    public static void Fill(object target, Type stopAt, bool isStrict = false)
    {
        foreach (var (field, isNullable) in Fields.GetOrAdd((target.GetType(), stopAt), Find))
        {
            var service = DependencyManager.Get(field.FieldType);
            if (service is null && isStrict && !isNullable)
                throw new InvalidOperationException($"{target.GetType().Name} needs {field.FieldType.Name}, which this scene doesn't have");
            field.SetValue(target, service);
        }
    }

    private static Field[] Find((Type Type, Type StopAt) asked)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var found = new List<FieldInfo>();
        for (Type? type = asked.Type; type is not null && type != asked.StopAt; type = type.BaseType)
            found.AddRange(type.GetFields(own).Where(field => field.IsDefined(typeof(GetDependencyAttribute))));
        var nullability = new NullabilityInfoContext();
        return [.. found.Select(field => new Field(field, nullability.Create(field).ReadState == NullabilityState.Nullable))];
    }
}
