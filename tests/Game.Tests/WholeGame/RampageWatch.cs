using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.State;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Measures how a destroy-boss level shows its giant, its hostage and its traps, and notes what comes to pass in it.</summary>
internal sealed class RampageWatch : IOnlooker
{
    /// <summary>In a trap's own space: about the middle of what stands beside the road.</summary>
    private static readonly Vector3 Body = new(1, 3.5f, 6.5f);

    private readonly Dictionary<SceneObject, float> _trapsSeen = [];
    private readonly DrawList _picture = new();
    private DestroyBossEnemy? _giant;
    private List<Behaviour> _parts = [];

    /// <summary>The game seconds for which each trap was in the picture before the giant was level with it.</summary>
    public Dictionary<SceneObject, float> Warnings { get; } = [];

    /// <summary>The states that the giant was in, and the behaviours that ran in its level.</summary>
    public HashSet<Type> Occurred { get; } = [];

    public int SweptChasers { get; private set; }

    /// <summary>Frames of the chase, the intro's too, in which the top of the giant's head or the hostage was out of the picture.</summary>
    public int FramesAmiss { get; private set; }

    /// <summary>The most game seconds on end for which dust, smoke or fire covered the hostage.</summary>
    public float LongestVeil { get; private set; }

    private float Veil { get; set => LongestVeil = MathF.Max(LongestVeil, field = value); }

    public void Frame(Run run, Action step)
    {
        step();
        if (Scene.FindFirst<DestroyBossEnemy>() is not { StateMachine.State: { } state } giant)
            return;

        if (giant != _giant)
            Meet(giant);
        Occurred.Add(state.GetType());
        Occurred.UnionWith(_parts.Where(part => part.IsRunning).Select(part => part.GetType()));
        if (!giant.IsChasing)
            return;

        var (camera, hostage, head) = (Data.SceneLinks.MainCamera, giant.Chunk.Agent.Hostage, giant.Enemy.Skin.Body.HeadCollider.Bounds);
        FramesAmiss += camera.Sees(hostage.Center) && camera.Sees(head.Center with { Y = head.Max.Y }) ? 0 : 1;
        Veil = IsVeiled(camera, hostage.Center) ? Veil + Time.Delta : 0;
        foreach (var trap in _parts.OfType<DestroyBossDamager>())
            Watch(trap.Object, camera, giant);
    }

    private void Meet(DestroyBossEnemy giant)
    {
        _giant = giant;
        _parts = giant.Chunk.Object.GetAllInChildren<Behaviour>(includeInactive: true);
        EventBus.AddListener<EnemyDownEvent>(
            down => SweptChasers += down.DamageCause == DamageCause.Sweep ? 1 : 0, giant.Alive);
    }

    private void Watch(SceneObject trap, Camera camera, DestroyBossEnemy giant)
    {
        if (trap.InverseTransformPoint(giant.Object.Position).X < 0)
            _trapsSeen[trap] = _trapsSeen.GetValueOrDefault(trap) + (camera.Sees(trap.TransformPoint(Body)) ? Time.Delta : 0);
        else if (_trapsSeen.TryGetValue(trap, out var seconds))
            Warnings.TryAdd(trap, seconds);
    }

    /// <summary>Whether the puffs on the line of sight let less than half of a point through.</summary>
    private bool IsVeiled(Camera camera, Vector3 point)
    {
        _picture.CollectWorld(View.Of(camera));
        var (sight, clearness) = (point - camera.Object.Position, 1f);
        for (var i = 0; i < _picture.Sprites.Count; i++)
        {
            var puff = _picture.Sprites[i];
            var way = puff.Center - camera.Object.Position;
            var isAcross = way.Length() < sight.Length() && Vector3.Cross(way, sight.Normalized).Length() < puff.Up.Length();
            if (isAcross && puff.Shape is SpriteShape.Puff or SpriteShape.Fire)
                clearness *= 1 - puff.Color.A;
        }

        return clearness < 0.5f;
    }
}
