namespace Vantors.Engine.Objects;

/// <summary>A named thing in the scene: it has a pose, ordered children, and behaviours that make it do something.</summary>
public sealed partial class SceneObject
{
    // Most bones have no behaviour and many objects no child: they share these, which stay empty.
    private static readonly List<SceneObject> NoChildren = [];
    private static readonly List<Behaviour> NoBehaviours = [];

    private List<SceneObject> _children = NoChildren;
    private List<Behaviour> _behaviours = NoBehaviours;
    private bool _isUnderConstruction;

    /// <summary>Makes an empty, active object at its parent's origin, on its parent's layer.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name, parent, underConstruction: false) { }

    private SceneObject(string name, SceneObject? parent, bool underConstruction)
    {
        Name = name;
        Id = Run.State<SceneGraph>().NextId();
        Parent = parent;
        Layer = parent?.Layer ?? 0;
        _isUnderConstruction = underConstruction;
        Exists = parent?.Exists ?? true;
        ActiveInScene = ShouldBeActive;
        Siblings.Add(this);
    }

    /// <summary>Counts up in the order of creation, so it can sort objects repeatably.</summary>
    public int Id { get; }

    public string Name { get; set; }

    /// <summary>The collision layer, 0 to 31.</summary>
    public int Layer
    {
        get;
        set
        {
            field = value;
            ReportMove();
        }
    }

    public string Tag { get; set; } = "";

    public SceneObject? Parent { get; private set; }

    /// <summary>The children in order. Destroyed ones stay listed until the end of the frame.</summary>
    public IReadOnlyList<SceneObject> Children => _children;

    /// <summary>The object's own switch; see <see cref="ActiveInScene"/> for its effect.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>True when this object and all its ancestors are switched on.</summary>
    public bool ActiveInScene { get; private set; }

    /// <summary>False from the moment that the object or an ancestor is told to go.</summary>
    public bool Exists { get; private set; }

    /// <summary>The names from the topmost ancestor down, as "a/b/c".</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (Siblings.Remove(this))
                Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
        }
    }

    /// <summary>Lets an object without a parent live on when the scene changes.</summary>
    public bool SurvivesSceneChange { get; set; }

    private List<SceneObject> Siblings => Parent?.OwnChildren ?? Run.State<SceneGraph>().Roots;

    private List<SceneObject> OwnChildren => _children == NoChildren ? _children = new(capacity: 2) : _children;

    private List<Behaviour> OwnBehaviours => _behaviours == NoBehaviours ? _behaviours = [] : _behaviours;

    private bool ShouldBeActive => ActiveSelf && !_isUnderConstruction && Parent?.ActiveInScene != false;

    /// <summary>
    /// Makes an object and lets <paramref name="build"/> fill it. Only then are the behaviours in it created, so each finds its
    /// fields set and its neighbours in place. A build that throws leaves nothing behind.
    /// </summary>
    public static SceneObject Build(string name, SceneObject? parent, Action<SceneObject> build)
    {
        var root = new SceneObject(name, parent, underConstruction: true);
        try
        {
            build(root);
        }
        catch
        {
            root.DestroyNow();
            throw;
        }

        root._isUnderConstruction = false;
        root.RefreshActivity();
        return root;
    }

    public SceneObject AddChild(string name, Vector3 localPosition = default, Vector3 localEulerAngles = default) =>
        new(name, this) { LocalPosition = localPosition, LocalEulerAngles = localEulerAngles };

    public T Add<T>() where T : Behaviour, new() => Add(Construct.New<T>());

    /// <summary>Attaches a behaviour. On an active object it is created and enabled within this call.</summary>
    public T Add<T>(T behaviour) where T : Behaviour
    {
        if (behaviour.Object is not null)
            throw new InvalidOperationException($"{behaviour} cannot be added to \"{Path}\" as well.");

        behaviour.Object = this;
        OwnBehaviours.Add(behaviour);
        behaviour.Refresh();
        return behaviour;
    }

    public void SetActive(bool active)
    {
        ActiveSelf = active;
        RefreshActivity();
    }

    /// <summary>Moves the object under another, or to the top for null, keeping either its world or its local pose.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose)
    {
        if (parent == Parent || !Exists)
            return;
        if (parent?.IsAtOrBelow(this) == true)
            throw new InvalidOperationException($"\"{Path}\" cannot become a child of \"{parent.Path}\".");

        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        Siblings.Remove(this);
        Parent = parent;
        Siblings.Add(this);
        MarkMoved();
        if (keepWorldPose)
            SetWorldPose(position, rotation, scale);

        if (parent?.Exists == false)
            Destroy();

        // Even if its activity stays the same: a callback may be moving it out of a branch that has not heard of a change yet.
        SpreadActivity();
        RefreshBehaviours();
    }

    public bool IsAtOrBelow(SceneObject ancestor) => this == ancestor || Parent?.IsAtOrBelow(ancestor) == true;

    public void SetLayerRecursively(int layer)
    {
        Layer = layer;
        foreach (var child in _children)
            child.SetLayerRecursively(layer);
    }

    /// <summary>Ends the object's waits and hides it from lookups at once, and removes it at the end of the frame.</summary>
    public void Destroy()
    {
        if (!Exists)
            return;

        Run.State<SceneGraph>().RemoveLater(this);
        Doom();
    }

    /// <summary>Destroys the object within this call.</summary>
    public void DestroyNow()
    {
        Doom();
        FinishDestruction();
    }

    public override string ToString() => Path;

    internal void Detach(Behaviour behaviour) => _behaviours.Remove(behaviour);

    /// <summary>Marks the object and all below it as dead, before any of them hears of it.</summary>
    internal void Doom()
    {
        if (!Exists)
            return;

        SpreadDeath();
        EndWaits();
    }

    internal void FinishDestruction()
    {
        SetActive(false);
        DestroyBehaviours();
        Siblings.Remove(this);
    }

    private void SpreadDeath()
    {
        Exists = false;
        foreach (var child in _children)
            child.SpreadDeath();
    }

    private void EndWaits()
    {
        VisitChildren(static child => child.EndWaits());
        for (var i = 0; i < _behaviours.Count; i++)
            _behaviours[i].EndWaits();
    }

    private void DestroyBehaviours()
    {
        for (var i = 0; i < _behaviours.Count; i++)
            _behaviours[i].FinishDestruction();
        VisitChildren(static child => child.DestroyBehaviours());

        // Whoever still holds one object, as a shared mesh's recipe may, must not keep its whole scene in memory.
        _children = NoChildren;
        _behaviours = NoBehaviours;
    }

    private void RefreshActivity()
    {
        if (ActiveInScene == ShouldBeActive)
            return;

        // The whole branch changes before any callback runs, so that callbacks see the final state of their neighbours.
        SpreadActivity();
        RefreshBehaviours();
    }

    private void SpreadActivity()
    {
        ActiveInScene = ShouldBeActive;
        foreach (var child in _children)
            child.SpreadActivity();
    }

    private void RefreshBehaviours()
    {
        for (var i = 0; i < _behaviours.Count; i++)
            _behaviours[i].Refresh();
        VisitChildren(static child => child.RefreshBehaviours());
    }

    /// <summary>Visits the present children, whatever the visits do to the list of children.</summary>
    private void VisitChildren(Action<SceneObject> visit)
    {
        var pending = Run.State<SceneGraph>().VisitStack;
        var first = pending.Count;
        pending.AddRange(_children);
        for (int i = first, end = pending.Count; i < end; i++)
            visit(pending[i]);
        pending.RemoveRange(first, pending.Count - first);
    }
}
