using Vantors.Content.Effects;
using Vantors.Content.Props.Models;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;

namespace Vantors.Content.Props.Ruins;

/// <summary>A trap that follows the giant with its barrel and hurls something at its chest. All that turns is modelled along +z.</summary>
/// <param name="Height">Of the barrel's pivot on the stand.</param>
/// <param name="Muzzle">How far from the pivot the load waits.</param>
internal sealed record TrapGun(string Name, Mesh Stand, float Height, Mesh Barrel, float Muzzle, Mesh Load)
{
    private static readonly Vector3 Foot = new(2.8f, 0, 8.4f);
    private static readonly Vector3 Switch = new(1.4f, 0, 4.9f);
    private static readonly AnimationCurve Gathering = AnimationCurve.Smooth((0, 0), (0.5f, 0.35f), (1, 1));
    private static readonly AnimationCurve Lingering = AnimationCurve.EaseInOut((0, 0), (0.55f, 0.04f), (1, 1));

    /// <summary>Leads the eye from the bullseye to the gun.</summary>
    private static readonly Mesh Cord = MeshShapes.Shadowless(kit => kit.Pipe(
        [.. Enumerable.Range(0, 9).Select(i => Vector3.Lerp(Switch, Foot, i / 8f) + new Vector3(MathF.Sin(i * 1.3f) * 0.4f, 0.1f, 0))],
        0.11f,
        PropPaints.Red));

    public required int Damage { get; init; }

    public float FlightSeconds { get; init; } = 0.25f;

    public string Report { get; init; } = Sounds.ShotRPG;

    public PoolItemType Flash { get; init; } = PoolItemType.DustLow;

    public required PoolItemType Burst { get; init; }

    /// <summary>What it adds of its own to the burst.</summary>
    public Emitter[] Sparkle { get; init; } = [EffectLayers.Ring(EffectLayers.FlameYellow, 6, 0.45f)];

    /// <summary>The colour of the pieces that a load bursts into, if it does.</summary>
    public Paint? Shards { get; init; }

    /// <summary>Ties the load to the barrel, and brings it back.</summary>
    public Mesh? Leash { get; init; }

    /// <summary>A leash that whirls is no thing, and shows only while the gun fires.</summary>
    public float Whirl { get; init; }

    public void Build(SceneObject root)
    {
        var trap = new GiantTrap(root, Name, Switch + Vector3.Up * 2.3f, Damage, leeway: 2);
        root.AddMesh(Cord);
        var stand = root.AddChild("Stand", Foot, Vector3.Up * 180).OnLayer(Layers.Soft);
        stand.AddMesh(Stand);
        stand.AddBox(new(3, 1, 3));
        var barrel = root.AddChild("Barrel", Foot + Vector3.Up * Height, new(-18, 200, 0)).AddMesh(Barrel).Object;
        trap.AddAim(barrel, isLevel: false);
        trap.Shot += barrel.AddCrash(Flash, Report, Vector3.Forward * Muzzle);

        var load = barrel.AddChild("Load", Vector3.Forward * Muzzle).AddMesh(Load).Object;
        var impact = root.AddChild("Impact");
        var goal = barrel.AddChild("Goal");
        var (flight, fire) = load.AddMove(goal, FlightSeconds, Gathering);
        trap.Shot += (() => goal.Position = impact.Position = trap.Mark) + fire;
        flight.Finished += trap.AddBlow(impact, Vector3.Zero, 4, AddHit(impact));
        flight.Finished += Leash is null ? () => load.SetActive(false) : AddReturn(trap, load, Leash);
    }

    private Action AddHit(SceneObject impact)
    {
        Vector3[] places = [Vector3.Zero, new(0.5f, 1.8f, 1.2f), new(0.5f, 0.6f, -1.6f)];
        var sparkle = impact.AddChild("Sparkle").Hidden().Add(new ParticleSystem(Sparkle)).Object;
        var crash = impact.AddCrash(Burst, Sounds.ExplosionGreat, places) + (() => sparkle.SetActive(true));
        return Shards is { } paint ? crash + impact.AddRubble(Vector3.Zero, paint, count: 5) : crash;
    }

    private Action AddReturn(GiantTrap trap, SceneObject load, Mesh look)
    {
        var barrel = load.Parent!;
        var leash = barrel.AddLook("Leash", look);
        leash.Add(new Tether { End = load, Twist = Whirl });
        var (way, comeBack) = load.AddMove(barrel.AddChild("Rest", load.LocalPosition), seconds: 0.9f, Lingering);
        if (Whirl > 0)
        {
            var firing = barrel.Add(new SceneObjectGroup { ToEnable = [leash.Hidden()], ToDisable = [leash] });
            trap.Shot += firing.Enable;
            way.Finished += firing.Disable;
        }

        return comeBack;
    }
}
