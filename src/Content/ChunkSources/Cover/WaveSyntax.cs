using Vantors.Content.Gadgets;
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelContent.Chunks.Kinds.Cover;

namespace Vantors.Content.ChunkSources.Cover;

/// <summary>Reads [when, where, count, { ... }] into a spawn point and the trigger that starts it.</summary>
internal sealed class WaveSyntax(Route route, NodeTree tree, CoverModeExtensionData level)
{
    /// <summary>At the picture's far edge, and near enough to be worth a shot.</summary>
    private const float Behind = 14;

    /// <summary>Waves from behind share a hatch that is this near to their place.</summary>
    private const float HatchReach = 4;

    private const string ArmoredPoint = "ArmoredSpawnPoint";

    /// <summary>Across the whole road, and thick enough for a slow frame.</summary>
    private static readonly Vector3 TriggerSize = new(1, 6, 12);

    /// <summary>By how much chasers outrun the hostage.</summary>
    private static readonly Vector2 Lead = new(0.4f, 1.2f);

    private readonly Dictionary<float, SourceNode> _triggers = [];
    private readonly List<(float Distance, SourceNode Node)> _hatches = [];

    /// <summary>Each is the template "Runners/..." of that name.</summary>
    private enum Kind
    {
        Enemy,
        Armored,
        Strong,
        Simple,
    }

    public List<Wave> Waves { get; } = [];

    public void Read(SourceValue wave)
    {
        if (wave.Items is not [var when, var where, var count, .. { Count: <= 1 } more])
            throw wave.Expected("[when, where, count], then perhaps { ... }");

        // A route's group can so leave a wave to its levels.
        if (!count.IsNull)
            Properties.Use(more.FirstOrDefault() ?? wave.Empty, options => Add(when, where, count, options));
    }

    /// <summary>One trigger serves all who start at the same distance.</summary>
    public SourceNode TriggerAt(float distance, SourcePlace cause)
    {
        if (distance < 2 || distance > route.Length - 2)
            throw cause.Error($"the hostage never runs past {distance:0.#} m: that needs 2 to {route.Length - 2:0.#}");
        if (_triggers.TryGetValue(distance, out var trigger))
            return trigger;

        var pose = route.Bend(new(Vector3.Right * (distance + TriggerSize.X / 2), default));
        trigger = _triggers[distance] = tree.AddDerived(cause, null, pose, "trigger");
        level.SpawnTriggers.Add(new SpawnTriggerData(trigger.Id, TriggerSize));
        return trigger;
    }

    /// <summary>Chunks store a template's place in the cover mode's links.</summary>
    private static ushort NumberOf(Kind kind, SourcePlace cause)
    {
        var (key, links) = ($"Runners/{kind}", Asset.Require<CoverModeLinks>(CoverModeLinks.Key));
        var chaser = Asset.Require<Template>(key);
        return links.EnemyPrefabs.Contains(chaser)
            ? (ushort)links.GetEnemyPrefabId(chaser)
            : throw cause.Error($"{CoverModeLinks.Key} has no \"{key}\" among its enemyPrefabs");
    }

    private void Add(SourceValue when, SourceValue where, SourceValue count, Properties options)
    {
        var kind = options["kind"]?.Constant<Kind>() ?? Kind.Enemy;
        var abreast = options["abreast"]?.Count ?? 1;
        if (count.Count % abreast != 0)
            throw count.Expected($"a multiple of {abreast}");

        var point = AddPoint(where, when.Number, kind == Kind.Armored ? ArmoredPoint : null);
        Waves.Add(new Wave(when.Number, point));
        level.SpawnPoints.Add(new SpawnPointData(
            point.Id,
            NumberOf(kind, options.Place),
            (ushort)(count.Count / abreast),
            options["every"]?.Positive ?? 0.35f,
            TriggerAt(when.Number, when.Place).Id,
            options["speed"]?.Range ?? new Vector2(level.AgentSpeed) + Lead,
            abreast,
            ArmoredHealth: 0,
            kind == Kind.Armored ? SpawnPointType.Armored : SpawnPointType.Default,
            options["steady"]?.Flag ?? false));
        if (options["onePath"]?.Flag == true)
            level.SpawnPath.Add(point.Id);
    }

    private SourceNode AddPoint(SourceValue where, float when, string? template)
    {
        if (where.Content is string label)
        {
            var node = label == "behind" ? HatchAt(when - Behind, where.Place) : tree.Root.Labels.Find(where);
            var inside = node.Object.Get<RunnerDoor>()?.Inside ?? Vector3.Zero;
            return tree.AddDerived(where.Place, template, new NodePose(inside, default), "wave", under: node);
        }

        var position = route.Place(where.Content is List<SourceValue> and [var x, var z] ? new(x.Number, 0, z.Number) : where.Vector);
        var toHostage = route.Place(when) - position;
        return tree.AddDerived(where.Place, template, new NodePose(position, Vector3.Up * Mathx.Atan2(toHostage.X, toHostage.Z)), "wave");
    }

    /// <summary>The camera looks far down the road, so nobody can just appear on it.</summary>
    private SourceNode HatchAt(float distance, SourcePlace cause)
    {
        if (_hatches.Find(hatch => Math.Abs(hatch.Distance - distance) <= HatchReach).Node is { } near)
            return near;

        var pose = route.Bend(new(Vector3.Right * distance, Vector3.Forward * route.At(distance).Slope));
        _hatches.Add((distance, tree.AddDerived(cause, nameof(RunnerHatch), pose)));
        return _hatches[^1].Node;
    }

    public readonly record struct Wave(float When, SourceNode Point);
}
