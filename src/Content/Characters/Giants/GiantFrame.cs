/*
 * Builds the skeleton of a giant, with colliders, ragdoll, voice and dust, and connects them to
 * the events of its animation clips. The constructor does all the wiring, and its order counts:
 * bones come first, because colliders, limbs and effects hang on them. Afterwards the frame is
 * driven by events: clips and the tread report tremors to Quake, clips name occasions for the
 * voice, and the ragdoll's fall crosses the eyes. Other code adds its own reactions through On and
 * finds bones by the indexer.
 */
using Vantors.Content.Characters.Giants.Moves;
using Vantors.Content.Characters.Tailoring;
using Vantors.Content.Characters.Templates;
using Vantors.Content.Effects;
using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing.Effects;
using Vantors.Engine.Tweens;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Skins.Giants;
using static Vantors.Content.Characters.Giants.GiantBone;

namespace Vantors.Content.Characters.Giants;

/// <summary>The frame of a giant's skin. Every limb can be shot, and whatever hits the ground thuds and raises dust.</summary>
internal sealed class GiantFrame : SkinFrame
{
    private const float HeadDamage = 2;

    private readonly Physique _physique;
    private readonly BossSkinSounds _voice;
    /// <summary>
    /// One effect for each Tremor, at the index of its value; Quake moves it to where it is needed
    /// and plays it again.
    /// </summary>
    private readonly ParticleSystem[] _dust;

    public GiantFrame(SceneObject root, int layer, Giant giant, AnimatorController moves, float scale) : base(root, layer)
    {
        _physique = giant.Physique;
        root.LocalScale = new Vector3(scale);
        Animator = root.AddChild("Root").Add(new Animator { Controller = moves });
        // Relies on GiantBone naming parents before children: this[above] must already be filled
        // when a child is added. Hips alone has no parent and goes under BonesRoot. The objects
        // carry the enum's names, so they can be found by name or path.
        foreach (var bone in Enum.GetValues<GiantBone>())
            Bones[(int)bone] = (bone.Parent is { } above ? this[above] : BonesRoot).AddChild($"{bone}", _physique.OffsetOf(bone));

        // The limbs take the shots; this one is only what others aim at.
        FullCollider = Trunk.AddChild("Core", _physique.Chest.Center).Add(new SphereCollider { Radius = 0.2f });
        // The head gets its sphere here, which is why its entry in Limbs brings no collider.
        HeadCollider = this[GiantBone.Head].Add(HeadShape());
        Ragdoll = root.Add(new Ragdoll { Limbs = [.. Limbs().Select(limb => limb.Shaped())] });
        Ragdoll.Fell += CrossEyes;
        // Sits on the head and names only the head's collider, so the factor of two doesn't apply
        // to the other limbs.
        Head.Add(new BossModeColliderDamage { DamageMultiplier = HeadDamage, Collider = [HeadCollider] });

        _voice = root.Add(new BossSkinSounds(giant.Voice()));
        // Quake looks the effects up by (int)tremor, so the values of Tremor have to run from 0
        // without gaps.
        _dust = [.. Enum.GetValues<Tremor>().Select(tremor => AddEffect(root, $"{tremor} dust", Vector3.Zero, DustOf(tremor)))];
        // A clip's event carries a plain number, which is cast back to the enum. The event's name
        // is the method's name, so the clips must send it under that name.
        Animator.Listen(nameof(BossSkinSounds.PlayBossSound), sound => _voice.PlayBossSound((BossSkinEffectSoundType)sound));
        Animator.Listen(nameof(Tremor), tremor => Quake((Tremor)tremor));
        Animator.Listen(Repertoire.Blast, static _ => AudioManager.Play(Sounds.ExplosionSmall));
        // Steps that the tread reports take the same way as tremors from a clip, with the same
        // dust and sound.
        BonesRoot.Add(new Tread(this, _physique)).Stepped += Quake;
        root.Add(new Wince(Animator));
        foreach (var (place, fume) in giant.Fumes)
            AddFume(place, fume);
    }

    /// <summary>
    /// Indexed by GiantBone. A skinned mesh is bound to the bones in this order too, so it mustn't
    /// be rearranged.
    /// </summary>
    public SceneObject[] Bones { get; } = new SceneObject[GiantBones.Names.Count];

    public override Animator Animator { get; }

    public override Collider FullCollider { get; }

    public override Collider HeadCollider { get; }

    public override SceneObject Trunk => this[Chest];

    public override SceneObject[] Hands => [this[HandR], this[HandL]];

    public override Ragdoll Ragdoll { get; }

    public SceneObject this[GiantBone bone] => Bones[(int)bone];

    /// <summary>An effect that waits to be played.</summary>
    public static ParticleSystem AddEffect(SceneObject parent, string name, Vector3 place, params Emitter[] layers) =>
        parent.AddChild(name, place).Add(new ParticleSystem(layers) { PlayOnEnable = false });

    /// <summary>Does something whenever a clip comes to an occasion for the voice.</summary>
    public void On(BossSkinEffectSoundType occasion, Action act) => Animator.Listen(nameof(BossSkinSounds.PlayBossSound), sound =>
    {
        // All occasions arrive under one event name, so each listener hears every one and has to
        // pick out its own.
        if (sound == (int)occasion)
            act();
    });

    private static Emitter[] DustOf(Tremor tremor) => tremor switch
    {
        Tremor.LeftFoot or Tremor.RightFoot => GiantEffects.Footfall,
        Tremor.LeftHand or Tremor.RightHand => GiantEffects.Punch,
        _ => GiantEffects.Crash,
    };

    /// <summary>
    /// Hangs from the joint at the limb's origin and reaches one radius past both ends. With length
    /// 0.5 and radius 0.15 the height is 0.8, from 0.15 above the joint to 0.65 below it.
    /// </summary>
    private static CapsuleCollider Hanging(float length, float radius) =>
        new() { Center = Vector3.Down * length / 2, Height = length + 2 * radius, Radius = radius };

    /// <summary>
    /// A little smaller than the visible mass, at 88 percent of its size.
    /// </summary>
    private static BoxCollider Within(Blob mass) => new() { Center = mass.Center, Size = mass.Size * 0.88f };

    /// <summary>It takes the jaw in.</summary>
    private SphereCollider HeadShape() => new()
    {
        Center = _physique.Skull.Center + new Vector3(0, -0.05f, 0.04f),
        Radius = 0.26f * (_physique.Skull.Size.X + _physique.Skull.Size.Z) + 0.03f,
    };

    /// <summary>
    /// Hips come first and have no joint limits, as they hang on no other limb. Hands and feet have
    /// no entry and go along with the lower arms and legs.
    /// </summary>
    private RagdollLimb[] Limbs() =>
    [
        new(this[Hips], 300, () => Within(_physique.Belly)),
        new(this[Chest], 400, () => Within(_physique.Chest), new JointLimits(Vector3.Right, -20, 35, Vector3.Up, 25, 15)),
        new(this[GiantBone.Head], 100, MakeCollider: null, JointLimits.Cone(Vector3.Up, 30, 45)),
        .. ArmAndLeg(UpperArmL, UpperLegL),
        .. ArmAndLeg(UpperArmR, UpperLegR),
    ];

    /// <summary>
    /// Adding 1 gives the lower limb, as UpperArmL + 1 is LowerArmL; this needs the two to stay
    /// neighbours in GiantBone. Elbow and knee turn about the same axis but in opposite directions,
    /// and neither bends backwards past 0.
    /// </summary>
    private RagdollLimb[] ArmAndLeg(GiantBone arm, GiantBone leg) =>
    [
        new(this[arm], 80, () => Hanging(_physique.Arm, 0.15f), JointLimits.Cone(Vector3.Down, 150, 90)),
        new(this[arm + 1], 80, () => Hanging(_physique.Arm, 0.85f * _physique.Fist), JointLimits.Hinge(Vector3.Right, -135, 0)),
        new(this[leg], 100, () => Hanging(_physique.Leg, 0.15f), new JointLimits(Vector3.Right, -100, 25, Vector3.Forward, 40, 30)),
        new(this[leg + 1], 80, () => Hanging(_physique.Leg - 0.04f, 0.15f), JointLimits.Hinge(Vector3.Right, 0, 135)),
    ];

    /// <summary>
    /// The effect doesn't play on its own: it starts when a clip comes to Appear and stops at Kill.
    /// </summary>
    private void AddFume(Vector3 place, Emitter layer)
    {
        var fume = AddEffect(Trunk, "Fume", place, layer);
        On(BossSkinEffectSoundType.Appear, fume.Play);
        On(BossSkinEffectSoundType.Kill, fume.Stop);
    }

    /// <summary>
    /// Swaps the eyes by scale, as both sets are bones of one mesh. Nothing here swaps them back.
    /// </summary>
    private void CrossEyes()
    {
        this[Eyes].LocalScale = new Vector3(Anatomy.Hidden);
        this[Crosses].LocalScale = Vector3.One;
    }

    private void Quake(Tremor tremor)
    {
        var source = this[tremor switch
        {
            Tremor.LeftFoot => FootL,
            Tremor.RightFoot => FootR,
            Tremor.LeftHand => HandL,
            Tremor.RightHand => HandR,
            _ => Chest,
        }];
        var dust = _dust[(int)tremor];
        var isHand = tremor is Tremor.LeftHand or Tremor.RightHand;
        // Feet and a falling body raise dust at the height of the root, even if the bone is
        // higher: a chest 3 above the root still gives dust at the root's level. A hand keeps its
        // own height, since its blow may land above the ground.
        dust.Object.Position = isHand ? source.Position : source.Position with { Y = Root.Position.Y };
        dust.Play();
        if (tremor is Tremor.LeftFoot or Tremor.RightFoot)
            _voice.PlayBossSound(BossSkinEffectSoundType.Step);
        else if (tremor == Tremor.Fall && Camera.Main?.Object is { Parent: not null } camera)
            Tween.Shake(camera.Parent, seconds: 1.1f, strength: 0.25f);
    }
}
