using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Batching;
using Vantors.Engine.Drawing.Modelling;

namespace Vantors.Engine.Tests.Drawing;

public sealed class DrawListTests : RunTest
{
    private static readonly View Ahead = new(Vector3.Zero, Quaternion.Identity, 48, 1);
    private static readonly Mesh Cube = Mesh.Build(kit => kit.Box(Vector3.Zero, Vector3.One, 0xFFFFFF, bevel: 0));
    private static readonly Mesh Slab = Mesh.Build(kit => kit.Box(Vector3.Zero, new(2, 1, 2), 0xFFFFFF, bevel: 0));
    private static readonly Mesh Wall = Mesh.Build(kit => kit.Box(Vector3.Zero, new(1, 6, 1), 0xFFFFFF, bevel: 0));

    private readonly DrawList _list = new();
    private readonly BatchList _batches = new();

    [Fact]
    public void The_picture_agrees_with_the_camera_that_aims_the_shots()
    {
        var camera = new SceneObject("camera") { Position = new(1, 2, -9), EulerAngles = new(10, 20, 5) }.Add<Camera>();
        var point = new Vector3(4, 1, 3);
        var clip = Vector4.Transform(point, View.Of(camera).WorldToClip);

        Near.Equal(camera.WorldToViewport(point), new Vector3(clip.X / clip.W / 2 + 0.5f, clip.Y / clip.W / 2 + 0.5f, clip.W));
    }

    [Fact]
    public void The_world_leaves_out_what_is_hidden_dying_or_on_a_screen()
    {
        Put(Cube, 5);
        Put(Cube, 5).Enabled = false;
        Put(Cube, 5).Object.SetActive(false);
        Put(Cube, 5).Object.Destroy();
        var preview = Put(Slab, 5).Object;
        preview.Layer = 5;

        Assert.Equal([1], Batch());
        _list.Collect(preview, Ahead);
        Assert.Same(Slab, Assert.Single(_list.Items.ToArray()).Mesh);
    }

    [Fact]
    public void Visible_copies_share_a_call_unless_they_differ_in_more_than_their_tint()
    {
        Put(Wall, 30);
        Put(Wall, 31).Props = new MaterialProps { Tint = Color.Black };
        Put(Wall, 20).Props = new MaterialProps { FlatAmount = 1 };
        Put(Wall, 10).Object.LocalScale = new Vector3(-1, 1, 1);
        Put(Wall, 40).Material = new Material("Glass") { Tint = Color.White.WithAlpha(0.35f) };
        Put(Wall, 50).HasShadows = false;
        Put(Wall, -10);
        Put(Wall, 10).Object.Position += Vector3.Right * 9;

        Assert.Equal([1, 1, 2, 1], Batch());
        Assert.Equal([1, 3], Batch(DrawPass.Shadow));
        Assert.Equal([1], Batch(DrawPass.SeeThrough));
    }

    [Fact]
    public void Figures_that_flash_share_a_call_with_their_own_amounts_and_share_their_outline_with_the_rest()
    {
        MaterialProps[] states = [new(), new() { FlatAmount = 0.25f }, new() { FlatAmount = 3, RimSize = 0.5f }, new() { Dissolve = 0.1f }];
        foreach (var (index, props) in states.Index())
        {
            var figure = Put(Cube, 10 + index);
            figure.Material = Material.Figure;
            figure.Props = props;
        }

        Assert.Equal([3], Batch(DrawPass.Outline));
        Assert.Equal([1, 2, 1], Batch());
        Assert.Equal([(0.25f, 0), (1, 0.5f)], _batches.Batches[1].Instances.ToArray().Select(copy => (copy.Flat.A, copy.Rim.A)));
    }

    [Fact]
    public void Crumbs_of_different_meshes_share_a_call_until_one_has_enough_copies_for_its_own()
    {
        Put(Cube, 10).Object.LocalScale = new Vector3(-1, 1, 1);
        Put(Slab, 11);
        Put(Cube, 12).Props = new MaterialProps { Tint = Color.Black };
        Put(Wall, 13);

        Assert.Equal([1, 1, 1], Batch());
        Assert.Equal([(Cube, 10), (Slab, 11)], _batches.Batches[0].Crumbs.ToArray().Select(crumb => (crumb.Mesh, crumb.Place.M43)));
        Assert.False(_batches.Batches[0].IsMirrored);
        Assert.Equal(0, SteadyAllocation(() => Fill(DrawPass.Solid)));

        for (var i = 0; i < 30; i++)
            Put(Slab, 20);
        Assert.Equal([1, 31, 1, 1], Batch());
    }

    [Fact]
    public void What_is_out_of_view_casts_only_if_its_shadow_can_fall_into_view()
    {
        Put(Cube, 10).Object.Position += Vector3.Up * 9;
        Put(Slab, 10).Object.Position += Vector3.Down * 9;
        _list.CollectWorld(Ahead);
        _batches.FillWithCasters(_list, new Frustum(Matrix4x4.CreateScale(0.01f)), Vector3.Down * 30);

        Assert.Same(Cube, Assert.Single(_batches.Batches.ToArray()).First.Mesh);
    }

    [Fact]
    public void The_parts_of_an_outfit_are_one_mesh_until_one_gets_values_of_its_own()
    {
        var (bone, lost) = (new SceneObject("bone") { Position = Vector3.Forward * 9 }, new SceneObject("lost"));
        lost.Destroy();
        var parts = new[] { Cube, Slab, Cube }
            .Select(mesh => bone.Add(new SkinnedMeshRenderer { Mesh = mesh, Bones = [bone, null, lost] })).ToList();

        Assert.Equal([1], Batch());
        Assert.Equal((36, Slab.Bounds.Size), (_list.Items[0].Mesh.TriangleCount, _list.Items[0].Bounds.Size));
        Assert.Equal(0, SteadyAllocation(() => _list.CollectWorld(Ahead)));

        parts[1].Props = new MaterialProps();
        Assert.Equal([1, 1], Batch());
    }

    [Fact]
    public void Figures_of_one_mesh_share_a_call_in_which_each_has_its_own_bones()
    {
        foreach (var depth in (float[])[12, 9])
        {
            var bone = new SceneObject("bone") { Position = Vector3.Forward * depth };
            bone.Add(new SkinnedMeshRenderer { Mesh = Cube, Bones = [bone, null] });
        }

        Assert.Equal([2], Batch());
        var rows = _batches.Batches[0].BoneRows;
        Assert.Equal((9, Vector4.Zero, 12), (rows[2].W, rows[3], rows[SkinnedMeshRenderer.MostBones * 3 + 2].W));
    }

    [Fact]
    public void Only_a_far_figure_is_drawn_from_fewer_triangles_and_keeps_its_size()
    {
        var doll = Mesh.Build(kit => kit.Capsule(Vector3.Zero, Vector3.Up, 0.1f, 0xF0302E, sides: 14));
        Put(doll, 4).Material = Put(doll, 14).Material = Put(doll, 40).Material = Material.Figure;
        Put(doll, 40);
        var giant = Put(doll, 40);
        giant.Material = Material.Figure;
        giant.Object.LocalScale = new Vector3(10);
        _list.CollectWorld(Ahead);
        _list.CoarsenFarFigures();

        var (coarse, rough) = (doll.At(Fineness.Coarse), doll.At(Fineness.Rough));
        Assert.Equal([doll, coarse, rough, doll, doll], _list.Items.ToArray().Select(item => item.Mesh));
        Assert.InRange(coarse.TriangleCount, rough.TriangleCount + 1, doll.TriangleCount / 2);
        Near.Equal(doll.Bounds.Extents, coarse.Bounds.Extents, within: 0.02f);
    }

    [Fact]
    public void A_warm_up_takes_what_is_hidden_or_out_of_view_and_the_next_picture_does_not()
    {
        Put(Cube, -50);
        Put(Wall, 10).Enabled = false;
        _list.CollectEverything(Ahead);
        _batches.Fill(_list, DrawPass.Solid);

        Assert.Equal(2, _batches.Batches.Length);
        Assert.Empty(Batch());
    }

    [Fact]
    public void Still_scenery_is_one_mesh_that_sheds_what_moves_or_goes_and_follows_a_swap_of_materials()
    {
        var chunk = Put(Slab, 20).Object;
        var pieces = Enumerable.Range(0, 5).Select(i => chunk.AddChild("piece", Vector3.Up * i).AddMesh(Cube)).ToList();
        chunk.Add<StillScenery>();
        Assert.Equal([72], Triangles());

        var merged = _list.Items[0].Mesh;
        chunk.SetPose(new Vector3(300, 80, 20), Quaternion.Yaw(33));
        Assert.Equal([72], Triangles());
        Assert.Same(merged, _list.Items[0].Mesh);

        pieces[0].Object.Position += Vector3.Up;
        pieces[1].Object.Destroy();
        pieces[2].Material = pieces[3].Material = new Material("Winter");
        Assert.Equal([24, 24, 12], Triangles());
        Assert.Equal(0, SteadyAllocation(() => _list.CollectWorld(Ahead)));
    }

    [Fact]
    public void Sparse_stretches_of_scenery_are_merged_with_their_neighbours_but_not_with_crowded_or_far_ones()
    {
        var street = new SceneObject("street");
        foreach (var (depth, count) in new[] { (-28, 1), (0, 150), (28, 2), (280, 4) })
        {
            for (var i = 0; i < count; i++)
                street.AddChild("piece", Vector3.Forward * depth).AddMesh(Cube);
        }

        street.Add<StillScenery>();
        Assert.Equal([150 * 12, 3 * 12, 4 * 12], Triangles());
    }

    [Fact]
    public void Sprites_come_from_far_to_near_and_a_pulled_one_keeps_its_size_on_screen()
    {
        foreach (var (depth, pull) in new[] { (8f, 0f), (10, 5), (30, 0) })
            new SceneObject("sprite") { Position = Vector3.Forward * depth }.Add(new SpriteRenderer { FacesCamera = true, Pull = pull });
        _list.CollectWorld(Ahead);

        Assert.Equal([30, 8, 5], Enumerable.Range(0, 3).Select(i => _list.Sprites[i].Center.Z));
        Assert.Equal(0.25f, _list.Sprites[2].Right.Length());
    }

    [Fact]
    public void What_has_yet_to_grow_into_view_hides_its_sprites_too()
    {
        var grown = Put(Cube, 10).Object;
        grown.AddChild("mark", Vector3.Up).Add<SpriteRenderer>();
        Swell.GrowIn(grown);
        _list.CollectWorld(Ahead);
        Assert.Equal((grown.Position, Vector3.Zero), (_list.Sprites[0].Center, _list.Sprites[0].Right));

        StepFor(1);
        _list.CollectWorld(Ahead);
        Assert.Equal(grown.Position + Vector3.Up, _list.Sprites[0].Center);
    }

    [Fact]
    public void A_broken_mesh_is_logged_once_and_hides_nothing_else()
    {
        Put(Mesh.Build(kit => kit.Bone = 99), 5);
        Put(Cube, 5);

        Assert.Equal(Batch(), Batch());
        Assert.Equal([12], Triangles());
        Assert.Contains("\"thing\"", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_busy_picture_is_collected_and_batched_without_garbage()
    {
        for (var i = 0; i < 200; i++)
            Put(i % 2 == 0 ? Cube : Slab, i).Object.Add<SpriteRenderer>();

        Assert.Equal(0, SteadyAllocation(() => Fill(DrawPass.Solid)));
    }

    private static MeshRenderer Put(Mesh mesh, float depth) =>
        new SceneObject("thing") { Position = Vector3.Forward * depth }.AddMesh(mesh);

    private void Fill(DrawPass pass)
    {
        _list.CollectWorld(Ahead);
        _batches.Fill(_list, pass);
    }

    /// <summary>How many copies each call draws.</summary>
    private int[] Batch(DrawPass pass = DrawPass.Solid)
    {
        Fill(pass);
        return [.. _batches.Batches.ToArray().Select(batch => batch.Instances.Length)];
    }

    private int[] Triangles()
    {
        _list.CollectWorld(Ahead);
        return [.. _list.Items.ToArray().Select(item => item.Mesh.TriangleCount)];
    }
}
