using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Content.Props;

/// <summary>Barrels, bottles, charges and tanks.</summary>
internal static class ExplosiveProps
{
    public static readonly Blast Small = new(2.4f, 6500, 5, PoolItemType.BarrelSmallExplosion, ExplosionHapticPower.Low);
    public static readonly Blast Medium = new(3.2f, 9000, 8, PoolItemType.BarrelExplosion, ExplosionHapticPower.Medium);
    public static readonly Blast Great = new(4.4f, 13000, 14, PoolItemType.C4Explosion, ExplosionHapticPower.High);

    public static readonly Blast Vast = new(8, 15000, 50, PoolItemType.BarrelExplosionBigFxCoverMode, ExplosionHapticPower.High);

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("Barrel", root => Build(root, ExplosiveModels.Barrel, 45, Medium));
        catalog.AddProp("GasBottle", root => Build(root, ExplosiveModels.GasBottle, 25, Small));
        catalog.AddProp("Charge", root => Build(root, ExplosiveModels.Charge, 30, Great, isFixed: true));
        catalog.AddProp("FuelTank", root => Build(root, ExplosiveModels.FuelTank, 200, Great, isFixed: true));
        catalog.AddProp("Tanker", root => Build(root, ExplosiveModels.Tanker, 900, Vast, isFixed: true));
    }

    /// <summary>Body, collider and explosive share one object without a tag, or a blast would not pass from one to the next.</summary>
    public static Explosive Build(SceneObject root, Model model, float mass, Blast blast, bool isFixed = false)
    {
        var body = root.OnLayer(Layers.Explosive).AddSolid(model, mass);

        // A chase has a rule of its own for which barrel earns a replay, and a giant would go on throwing during one.
        if (Data.LevelState.Mode is { IsChase: false } and not GameMode.BossMode)
            root.Add<KillCameraTarget>();

        root.Add(new ActivatedExplosive
        {
            Collider = root.Require<Collider>(),
            Rigidbody = body,
            Renderer = root.Require<Renderer>(),
            IsKinematic = isFixed,
        });
        return root.Add(blast.ToExplosive());
    }

    /// <summary>Gives a wreck the blast that goes off when it appears.</summary>
    public static Explosive AddHidden(SceneObject wreck, float height, Blast blast)
    {
        var explosive = wreck.AddChild("Blast", Vector3.Up * height).OnLayer(Layers.Explosive).Add(blast.ToExplosive());
        wreck.Add(new WreckBlast { Explosive = explosive });
        return explosive;
    }

    /// <summary>The numbers of one size of explosion.</summary>
    public sealed record Blast(float Radius, float Force, int Damage, PoolItemType Effect, ExplosionHapticPower Power)
    {
        /// <summary>Outside the classic levels, time runs slowly while a great fireball unfolds.</summary>
        private static readonly AnimationCurve Gasp = AnimationCurve.Smooth((0, 1), (0.08f, 0.3f), (0.7f, 0.35f), (1.2f, 1));

        private static readonly AnimationCurve Steady = AnimationCurve.Linear((0, 1), (1, 1));

        /// <summary>Whether a neighbour's blast sets it off.</summary>
        public bool Chains { get; init; } = true;

        private bool IsSmall => Power == ExplosionHapticPower.Low;

        public Explosive ToExplosive() => Data.LevelState.Mode.IsChase ? As<ExplosiveCover>() : As<Explosive>();

        private T As<T>() where T : Explosive, new() => new()
        {
            ExplosionRadius = Radius,
            ExplosionForce = Force,
            Damage = Damage,
            ParticipateInSequences = Chains,
            ExplosionPrefabSerialized = Effect,
            ExplosionPrefabNonLetal = IsSmall ? PoolItemType.NonLetalExplosionSmall : PoolItemType.NonLetalExplosionBig,
            FloorBurnPrefab = IsSmall ? PoolItemType.FireSmallOnFloor : PoolItemType.FireOnFloor,
            HapticPower = Power,
            DestroyWalls = !IsSmall,
            CoverModeTimescaleCurve = Power == ExplosionHapticPower.High ? Gasp : Steady,
        };
    }
}
