using System.Collections;

namespace Benchside.Foundation;

/// <summary>A service that the registry knows, injects and initialises at every scene start.</summary>
public interface IDependency
{
    /// <summary>Runs when the scene's loader registers the service, before any injection.</summary>
    void OnRegisterDependency();

    /// <summary>Fills the fields marked with <see cref="GetDependencyAttribute"/>.</summary>
    void InitDependency();

    void ResetDependency();

    /// <summary>The service's initialisation; it may take several frames, and the next service waits for it.</summary>
    IEnumerator Init();
}

/// <summary>A field that the registry fills with the first service of the field's class. In a manager only a nullable field may stay without.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class GetDependencyAttribute : Attribute;
