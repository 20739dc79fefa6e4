using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.State;
using Vantors.Workbench.Playing.Modes;

namespace Vantors.Workbench.Playing.Fighting;

/// <summary>What a fight offered the eye, counted over the frames in which the game's time ran.</summary>
internal sealed class FightRecord
{
    private int _frames;
    private int _emptyFrames;
    private int _framedFrames;
    private int _seenFrames;

    public int MostEnemies { get; private set; }

    public double Empty => Math.Round((double)_emptyFrames / Math.Max(1, _frames), 2);

    public double? Seen => _framedFrames == 0 ? null : Math.Round((double)_seenFrames / _framedFrames, 3);

    public void Note(Tactics tactics)
    {
        if (Time.Scale == 0)
            return;

        _frames++;
        _emptyFrames += tactics.LivingEnemies.Any(IsInView) ? 0 : 1;
        MostEnemies = Math.Max(MostEnemies, tactics.LivingEnemies.Count());
        if (tactics.IsSubjectSeen is not { } isSeen)
            return;

        _framedFrames++;
        _seenFrames += isSeen ? 1 : 0;
    }

    public static bool IsInView(IKillable enemy)
    {
        var camera = Data.SceneLinks.MainCamera;
        var (eye, way) = (camera.Object.Position, enemy.Center - camera.Object.Position);
        return camera.Sees(enemy.Center) && !Physics.Raycast(new Ray(eye, way), out _, way.Length(), LayerMaskCustom.Hard, Triggers.Ignore);
    }
}
