/*
 * Loads chunks into a scene and checks the objects that result, the order of the set-up, the
 * caching of templates and the handling of failures. A test first describes its chunk with Add and
 * with records in _file; Load then serialises that description and starts the instantiation below
 * _level, and Finish waits for the task. Whatever the chunk should hold must therefore be added
 * before Load is called.
 */
using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.Tests.LevelContent;

public sealed class ChunkLoaderTests : RunTest
{
    private const ushort Crate = 7;
    private const ushort Broken = 8;

    private readonly ChunkFile _file = new();
    private readonly SceneObject _level;

    public ChunkLoaderTests()
    {
        Catalog.AddTemplate("Crate", root =>
        {
            // The crate has a component for each kind of record that the first test applies to it,
            // and exactly one link, which a chunk's link data must match in number.
            root.Add(new RigidBody { IsKinematic = true });
            root.Add(new ChildTransformLink { Links = [root.AddChild("lid")] });
            root.Add(new RigidbodyLauncher { Rigidbodies = [] });
            root.Add<Explosive>();
            root.Add<Witness>();
        });
        Catalog.AddTemplate("Broken", _ => throw new InvalidOperationException("no parts"));
        // Id 0 is in the table on purpose: an object with template 0 must still become a plain
        // object and not a crate.
        Finish(GlobalSettings.SetChunkPrefabConfig(new() { Prefabs = [new(0, "Crate"), new(Crate, "Crate"), new(Broken, "Broken")] }));
        // The raised level lets a world position be told from a local one.
        _level = new SceneObject("level") { Position = new Vector3(0, 10, 0) };
    }

    [Fact]
    public void Objects_stand_nested_posed_and_set_up_before_their_behaviours_are_created()
    {
        Add("root");
        // The parent, object 2, is added only after its child, so links must not depend on the
        // order of objects. The name is not used either, since the copy is called "Crate(Clone)".
        Add("ignored", Crate, new Vector3(0, 0, 2), parent: 2);
        Add("shelf", position: new Vector3(1, 0, 0), yaw: 90, parent: 0);
        // Template 99 is not in the table, and a plain object with the given name is expected.
        Add("loose", template: 99);
        _file.Extensions.Add(new RigidbodyData(1, 12));
        _file.Extensions.Add(new ChildTransformLinkData(1, [new(false, Vector3.Up, Vector3.Zero, Vector3.One)]));
        _file.Extensions.Add(new HiddenData(3));
        _file.Extensions.Add(new RigidbodyLauncherExtension.Data(1, Vector3.Forward, Impulse: 40, Bias: 0.5f));
        // The numbers differ from each other, so that two swapped fields would be noticed.
        _file.Extensions.Add(new ExplosiveData(1, 2, 3, 4, 5, IsSequence: false, 6, PoolItemType.None));

        var crate = Finish(Load()).Find("shelf/Crate(Clone)")!;

        Assert.Equal([("root", true), ("loose", false)], _level.Children.Select(child => (child.Name, child.ActiveSelf)));
        // The shelf stands at (1, 10, 0), and its turn by 90 degrees swings the crate's offset
        // from 2 along z to 2 along x, which gives (3, 10, 0). The Witness recorded this in
        // OnCreate, so the parents were in place by then.
        Near.Equal(new Vector3(3, 10, 0), crate.Require<Witness>().PositionWhenCreated);
        Assert.Equal(12, crate.Require<RigidBody>().Mass);
        Assert.Equal((false, Vector3.Up), (crate.Find("lid")!.ActiveSelf, crate.Find("lid")!.LocalPosition));
        var launcher = crate.Require<RigidbodyLauncher>();
        Assert.Equal((Vector3.Forward, 40, 0.5f), (launcher.Direction, launcher.Impulse, launcher.Bias));
        var blast = crate.Require<Explosive>();
        Assert.Equal((2, 3, 4), (blast.ExplosionRadius, blast.ExplosionForce, blast.ExplosionDelay));
        Assert.Equal((5, false, 6), (blast.Damage, blast.ParticipateInSequences, blast.RunningAgentExplosionRadius));
    }

    [Fact]
    public void Templates_are_waited_for_only_once_until_they_are_unloaded()
    {
        Catalog.Latency = _ => 3;
        Add("", Crate);

        var first = Load();
        // Nothing appears in the level while the template is still on its way.
        Assert.Empty(_level.Children);
        Finish(first);
        // The template is kept from the first load, so this one is complete on return in spite of
        // the latency.
        Assert.True(Load().IsCompletedSuccessfully);

        ChunkEditor.UnloadAssets();
        var late = Load();
        // Unloading makes the third load wait again, and the destruction of its parent must cancel
        // it.
        _level.Destroy();
        Assert.ThrowsAny<OperationCanceledException>(() => Finish(late));
    }

    [Fact]
    public void The_template_table_makes_a_single_object_by_its_id_and_nothing_for_an_unknown_one()
    {
        var table = new ChunkPrefabConfig { Prefabs = [new(Crate, "Crate")] };

        // This table holds only the crate, so the id of Broken is unknown in it and gives null,
        // without an error.
        Assert.Null(Finish(table.InstantiatePrefabAsync(Broken, _level)));
        var made = Finish(table.InstantiatePrefabAsync(Crate, _level));

        Assert.Same(made, Assert.Single(_level.Children));
        Assert.Same(Asset.Require<Template>("Crate"), Finish(table.LoadPrefab(Crate)));
    }

    [Theory]
    [InlineData("has no root object")]
    [InlineData("lies inside itself")]
    [InlineData("has no RigidBody")]
    [InlineData("has no entry for 1 of its 1 links")]
    public void A_bad_chunk_is_named_and_leaves_nothing_behind(string problem)
    {
        if (problem != "has no root object")
        {
            // With parent 1 the root hangs below the crate, which itself hangs below the root, so
            // the two form a loop.
            Add("root", parent: problem == "lies inside itself" ? 1 : null);
            Add("", Crate, parent: 0);
            // Object 0 has template 0 and thus no body to take the mass. In the other cases the
            // mass goes to the crate, which has one.
            _file.Extensions.Add(new RigidbodyData(problem == "has no RigidBody" ? (ushort)0 : (ushort)1, 1));
            _file.Extensions.Add(new ChildTransformLinkData(1, []));
        }

        Assert.Matches($"\"floor\" is broken: .*{problem}", Assert.Throws<ChunkException>(() => Finish(Load())).Message);
        Assert.Empty(_level.Children);
    }

    [Fact]
    public void A_broken_template_is_logged_and_fails_the_load()
    {
        Add("", Broken);

        // The template's own exception comes through and is not turned into a ChunkException; the
        // log entry adds which id failed.
        Assert.Throws<InvalidOperationException>(() => Finish(Load()));
        Assert.Contains("ChunkPrefabConfig prefab_id 8 is broken", Assert.Single(TakeErrors()));
    }

    /// <summary>
    /// The id is the place in the list, so tests refer to objects by the order of their calls.
    /// Without a parent no link is written, and the object ends up directly below the level, as
    /// "loose" does.
    /// </summary>
    private void Add(string name, ushort template = 0, Vector3 position = default, float yaw = 0, ushort? parent = null)
    {
        var id = (ushort)_file.Objects.Count;
        _file.Objects.Add(new ChunkTransformData(id, name, template, position, Vector3.Up * yaw, Vector3.One));
        if (parent is { } parentId)
            _file.Hierarchy.Add(new ChunkHierarchyData(id, parentId));
    }

    private Task<SceneObject> Load() => ChunkEditor.InstantiateChunk(new TextAsset("floor", _file.ToBytes()), _level);

    private sealed class Witness : Behaviour
    {
        public Vector3 PositionWhenCreated { get; private set; }

        protected override void OnCreate() => PositionWhenCreated = Object.Position;
    }
}
