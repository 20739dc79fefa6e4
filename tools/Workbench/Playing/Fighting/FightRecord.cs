using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.State;
using Vantors.Workbench.Playing.Modes;

namespace Vantors.Workbench.Playing.Fighting;

/// <summary>What a fight offered the eye, counted over the frames in which the game's time ran.</summary>
internal sealed class FightRecord
{
    /// <summary>Half the height of a figure that stands whole in the picture, from the middle of its collider.</summary>
    private const float HalfFigure = 0.9f;

    private int _frames;
    private int _emptyFrames;
    private int _directedFrames;
    private int _seenFrames;
    private int _chasers;
    private int _framedChasers;
    private float _currentGap;
    private float _longestGap;

    public int MostEnemies { get; private set; }

    public double Empty => Math.Round((double)_emptyFrames / Math.Max(1, _frames), 2);

    public double? Seen => ShareOf(_seenFrames, _directedFrames);

    public double? Framed => ShareOf(_framedChasers, _chasers);

    public double Gap => Math.Round(_longestGap, 1);

    public void Note(Tactics tactics)
    {
        if (Time.Scale == 0)
            return;

        _frames++;
        NoteEnemies(tactics);
        if (tactics.IsSubjectSeen is not { } isSeen)
            return;

        _directedFrames++;
        _seenFrames += isSeen ? 1 : 0;
    }

    public static bool IsInView(IKillable enemy)
    {
        var camera = Data.SceneLinks.MainCamera;
        var (eye, way) = (camera.Object.Position, enemy.Center - camera.Object.Position);
        return camera.Sees(enemy.Center) && !Physics.Raycast(new Ray(eye, way), out _, way.Length(), LayerMaskCustom.Hard, Triggers.Ignore);
    }

    private static double? ShareOf(int some, int all) => all == 0 ? null : Math.Round((double)some / all, 3);

    private static bool IsWhole(IKillable enemy)
    {
        var camera = Data.SceneLinks.MainCamera;
        return camera.Sees(enemy.Center + Vector3.Down * HalfFigure) && camera.Sees(enemy.Center + Vector3.Up * HalfFigure);
    }

    private void NoteEnemies(Tactics tactics)
    {
        var isEmpty = !tactics.LivingEnemies.Any(IsInView);
        _emptyFrames += isEmpty ? 1 : 0;
        _currentGap = isEmpty ? _currentGap + Time.Delta : 0;
        _longestGap = Math.Max(_longestGap, _currentGap);
        MostEnemies = Math.Max(MostEnemies, tactics.LivingEnemies.Count());
        if (tactics.Reason is null)
            NoteFraming(tactics.LivingChasers);
    }

    /// <summary>Once a chase is decided, the camera goes up to the hostage, and the chasers no longer matter.</summary>
    private void NoteFraming(IEnumerable<IKillable> chasers)
    {
        foreach (var chaser in chasers)
        {
            _chasers++;
            _framedChasers += IsWhole(chaser) ? 1 : 0;
        }
    }
}
