using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Game.Modes.Boss;
using Vantors.Game.State;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Measures how a fight shows its giant.</summary>
internal sealed class GiantWatch : IOnlooker
{
    /// <summary>Of the shortest giant, in metres.</summary>
    private const float Height = 13.5f;

    private float _cover;

    /// <summary>The least share of the window's height that the giant took, standing upright.</summary>
    public float LeastShare { get; private set; } = float.PositiveInfinity;

    /// <summary>The most game seconds without a clear shot at head or chest. The intro is such a time.</summary>
    public float LongestCover { get; private set; }

    public void Frame(Run run, Action step)
    {
        step();
        if (Scene.FindFirst<BossModeLevelController>()?.GameController is not { IsStarted: true } fight)
            return;

        var (camera, giant) = (Data.SceneLinks.MainCamera, BossPatternController.Current.Boss);
        var isOpen = fight.CanShoot && (IsOpen(camera, giant.Center) || IsOpen(camera, giant.Skin.Body.HeadCollider.Bounds.Center));
        _cover = isOpen ? 0 : _cover + Time.Delta;
        LongestCover = MathF.Max(LongestCover, _cover);
        if (!fight.CanShoot)
            return;

        var feet = giant.Object.Position;
        LeastShare = MathF.Min(LeastShare, camera.WorldToViewport(feet + Vector3.Up * Height).Y - camera.WorldToViewport(feet).Y);
    }

    private static bool IsOpen(Camera camera, Vector3 point)
    {
        var way = point - camera.Object.Position;
        return camera.Sees(point)
            && !Physics.Raycast(new Ray(camera.Object.Position, way), out _, way.Length(), LayerMaskCustom.HardAll, Triggers.Ignore);
    }
}
