/*
 * Builds the animator of a boss-level giant out of the clips of a Repertoire. The base layer holds
 * the clips as named states, and the fighting ones are linked to each other by the number in
 * AbilityID, so whatever sets that number picks the clip. Gestures, picks and throws fall back to
 * Stand at their end, while a turn lasts until a parameter ends it. Death, the crash and the
 * victory dance can break in from any state, and the flinch plays on a layer of its own.
 */
using Vantors.Engine.Animation;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Skins.Giants;
using static Vantors.Content.Characters.Moves.Postures;

namespace Vantors.Content.Characters.Giants.Moves;

/// <summary>Which clip the giant of a boss level plays for which ability.</summary>
internal static class BossMoves
{
    private const string AbilityId = "AbilityID";
    private const string Stand = "Stand";
    private const string IsRotating = "IsRotating";
    private const float Fade = 0.35f;
    private const float FlinchSeconds = 1;

    private static readonly int[] TurningIds = [3, 13];

    /// <summary>"RunSpeed" is taken but not needed: the legs follow the ground by themselves.</summary>
    public static AnimatorController Of(Giant giant)
    {
        var (controller, moves) = (new AnimatorController(giant.Name).Parameter("RunSpeed"), new Repertoire(giant.Physique));
        var layer = controller.Base;
        (string Name, int Id, Choreography Moves)[] gestures =
        [
            ("Idle", 1, moves.Threatening()),
            ("Roar", 2, moves.Roar()),
            ("IdleShort", 10, moves.Stamping()),
            ("IdleLook", 11, moves.Searching()),
        ];

        // Greeting stays out of the fighting list, so no ability id cuts it short. States are
        // linked by name, so Stand may be named before it is added.
        moves.Greeting().AddTo(layer, "Greeting").Then(Stand, Fade);
        List<AnimatorState> fighting =
        [
            moves.Breathing().AddTo(layer, Stand),
            .. gestures.Select(gesture => gesture.Moves.AddTo(layer, gesture.Name).Then(Stand, Fade)),
            AddTurn(layer, "TurnRight", moves.Turning(1)),
            AddTurn(layer, "TurnLeft", moves.Turning(-1)),
            .. Enum.GetValues<AttackType>().SelectMany(attack => AddAttack(layer, moves, attack)),
        ];
        // An attack's own number leads to its pick. Throws are left out, as they are entered only
        // from the pick.
        var abilities = gestures.Select(gesture => (gesture.Name, gesture.Id))
            .Concat(Enum.GetValues<AttackType>().Select(attack => (Name: $"Pick{attack}", Id: (int)attack))).ToList();
        foreach (var state in fighting)
            AddWays(state, abilities);

        AddEndings(layer, moves, giant);
        AddFlinch(controller.AddLayer(weight: 0));
        Wince.AddTo(controller.AddLayer());
        return controller;
    }

    private static AnimatorState AddTurn(AnimatorLayer layer, string name, Choreography moves)
    {
        var turn = moves.AddTo(layer, name);
        // The clip of a turn loops, so it has no end to wait for. It is left when IsRotating
        // falls, or on AbilityStop with the id at 0.
        turn.To(Stand, 2 * Fade).If(IsRotating, false);
        turn.To(Stand, 2 * Fade).On("AbilityStop").If(AbilityId, 0);
        return turn;
    }

    /// <summary>The id outlives an attack, so the throw ends with its clip.</summary>
    private static AnimatorState[] AddAttack(AnimatorLayer layer, Repertoire moves, AttackType attack)
    {
        var pick = moves.Picking(attack).AddTo(layer, $"Pick{attack}");
        // This way comes before the fallback to Stand, as both fall due when the pick ends. If the
        // id has gone up by one until then, the throw follows, starting from the very stance in
        // which the pick ended.
        pick.To($"Throw{attack}").If(AbilityId, (int)attack + 1).AtEnd();
        return [pick.Then(Stand, 2 * Fade), moves.Throwing(attack).AddTo(layer, $"Throw{attack}").Then(Stand, Fade)];
    }

    private static void AddWays(AnimatorState state, List<(string Name, int Id)> abilities)
    {
        // A state gets no way to itself, or an id that stays set would keep restarting its clip.
        foreach (var (name, id) in abilities.Where(ability => ability.Name != state.Name))
            state.To(name, Fade).If(AbilityId, id);
        foreach (var (name, isInverse) in (ReadOnlySpan<(string, bool)>)[("TurnRight", false), ("TurnLeft", true)])
        {
            // The conditions of a way must all hold, so each id needs its own way: id 13 with both
            // flags set leads to TurnLeft. A turn skips only itself and can still change
            // direction.
            foreach (var id in name == state.Name ? [] : TurningIds)
                state.To(name, 2 * Fade).If(AbilityId, id).If(IsRotating).If("IsRotationInvert", isInverse);
        }
    }

    private static void AddEndings(AnimatorLayer layer, Repertoire moves, Giant giant)
    {
        moves.Dying().AddTo(layer, "Death");
        moves.Smashing().AddTo(layer, "CrashBuilding").Then("Victory", Fade);
        giant.Dance(moves).AddTo(layer, "Victory");
        layer.AnyTo("Death", 0.2f).If("Die");
        // Die must be false here and for Victory, or a late trigger would pull a dying giant out
        // of its death.
        layer.AnyTo("CrashBuilding", Fade).On("CrashBuilding").If("Die", false);
        layer.AnyTo("Victory", 2 * Fade).On("Victory").If("Die", false);
    }

    /// <summary>He braces himself against a salvo: if every rocket threw his head back, many of the next would miss it.</summary>
    private static void AddFlinch(AnimatorLayer layer)
    {
        layer.State("Unhurt").To("Hit", 0.08f).On("Hit");
        layer.State("Hit", Clip.Sampled(FlinchSeconds, Flinching)).Then("Braced")
            .Event(0, nameof(BossSkinSounds.PlayBossSound), (int)BossSkinEffectSoundType.DamageRoar)
            .Event(FlinchSeconds - 0.01f, nameof(BossSkinAnimator.StopHit));
        var braced = layer.State("Braced", new Clip(new Pose()).Hold(0.7f));
        // Each further hit starts the 0.7 s afresh: struck again 0.5 s into Braced, he stays
        // braced until 1.2 s, and only then can his head fly back once more.
        braced.To("Braced").On("Hit");
        braced.Then("Unhurt");
    }

    /// <summary>Added to whatever it does: the chest flies back, and head and arms follow.</summary>
    private static Pose Flinching(float phase)
    {
        var (blow, whip, wobble) = (Jolt(phase, 0.14f), Jolt(phase, 0.24f), Wave(phase, 2) * (1 - phase));
        return new Pose().Position(new Vector3(0, -0.05f, -0.1f) * blow, GiantBone.Hips.Path)
            .Rotation(Quaternion.Euler(-22 * blow, 9 * wobble, 4 * wobble), GiantBone.Chest.Path)
            .Rotation(Quaternion.Euler(-14 * whip, -18 * wobble, 0), GiantBone.Head.Path)
            .Rotation(Quaternion.Euler(26 * whip, 0, 0), GiantBone.Jaw.Path)
            .Position(Vector3.Up * 0.04f * whip, GiantBone.Brows.Path)
            .Scale(new Vector3(1, 1 - 0.8f * blow, 1), GiantBone.Eyes.Path)
            .Rotation(Quaternion.Euler(-30 * whip, 0, 16 * whip), GiantBone.UpperArmR.Path)
            .Rotation(Quaternion.Euler(-30 * whip, 0, -16 * whip), GiantBone.UpperArmL.Path);
    }
}
