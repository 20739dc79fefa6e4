using Vantors.Game.LevelContent.Chunks;

namespace Vantors.Content.ChunkSources;

/// <summary>Unfolds a source's nodes, groups and repeats into the objects of a chunk file, in the order of writing.</summary>
internal sealed class NodeTree(SourceLibrary library, ChunkPrefabConfig templates, SceneObject stage)
{
    private const int DeepestNesting = 32;

    private readonly ILookup<string, ushort> _templateIds =
        templates.Prefabs.ToLookup(row => AssetKey.NameOf(row.Reference), row => row.Id);

    public ChunkFile File { get; } = new();

    /// <summary>Listed by id.</summary>
    public List<SourceNode> Nodes { get; } = [];

    /// <summary>Adds the root, made from a template or empty, and everything below it.</summary>
    public void AddRoot(Properties file, SourceValue? template)
    {
        var root = Create(file, "root", template is null ? default : TemplateId(template), parent: null, new LabelScope());
        Record(root, default, Vector3.One);
        AddChildren(file["children"], root, root.Labels, depth: 1);
    }

    /// <summary>Euler degrees as the file holds them: within one turn, in tenths.</summary>
    public static Vector3 Stored(Vector3 angles) => new(Stored(angles.X), Stored(angles.Y), Stored(angles.Z));

    private static float Stored(float angle) =>
        MathF.Round(Mathx.Repeat(angle, 360) * ChunkTransformData.RotationMultiplier) / ChunkTransformData.RotationMultiplier % 360;

    private static NodePose ReadPose(Properties node, SceneObject parent)
    {
        var position = node["at"]?.Vector ?? Vector3.Zero;
        var inChunk = parent.TransformPoint(position);
        var outward = Mathx.Atan2(inChunk.X, inChunk.Z) - parent.EulerAngles.Y;
        var yaw = node["yaw"] switch
        {
            null => 0,
            { Content: "out" } => outward,
            { Content: "in" } => outward + 180,
            { Content: float degrees } => degrees,
            var other => throw other.Expected("degrees, \"out\" or \"in\""),
        };
        return new NodePose(position, (node["rot"]?.Vector ?? Vector3.Zero) + Vector3.Up * yaw);
    }

    private static SourceValue Fill(SourceValue group, Properties user) =>
        Properties.Read(group, properties => properties.Required("children").Filled(Arguments(properties, user["with"]), user.Place));

    private static Dictionary<string, SourceValue> Arguments(Properties group, SourceValue? given)
    {
        var arguments = new Dictionary<string, SourceValue>(group["params"]?.Members ?? []);
        foreach (var (name, value) in given?.Members ?? [])
        {
            arguments[name] = arguments.ContainsKey(name)
                ? value
                : throw value.Place.Error($"the group has no parameter \"{name}\", only: {string.Join(", ", arguments.Keys)}");
        }

        return arguments;
    }

    private void AddChildren(SourceValue? children, SourceNode parent, LabelScope labels, int depth)
    {
        foreach (var source in (children?.Items ?? []).Select(NodeSyntax.Expand).OfType<SourceValue>())
        {
            if (depth > DeepestNesting)
                throw (source.Place with { UsedAt = null }).Error("nodes are nested too deeply; does a group use itself?");

            var node = new Properties(source);
            foreach (var pose in NodeSyntax.Copies(ReadPose(node, parent.Object), node["repeat"]))
                AddCopy(node, pose, parent, labels, depth);
        }
    }

    private void AddCopy(Properties properties, NodePose pose, SourceNode parent, LabelScope labels, int depth)
    {
        var use = properties["use"];
        var group = use is null ? null : library.FindGroup(use.Text);

        // The number keeps apart the paths by which the health of armored enemies is saved.
        var name = properties["name"]?.Text ?? (use is null || group is not null ? $"{use?.Text ?? "group"} {Nodes.Count}" : use.Text);
        var node = Create(properties, name, use is null || group is not null ? default : TemplateId(use), parent, labels);
        Record(node, pose, properties["scale"]?.Scale ?? Vector3.One);
        if (properties["id"] is { } label)
            labels.Add(label, node);

        if (group is not null)
            AddChildren(Fill(group, properties), node, new LabelScope(labels), depth + 1);
        AddChildren(properties["children"], node, labels, depth + 1);
    }

    private SourceNode Create(Properties properties, string name, ushort templateId, SourceNode? parent, LabelScope labels)
    {
        if (Nodes.Count == ChunkFile.MostObjects)
            throw properties.Place.Error($"a chunk has at most {ChunkFile.MostObjects} objects");

        var under = parent?.Object ?? stage;
        var instance = templateId == 0 ? new SceneObject(name, under) : Instantiate(templateId, under, properties.Place);
        var node = new SourceNode((ushort)Nodes.Count, instance, properties, labels);
        Nodes.Add(node);
        File.Objects.Add(new ChunkTransformData { Id = node.Id, Name = name, PrefabId = templateId });
        if (parent is not null)
            File.Hierarchy.Add(new ChunkHierarchyData(node.Id, parent.Id));
        return node;
    }

    private void Record(SourceNode node, NodePose pose, Vector3 scale)
    {
        // Millimetres are fine enough, and leave none of the noise that turning puts into the last digits.
        var position = Vector3.Round(pose.Position * 1000) / 1000 + Vector3.Zero;
        File.Objects[node.Id] = File.Objects[node.Id] with { Position = position, Rotation = Stored(pose.Angles), Scale = scale };
        File.Objects[node.Id].GetTransformData(node.Object);
    }

    private SceneObject Instantiate(ushort templateId, SceneObject parent, SourcePlace place)
    {
        try
        {
            return templates.InstantiatePrefab(templateId, parent)!;
        }
        catch (Exception exception)
        {
            throw place.Error($"template {templateId} cannot be built: {exception.Message}");
        }
    }

    private ushort TemplateId(SourceValue name) => _templateIds[name.Text].ToList() switch
    {
        [var id] => id,
        [] => throw name.Place.Error($"\"{name.Text}\" is neither a group nor a template of {ChunkPrefabConfig.Key}"),
        _ => throw name.Place.Error($"{ChunkPrefabConfig.Key} has several templates named \"{name.Text}\""),
    };
}
