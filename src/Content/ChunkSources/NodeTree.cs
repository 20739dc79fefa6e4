/*
 * Builds the objects of a chunk and, in step with them, the records of its file. AddRoot has to
 * come first, since the other ways of adding hang their nodes below Root. Written nodes pass
 * through NodeSyntax for their members and copies, and AddCopy then creates each copy, records its
 * pose and goes down into its group and its children. An id is the node's index in both Nodes and
 * File.Objects, so the two lists must grow together. Measure runs the same path in a tree of its
 * own.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.LevelContent.Chunks;

namespace Vantors.Content.ChunkSources;

/// <summary>Unfolds a source's nodes, groups and repeats into the objects of a chunk file, in the order of writing.</summary>
internal sealed class NodeTree(SourceLibrary library, ChunkPrefabConfig templates, SceneObject stage)
{
    /// <summary>
    /// Children of the root have depth 1, so 32 levels pass and a node on the 33rd is refused. This
    /// is what ends a group that uses itself.
    /// </summary>
    private const int DeepestNesting = 32;

    /// <summary>
    /// A lookup accepts several rows of one name, where a dictionary would throw at once.
    /// TemplateId complains only when such a name is really used.
    /// </summary>
    private readonly ILookup<string, ushort> _templateIds =
        templates.Prefabs.ToLookup(row => AssetKey.NameOf(row.Reference), row => row.Id);

    public ChunkFile File { get; } = new();

    /// <summary>Listed by id.</summary>
    public List<SourceNode> Nodes { get; } = [];

    /// <summary>
    /// Throws until AddRoot has run.
    /// </summary>
    public SourceNode Root => Nodes[0];

    public SourceLibrary Library => library;

    /// <summary>Adds the root, made from a template or empty, and everything below it.</summary>
    public void AddRoot(Properties file, SourceValue? template = null, string name = "root")
    {
        // The root must be in Nodes before AddAll asks for Root. Its template is looked up among
        // the templates alone, so a group cannot serve as root, and it is recorded with the
        // default pose and a scale of 1.
        Record(Create(file, name, template is null ? default : TemplateId(template), parent: null, new LabelScope()), default, Vector3.One);
        AddAll(file["children"]);
    }

    /// <summary>Adds a list of nodes to the root.</summary>
    public void AddAll(SourceValue? nodes) => AddChildren(nodes, Root, Root.Labels, depth: 1);

    /// <summary>Adds a node and its copies to the root, each at the pose that <paramref name="bend"/> makes of the written one.</summary>
    public void AddBent(SourceValue written, Func<NodePose, NodePose> bend)
    {
        if (NodeSyntax.Expand(written) is not { } source)
            return;

        var node = new Properties(source);
        // The repeats are laid out first and each copy is bent by itself, so a straight row can
        // follow a curve. Bending the first pose and repeating it afterwards would give a straight
        // row again.
        foreach (var pose in NodeSyntax.Copies(ReadPose(node, Root.Object), node["repeat"]))
            AddCopy(node, bend(pose), Root, Root.Labels, depth: 1);
    }

    /// <summary>Adds what the compiler has worked out: a template or a group, or an empty node.</summary>
    public SourceNode AddDerived(SourcePlace cause, string? what, NodePose pose, string? name = null, SourceNode? under = null)
    {
        // A null "use" reads as absent in Properties, which makes an empty node. These members do
        // not go through NodeSyntax.Expand, which would drop such a node.
        Dictionary<string, SourceValue> members = new() { ["use"] = new(what, cause), ["name"] = new(name, cause) };
        return AddCopy(new Properties(new SourceValue(members, cause)), pose, under ?? Root, Root.Labels, depth: 1);
    }

    /// <summary>The box around a node's solid colliders, or else around its meshes, were it to stand at the origin.</summary>
    public Bounds Measure(SourceValue node)
    {
        // A separate tree keeps the trial's ids, labels and records out of this chunk. The node's
        // own "at", "yaw" and "repeat" still count towards the box.
        var trial = new NodeTree(library, templates, stage);
        trial.AddRoot(new Properties(node.Empty));
        trial.AddBent(node, pose => pose);
        // Triggers are left out because they are not solid. If no solid collider remains, the
        // meshes are measured instead.
        var solids = trial.Root.Object.GetAllInChildren<Collider>().Where(solid => !solid.IsTrigger).Select(solid => solid.Bounds).ToList();
        var looks = trial.Root.Object.GetAllInChildren<MeshRenderer>()
            .Select(look => look.Mesh!.Bounds.Transformed(look.Object.LocalToWorld));
        // The query over the meshes runs only now, so the trial objects must not be destroyed
        // before this line.
        var bounds = (solids.Count > 0 ? solids : looks).Aggregate(Bounds.Empty, (all, one) => all.Including(one));
        trial.Root.Object.DestroyNow();
        // A node whose "use" is null adds nothing to the trial and also ends here.
        return bounds.IsEmpty ? throw node.Place.Error("this has neither collider nor mesh to be measured by") : bounds;
    }

    /// <summary>Reads a group with its parameters filled in for <paramref name="user"/>.</summary>
    public static Properties Fill(SourceValue group, Properties user)
    {
        // The group's "params" hold the defaults, and the user's "with" replaces some of them.
        // "params" itself is then taken out of the body, so that it is neither filled nor refused
        // as an unknown member.
        var arguments = Arguments(new Properties(group), user["with"]);
        var body = group with { Content = group.Members.Where(member => member.Key != "params").ToDictionary() };
        return new Properties(body.Filled(arguments, user.Place));
    }

    /// <summary>Euler degrees as the file holds them: within one turn, in tenths.</summary>
    public static Vector3 Stored(Vector3 angles) => new(Stored(angles.X), Stored(angles.Y), Stored(angles.Z));

    /// <summary>
    /// The last remainder is needed because rounding can reach a full turn: in tenths, 359.97
    /// becomes 3599.7, then 3600, then 360, and is stored as 0.
    /// </summary>
    private static float Stored(float angle) =>
        MathF.Round(Mathx.Repeat(angle, 360) * ChunkTransformData.RotationMultiplier) / ChunkTransformData.RotationMultiplier % 360;

    /// <summary>
    /// Reads the pose relative to the parent, once for each written node and before its repeats.
    /// The parent must already stand in its place, or "out" and "in" would be measured from the
    /// wrong point.
    /// </summary>
    private static NodePose ReadPose(Properties node, SceneObject parent)
    {
        var position = node["at"]?.Vector ?? Vector3.Zero;
        var inChunk = parent.TransformPoint(position);
        // The direction from the origin to the node, seen from above, less the parent's own yaw
        // because the result is relative to the parent. Below an unturned parent at the origin,
        // [5, 0, 0] gives 90 for "out" and 270 for "in".
        var outward = Mathx.Atan2(inChunk.X, inChunk.Z) - parent.EulerAngles.Y;
        var yaw = node["yaw"] switch
        {
            null => 0,
            { Content: "out" } => outward,
            { Content: "in" } => outward + 180,
            { Content: float degrees } => degrees,
            var other => throw other.Expected("degrees, \"out\" or \"in\""),
        };
        // The yaw is added to the Y of "rot", so a node may have both.
        return new NodePose(position, (node["rot"]?.Vector ?? Vector3.Zero) + Vector3.Up * yaw);
    }

    /// <summary>
    /// Nothing but "children" is asked for, so any other member of a group that is not null is
    /// refused, apart from the "params" that Fill has removed.
    /// </summary>
    private static SourceValue ChildrenOf(SourceValue group, Properties user)
    {
        var filled = Fill(group, user);
        var children = filled.Required("children");
        filled.RefuseTheRest();
        return children;
    }

    /// <summary>
    /// Starts from a copy of the defaults, since the group itself is kept by the library and used
    /// again. A parameter must be declared in "params" to be given. One declared as null is still
    /// known, and a member filled with it reads as absent.
    /// </summary>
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

    /// <summary>
    /// The children must be a list, even a single one. Nodes that Expand answers with null are
    /// passed over and take no id.
    /// </summary>
    private void AddChildren(SourceValue? children, SourceNode parent, LabelScope labels, int depth)
    {
        foreach (var source in (children?.Items ?? []).Select(NodeSyntax.Expand).OfType<SourceValue>())
        {
            // The trail of uses is cut off, because it has grown by one entry for each nested
            // group and would swamp the message.
            if (depth > DeepestNesting)
                throw (source.Place with { UsedAt = null }).Error("nodes are nested too deeply; does a group use itself?");

            var node = new Properties(source);
            // The copies share one Properties, so a member that was asked for on one copy counts
            // as asked for on them all.
            foreach (var pose in NodeSyntax.Copies(ReadPose(node, parent.Object), node["repeat"]))
                AddCopy(node, pose, parent, labels, depth);
        }
    }

    /// <summary>
    /// Adds one copy and all below it. It must be recorded before its children are added, because
    /// their poses are worked out from its transform.
    /// </summary>
    private SourceNode AddCopy(Properties properties, NodePose pose, SourceNode parent, LabelScope labels, int depth)
    {
        var use = properties["use"];
        // Groups are looked up first, so a group hides a template of the same name.
        var group = use is null ? null : library.FindGroup(use.Text);

        // The number keeps apart the paths by which the health of armored enemies is saved.
        var name = properties["name"]?.Text ?? (use is null || group is not null ? $"{use?.Text ?? "group"} {Nodes.Count}" : use.Text);
        // A group node is itself an empty object that carries the group's children.
        var node = Create(properties, name, use is null || group is not null ? default : TemplateId(use), parent, labels);
        Record(node, pose, (pose.Stretch ?? Vector3.One) * (properties["scale"]?.Scale ?? Vector3.One));
        if (properties["id"] is { } label)
            labels.Add(label, node);

        // The group's children come before the node's own and so get the lower ids. They have a
        // label scope of their own, so that two uses of a group can hold the same labels, while
        // the node's own children share the scope in which the node was written.
        if (group is not null)
            AddChildren(ChildrenOf(group, properties), node, new LabelScope(labels), depth + 1);
        AddChildren(properties["children"], node, labels, depth + 1);
        return node;
    }

    /// <summary>
    /// Adds the object, its node and its file records together. The pose is still missing from the
    /// record until Record fills it in.
    /// </summary>
    private SourceNode Create(Properties properties, string name, ushort templateId, SourceNode? parent, LabelScope labels)
    {
        if (Nodes.Count == ChunkFile.MostObjects)
            throw properties.Place.Error($"a chunk has at most {ChunkFile.MostObjects} objects");

        // Only the root has no parent: it goes below the stage and gets no entry in the hierarchy.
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
        // The pose is stored in rounded form, for instance 1.23456 as 1.235. Adding the zero
        // vector above turns a -0 into a plain 0.
        File.Objects[node.Id] = File.Objects[node.Id] with { Position = position, Rotation = Stored(pose.Angles), Scale = scale };
        // The object is handed the stored record rather than the exact pose, so that what is later
        // worked out from the object agrees with the file.
        File.Objects[node.Id].GetTransformData(node.Object);
    }

    private SceneObject Instantiate(ushort templateId, SceneObject parent, SourcePlace place)
    {
        // Whatever goes wrong inside a template is reported at the line that uses it.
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
