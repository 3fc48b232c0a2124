namespace Benchside.Engine;

/// <summary>
/// One thing of a scene: a name, a place in the tree, and components that give it looks and behaviour.
/// It comes alive when it joins a living parent, and never comes back once destroyed.
/// </summary>
public sealed partial class SceneObject(string name = "")
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;

    public string Name { get; set; } = name;

    /// <summary>Marks a part that code looks for in a template, whatever its name; "" for none.</summary>
    public string Tag { get; set; } = "";

    public SceneObject? Parent { get; private set; }

    /// <summary>In display order: later children lie on top.</summary>
    public IReadOnlyList<SceneObject> Children => _children;

    public IReadOnlyList<Component> Components => _components;

    /// <summary>The stage it lives on; null until it joins one and after it was destroyed.</summary>
    public Stage? Stage { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Its own switch. A hidden parent hides it all the same: see <see cref="ActiveInTree"/>.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value)
                return;
            _active = value;
            OnTreeChanged();
            RefreshEnabled();
        }
    }

    /// <summary>True when it lives and neither it nor a parent is switched off.</summary>
    public bool ActiveInTree
    {
        get
        {
            if (Stage is null)
                return false;
            for (var o = this; o is not null; o = o.Parent)
                if (!o._active)
                    return false;
            return true;
        }
    }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null)
                return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
            Parent.OnTreeChanged();
        }
    }

    /// <summary>Adds a child on top, or moves it here from another parent.</summary>
    public SceneObject Add(SceneObject child) => Insert(_children.Count, child);

    public SceneObject Insert(int index, SceneObject child)
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        ObjectDisposedException.ThrowIf(child.IsDestroyed, child);
        if (child.Parent is { } old)
        {
            int at = old._children.IndexOf(child);
            old._children.RemoveAt(at);
            old.OnTreeChanged();
            if (old == this && at < index)
                index--;
        }
        child.Parent = this;
        _children.Insert(Math.Clamp(index, 0, _children.Count), child);
        OnTreeChanged();
        if (Stage is null)
            return child;
        if (child.Stage is null)
            Stage.Join(child);
        else
            child.RefreshEnabled();
        return child;
    }

    public T Add<T>(T component) where T : Component
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        if (component.HasObject)
            throw new InvalidOperationException($"{component.GetType().Name} lies on {component.Object.Name} already");
        component.Object = this;
        _components.Add(component);
        if (Stage is not null)
        {
            component.Create();
            component.Refresh(ActiveInTree);
        }
        return component;
    }

    /// <summary>Ends it with all below it. References to it stay, but count as absent (<see cref="Existence.Exists(SceneObject?)"/>).</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        foreach (var component in _components.ToArray())
            component.Refresh(false);
        foreach (var child in _children.ToArray())
            child.Destroy();
        foreach (var component in _components.ToArray())
            component.End();
        Parent?._children.Remove(this);
        Parent?.OnTreeChanged();
        Stage = null;
    }

    public void DestroyChildren()
    {
        foreach (var child in _children.ToArray())
            child.Destroy();
    }

    /// <summary>The first component here that is a <typeparamref name="T"/>, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>The nearest component of that kind here or above, or null.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var o = this; o is not null; o = o.Parent)
            if (o.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>All components of that kind here and below, in display order, parents first.</summary>
    public List<T> All<T>(bool hiddenToo = true) where T : class
    {
        var found = new List<T>();
        Collect(found, hiddenToo);
        return found;
    }

    private void Collect<T>(List<T> found, bool hiddenToo) where T : class
    {
        if (!_active && !hiddenToo)
            return;
        foreach (var component in _components)
            if (component is T match)
                found.Add(match);
        foreach (var child in _children)
            child.Collect(found, hiddenToo);
    }

    /// <summary>The first object with that name here or below, in display order; null when there is none.</summary>
    public SceneObject? Find(string name)
    {
        if (Name == name)
            return this;
        foreach (var child in _children)
            if (child.Find(name) is { } found)
                return found;
        return null;
    }

    internal void Create(Stage stage)
    {
        if (Stage is not null || IsDestroyed)
            return;
        Stage = stage;
        // Components may add further components and children while they are created.
        for (int i = 0; i < _components.Count; i++)
            _components[i].Create();
        for (int i = 0; i < _children.Count; i++)
            _children[i].Create(stage);
    }

    internal void RefreshEnabled()
    {
        if (Stage is { IsJoining: true })
            Stage.RefreshAfterJoining(this);
        else if (Stage is not null)
            RefreshEnabled(ActiveInTree);
    }

    internal void RefreshEnabled(bool active)
    {
        foreach (var component in _components.ToArray())
            component.Refresh(active);
        foreach (var child in _children.ToArray())
            if (child.Parent == this)
                child.RefreshEnabled(active && child._active);
    }

    /// <summary>Told when children come, go, move or are switched, so that the layout is done again.</summary>
    partial void OnTreeChanged();

    public override string ToString() => Name;
}
