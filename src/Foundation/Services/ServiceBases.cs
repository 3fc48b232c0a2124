using System.Collections;

namespace Benchside.Foundation;

/// <summary>
/// Base of scene components that take part in injection: modules, screens, popups, 3D parts. It registers itself when
/// created; screens, popups and the scene's loader override that, since their modules register them.
/// </summary>
public abstract class VarnoBehaviour : Component, IDependency
{
    public virtual void OnRegisterDependency() { }

    public virtual void InitDependency() => Injection.Fill(this, typeof(VarnoBehaviour));

    public virtual void ResetDependency() { }

    protected override void OnCreated() => DependencyManager.RegisterWorldObject(this);

    public virtual IEnumerator Init() { yield break; }

    /// <summary>Runs <see cref="Init"/> without injection.</summary>
    public void AutoInit() => StartRoutine(Init());

    protected static T? RequestDependency<T>() where T : class => DependencyManager.Get<T>();
}

/// <summary>Base of services that outlive scenes, every <c>Manager_</c> and configuration among them.</summary>
public abstract class VarnoScriptable : IDependency
{
    public virtual void OnRegisterDependency() { }

    /// <summary>A field that can't be null must find its service: otherwise the scene doesn't start.</summary>
    public virtual void InitDependency() => Injection.Fill(this, typeof(VarnoScriptable), isStrict: true);

    public virtual void ResetDependency() { }

    public virtual IEnumerator Init() { yield break; }

    protected static T? RequestDependency<T>() where T : class => DependencyManager.Get<T>();
}

/// <summary>Base of plain objects that use services without being one. They are injected while they are constructed.</summary>
public abstract class VarnoClass : IDependency
{
#pragma warning disable CA2214 // Injection before the subclass constructs itself is what this base is for.
    protected VarnoClass()
    {
        InitDependency();
        Init_NoAsync();
    }
#pragma warning restore CA2214

    public virtual void OnRegisterDependency() { }

    public virtual void InitDependency() => Injection.Fill(this, typeof(VarnoClass));

    public virtual void ResetDependency() { }

    public virtual void Init_NoAsync() { }

    public virtual IEnumerator Init() { yield break; }
}
