using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Chunks.Kinds;

namespace Vantors.Content.ChunkSources.Classic;

/// <summary>Reads what a source says about an enemy, and works out the rest from where the enemy stands.</summary>
internal static class EnemySyntax
{
    private const float DefaultStun = 0.05f;

    /// <summary>Whoever has been hit first reels, and then shows his mark again for a second.</summary>
    private const float DefaultShootDelta = 0.2f;

    /// <summary>An enemy lets the camera arrive before it takes notice.</summary>
    private const float ArrivalGrace = 0.02f;

    /// <summary>An enemy who walks is busy with that until this much progress before his shot.</summary>
    private const float WalkersWarning = 0.24f;

    private static readonly string[] Difficulties = ["default", "easy", "normal", "hard"];

    public static EnemyData ReadEnemy(SourceNode node, CameraPass pass)
    {
        var source = node.Properties;
        var idle = source["pose"]?.Constant<EnemyIdleState>() ?? EnemyIdleState.Stay;
        var phases = source["once"]?.Flag == true ? [ReadWindow(node, pass)] : ReadPhases(node, pass);
        return new EnemyData(
            node.Id,
            phases[0].AttentionPercent,
            phases[0].StartShootPercent,
            idle,
            source["aim"]?.Constant<EnemyAimShootState>() ?? AimFor(idle),
            source["after"]?.Constant<EnemyIdleState>() ?? idle,
            source["stun"]?.Fraction ?? DefaultStun,
            source["falls"]?.Flag ?? source["flight"] is null,
            source["once"]?.Flag == true ? [] : phases);
    }

    public static DifficultyEnemyEnablerData ReadWhen(SourceNode node, SourceValue when)
    {
        var named = when.OneOrMore.ConvertAll(name =>
            Difficulties.Contains(name.Text) ? name.Text : throw name.Expected($"some of {string.Join(", ", Difficulties)}"));
        return new(node.Id, named.Contains("default"), named.Contains("easy"), named.Contains("normal"), named.Contains("hard"));
    }

    public static AirEnemyMovementData ReadFlight(SourceNode node, Properties flight)
    {
        var curve = flight["curve"] is { } given
            ? CurveSyntax.Read(given)
            : AnimationCurve.EaseInOut((0, 0), (flight["seconds"]?.Positive ?? 2, 1));
        return new AirEnemyMovementData(
            node.Id,
            flight.Required("to").Vector,
            curve.EndTime > 0 ? AnimationCurveData.FromAnimationCurve(curve) : throw flight.Place.Error("the flight takes no time"),
            flight["loop"]?.Flag ?? false,
            flight["onNotice"]?.Flag ?? false);
    }

    private static EnemyAimShootState AimFor(EnemyIdleState idle) => idle switch
    {
        EnemyIdleState.Sit or EnemyIdleState.SitLow => EnemyAimShootState.SitHandUp,
        EnemyIdleState.SitOn => EnemyAimShootState.SittingAim,
        _ => Enum.TryParse<EnemyAimShootState>($"{idle}", out var namesake) ? namesake : EnemyAimShootState.Stay,
    };

    private static List<EnemyPhaseData> ReadPhases(SourceNode node, CameraPass pass) => node.Properties["phases"] switch
    {
        null => [ReadWindow(node, pass)],
        { Items: [] } none => throw none.Expected("one or more phases"),
        var phases => phases.Items.ConvertAll(phase => Checked(phase.Place, phase.Items switch
        {
            [var notice, var from, var to] => new(notice.Fraction, from.Fraction, to.Fraction, DefaultShootDelta),
            [var notice, var from, var to, var delta] => new(notice.Fraction, from.Fraction, to.Fraction, delta.Fraction),
            _ => throw phase.Expected("[notice, from, to] or [notice, from, to, delta]"),
        })),
    };

    /// <summary>A window that would reach over the start or the end of the pass slides inside it.</summary>
    private static EnemyPhaseData ReadWindow(SourceNode node, CameraPass pass)
    {
        var faced = node.Properties["faced"]?.Fraction ?? pass.Facing(node.Object.Position);
        var window = (node.Properties["window"]?.Vector ?? pass.Window) + new Vector3(faced);
        window += new Vector3(Math.Max(0, pass.Entry + ArrivalGrace - window.X) - Math.Max(0, window.Y - CameraPass.LatestShot));
        var shot = pass.Pace(window.Y, faced, node.Object.Position);
        var notice = window.X + Math.Min(0, shot - window.Y);
        if (node.Has<EnemyMovement>())
            notice = Math.Max(notice, shot - WalkersWarning);
        var end = Math.Min(window.Z + shot - window.Y, Math.Min(1, pass.LastSight(faced, node.Object.Position)));
        return Checked(node.Place, new EnemyPhaseData(notice, shot, end, DefaultShootDelta));
    }

    private static EnemyPhaseData Checked(SourcePlace place, EnemyPhaseData phase) =>
        phase is ( >= 0 and var notice, < 1 and var from, var to, _) && notice < from && from <= to
            ? phase
            : throw place.Error("an enemy's window needs 0 <= notice < from <= to, and from < 1");
}
