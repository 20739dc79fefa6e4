using Vantors.Content.Effects;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;

namespace Vantors.Content.Weapons;

/// <summary>The shield of the gunner and of a running hostage: a ball of blue light whose honeycomb faces the shot.</summary>
internal static class ShieldBubble
{
    public const float DecorSeconds = 1.2f;

    private const string Bubble = "Bubble";
    private const float Radius = 1;
    private const int Light = 0x20A8FF;

    private static readonly Mesh Shell = MeshShapes.Shadowless(kit =>
    {
        kit.Ball(Vector3.Zero, 2 * Radius, Paint.Glass(Light), 32);
        using (kit.At(Vector3.Forward * Radius * 0.34f, pitch: 90))
            kit.Torus(Vector3.Zero, Radius * 0.94f, 0.022f, Paint.Glow(0x70E8FF), sides: 32, tubeSides: 4);
        foreach (var (cells, tilt, turn) in (ReadOnlySpan<(int, float, float)>)[(1, 0, 0), (6, 27, 0), (6, 47, 30), (6, 54, 0)])
        {
            for (var i = 0; i < cells; i++)
                Cell(kit, tilt, turn + i * 60);
        }
    });

    private static readonly AnimatorController Moves = MakeMoves();

    public static void Build(SceneObject root)
    {
        root.Layer = Layers.Shield;
        var bubble = root.AddChild(Bubble);
        bubble.LocalScale = Vector3.Zero;
        bubble.AddMesh(Shell).HasShadows = false;
        root.Add(new ShieldBooster
        {
            Animator = root.Add(new Animator { Controller = Moves }),
            ShieldCollider = root.Add(new SphereCollider { Radius = Radius, IsTrigger = true }),
        });
    }

    /// <summary>The hostage's, which is pooled: it rises at its spawn and is gone when the shield has recharged.</summary>
    public static void BuildDecor(SceneObject root)
    {
        root.AddChild(Bubble, Vector3.Up * 0.95f).AddMesh(Shell).HasShadows = false;
        var moves = new AnimatorController("Shield decor");
        moves.Base.State("Up", new Clip(Sized(0.3f)).To(Sized(1.3f), 0.18f, Ease.OutBack).Hold(0.82f).To(Sized(0), 0.2f, Ease.InBack));
        root.Add(new Animator { Controller = moves });
        var glitter = root.AddChild("Glitter", Vector3.Up).Add(new ParticleSystem(EffectLayers.Twinkles(10, 0.2f, 1.4f, Light, 0xE8FCFF)));
        root.Add(new PoolItemParticleSystem { LifeTime = DecorSeconds, ParticleSystems = [glitter] });
    }

    private static Pose Sized(float size) => new Pose().Scale(size, Bubble);

    private static void Cell(MeshKit kit, float tilt, float turn)
    {
        using (kit.At(roll: turn))
        using (kit.At(pitch: tilt))
        using (kit.At(Vector3.Forward * Radius * 0.98f, pitch: 90))
        using (kit.At(yaw: 30))
            kit.Torus(Vector3.Zero, 0.23f * Radius, 0.016f, Paint.Glow(0xE8FCFF), sides: 6, tubeSides: 4);
    }

    private static AnimatorController MakeMoves()
    {
        var glimpse = new Clip(Sized(0)).To(Sized(1), 0.3f, Ease.OutBack).Hold(0.5f).To(Sized(0), 0.25f, Ease.InBack);
        var rise = new Clip(Sized(0.3f)).To(Sized(1), 0.18f, Ease.OutBack);
        var moves = new AnimatorController("Shield").Parameter(ShieldBooster.SpeedIn, 1);
        moves.Base.State("Down", Sized(0));
        moves.Base.Triggered(ShieldBooster.StartTrigger, glimpse);
        moves.Base.Triggered(ShieldBooster.ShowTrigger, rise).Speed(1, ShieldBooster.SpeedIn);
        moves.Base.Triggered(ShieldBooster.StopTrigger, Sized(0), 0.2f, Ease.InBack);
        return moves;
    }
}
