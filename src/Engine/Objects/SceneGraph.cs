using Vantors.Engine.Storage;

namespace Vantors.Engine.Objects;

/// <summary>The state behind <see cref="Scene"/>: the object tree, what is about to leave it, and the scene that comes next.</summary>
internal sealed class SceneGraph
{
    private readonly Queue<SceneObject> _doomedObjects = [];
    private readonly Queue<Behaviour> _doomedBehaviours = [];
    private readonly Queue<(string Key, Template Template, TaskCompletionSource Done)> _changes = [];
    private CancellationTokenSource _alive = new();
    private int _lastId;

    public string Key { get; private set; } = "";

    public CancellationToken Alive => _alive.Token;

    public List<SceneObject> Roots { get; } = [];

    /// <summary>Scratch space for walks over the tree that run callbacks on their way.</summary>
    public List<SceneObject> VisitStack { get; } = [];

    public int NextId() => ++_lastId;

    public void RemoveLater(SceneObject doomed) => _doomedObjects.Enqueue(doomed);

    public void RemoveLater(Behaviour doomed) => _doomedBehaviours.Enqueue(doomed);

    public Task ChangeLater(string key, Template template)
    {
        var done = new TaskCompletionSource();
        _changes.Enqueue((key, template, done));
        return done.Task;
    }

    public void RemoveDestroyed()
    {
        while (_doomedBehaviours.Count + _doomedObjects.Count > 0)
        {
            if (_doomedBehaviours.TryDequeue(out var behaviour))
            {
                behaviour.FinishDestruction();
                behaviour.Object.Detach(behaviour);
            }
            else
            {
                _doomedObjects.Dequeue().FinishDestruction();
            }
        }
    }

    public void ChangeSceneIfAsked()
    {
        if (!_changes.TryDequeue(out var change))
            return;

        EndScene(keepSurvivors: true);
        Run.State<SaveStore>().Flush();
        _alive = new CancellationTokenSource();
        Key = change.Key;
        try
        {
            SceneObject.Build(change.Template.Name, parent: null, change.Template.BuildInto);
        }
        catch (Exception exception)
        {
            change.Done.SetException(exception);
            return;
        }

        change.Done.SetResult();
    }

    public void EndScene(bool keepSurvivors)
    {
        _alive.Cancel();

        // A teardown, or a task that ends with the scene, may itself leave new objects behind.
        Predicate<SceneObject> leaves = root => !(keepSurvivors && root.SurvivesSceneChange);
        do
        {
            var leaving = Roots.FindAll(leaves);
            leaving.ForEach(root => root.Doom());
            leaving.ForEach(root => root.FinishDestruction());
            RemoveDestroyed();
            Run.State<WaitQueue>().UnwindAbandoned();
        }
        while (Roots.Exists(leaves));
    }

    public void Tell(Action<Behaviour> news) => Scene.FindAll<Behaviour>().Where(behaviour => behaviour.IsRunning).ToList().ForEach(news);
}
