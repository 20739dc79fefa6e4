using Vantors.Content.Props;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Navigation;
using Vantors.Game;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Gadgets;

/// <summary>A big red target on a post, under a hopping arrow. It looks up at the helicopter, and turns green when it is pressed.</summary>
internal static class ShootButton
{
    private const float Height = 2.8f;
    private const float Radius = 0.72f;

    private static readonly Mesh Post = Mesh.Build(kit =>
    {
        kit.Block(Vector3.Zero, new(0.9f, 0.3f, 0.9f), Steel, 0.08f, taper: 0.8f);
        for (var band = 0; band < 7; band++)
            kit.Rod(Vector3.Up * (0.3f + band * 0.33f), Vector3.Up * (0.63f + band * 0.33f), 0.16f, band % 2 == 0 ? Gold : Ink);
    });

    private static readonly Mesh Housing = Mesh.Build(kit =>
    {
        kit.Rod(Vector3.Down * 0.3f, Vector3.Zero, Radius + 0.3f, Gold, sides: 20);
        kit.Rod(Vector3.Zero, Vector3.Up * 0.05f, Radius + 0.07f, Ink, sides: 20);
        kit.Around(10, _ => kit.Box(new(0, 0, Radius + 0.17f), new(0.24f, 0.03f, 0.2f), Ink, 0));
    });

    private static readonly Mesh Armed = Mesh.Build(kit =>
    {
        Cap(kit, Paint.Glow(0xF0302E));
        kit.Rod(Vector3.Up * 0.3f, Vector3.Up * 0.33f, Radius * 0.64f, Paint.Glow(0xFFFFFF), sides: 20);
        kit.Rod(Vector3.Up * 0.3f, Vector3.Up * 0.36f, Radius * 0.36f, Paint.Glow(0xF0302E), sides: 16);
    });

    private static readonly Mesh Done = Mesh.Build(kit =>
    {
        Cap(kit, Paint.Glow(0x3CD860));
        kit.Beam(new(0.36f, 0.3f, 0), new(0.1f, 0.3f, 0.3f), 0.17f, Paint.Glow(0xFFFFFF));
        kit.Beam(new(0.17f, 0.3f, 0.3f), new(-0.36f, 0.3f, -0.28f), 0.17f, Paint.Glow(0xFFFFFF));
    });

    private static readonly Mesh Arrow = MeshShapes.Shadowless(kit =>
    {
        Vector2[] outline =
            [new(0, 0), new(0.55f, 0.6f), new(0.22f, 0.6f), new(0.22f, 1.05f), new(-0.22f, 1.05f), new(-0.22f, 0.6f), new(-0.55f, 0.6f)];
        kit.Prism(outline, 0.24f, Paint.Glow(0xFFD83C));
        using (kit.At(new Vector3(0, -0.14f, -0.06f), scale: 1.24f))
            kit.Prism(outline, 0.12f, Ink);
    });

    private static readonly AnimatorController Moves = GadgetTemplates.OneMove(
        nameof(ShootButton),
        new Clip(Posed(1, 0, 1, 0)).To(Posed(1.1f, 0, 1, 0.5f), 0.35f, Ease.OutQuad).To(Posed(1, 0, 1, 0), 0.35f, Ease.InQuad).Loop(),
        ButtonAnyActivated.ButtonPress,
        new Clip(Posed(0, 1.35f, 1, 0)).To(Posed(0, 1, 0, 0), 0.3f, Ease.OutCubic));

    /// <summary>The button of an obstacle.</summary>
    public static ButtonAnyActivated AddButton(this SceneObject parent, Vector3 foot)
    {
        var target = AddTarget(parent, foot, out var animator, out var sparks);
        var button = target.Add(new ButtonAnyActivated { Animator = animator });
        button.Activated += () => sparks.SetActive(true);
        return button;
    }

    /// <summary>
    /// The same button for a trap, which holds nobody up. It stays hidden until the answered call, and for good once the chase is decided.
    /// </summary>
    public static Action AddTrapButton(this SceneObject parent, Vector3 foot, Action spring)
    {
        var target = AddTarget(parent, foot, out var animator, out var sparks);
        target.Add(new HitHandler
        {
            UseOnce = true,
            OnHit = () =>
            {
                animator.SetTrigger(ButtonAnyActivated.ButtonPress);
                sparks.SetActive(true);
                spring();
            },
        });

        var post = target.Parent!.Hidden();
        return () => post.SetActive(Scene.FindFirst<ILevelController>()?.Game is not { IsDecided: true });
    }

    private static SceneObject AddTarget(SceneObject parent, Vector3 foot, out Animator animator, out SceneObject sparks)
    {
        var post = parent.AddChild("Button", foot, Vector3.Up * 160).AddMesh(Post).Object;
        var target = post.AddChild("Target", new(0, Height, 0.25f), Vector3.Right * 62).Reacting(Layers.HardCustomInteraction);
        target.AddMesh(Housing);
        target.AddLook("Armed", Armed);
        target.AddLook("Done", Done).LocalScale = Vector3.Zero;
        target.Add(new SphereCollider { Radius = Radius + 0.4f });
        target.Add<NavIgnore>();
        post.AddChild("Arrow", Vector3.Up * (Height + 1.2f)).AddMesh(Arrow);
        sparks = post.AddChild("Sparks").Hidden();
        sparks.AddBurst(Vector3.Up * Height, PoolItemType.CarSparks, Sounds.ButtonClick);
        animator = post.Add(new Animator { Controller = Moves });
        return target;
    }

    private static void Cap(MeshKit kit, Paint paint) =>
        kit.Lathe(paint, 20, new(Radius, 0), new(Radius, 0.2f), new(Radius * 0.86f, 0.3f), new(0, 0.3f));

    private static Pose Posed(float armed, float done, float arrow, float hop) =>
        new Pose().Scale(armed, "Target/Armed").Scale(done, "Target/Done").Scale(arrow, "Arrow").Offset(0, hop, "Arrow");
}
