namespace Vantors.Engine.Objects;

/// <summary>A recipe for an object tree: code that adds the children and behaviours and wires them together.</summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    /// <summary>Ends the name of every instance.</summary>
    public const string InstanceSuffix = "(Clone)";

    public string Name { get; } = name;

    /// <summary>Makes an instance with the template's own local pose. If it is active, its behaviours are created at once.</summary>
    public SceneObject Instantiate(SceneObject? parent = null) => SceneObject.Build(Name + InstanceSuffix, parent, BuildInto);

    /// <summary>Makes an instance that stands at a world pose before its behaviours are created.</summary>
    public SceneObject Instantiate(Vector3 position, Quaternion rotation, SceneObject? parent = null) =>
        SceneObject.Build(Name + InstanceSuffix, parent, root =>
        {
            BuildInto(root);
            root.SetPose(position, rotation);
        });

    public override string ToString() => Name;

    internal void BuildInto(SceneObject root)
    {
        // A template looks the same whatever it is put under.
        root.Layer = 0;
        build(root);
    }
}
