using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;
using Vantors.Engine.Screens;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Signs;

/// <summary>The pooled bar that floats over a character with more than one point of health.</summary>
public sealed class HealthBar : Behaviour, IPoolItem
{
    /// <summary>Metres toward the camera for each unit of scale. That of a heroic enemy clears the pillars round him.</summary>
    private const float Pull = 3;

    private SceneObject? _target;
    private Vector3 _offset;
    private float _scale;
    private bool _hasLevel;

    /// <summary>A sprite of the shape <see cref="SpriteShape.Bar"/>.</summary>
    public required SpriteRenderer Renderer { get; init; }

    /// <summary>Shows the health level from the second one on.</summary>
    public required SceneObject Level { get; init; }

    public required Label LevelText { get; init; }

    /// <summary>The fill that is left at zero health.</summary>
    public float MinValue { get; init; }

    public bool RotateOnlyHorizontally { get; init; } = true;

    public PoolItemType PoolItemType { get; set; }

    public void Init(SceneObject target, float height, float scale, int level)
    {
        _target = target;
        _offset = Vector3.Up * height;
        _scale = scale;
        Renderer.Pull = Pull * scale;
        _hasLevel = level > 0;
        LevelText.Text = $"{level + 1}";
        OnLateUpdate();
    }

    public void SetValue(float progress) => Renderer.Seed = Mathx.Lerp(MinValue, 1, progress);

    public void Hide() => ReturnToPool();

    public SceneObject GetSceneObject() => Object;

    public void PrepareSpawn() => Object.SetActive(true);

    public void ReturnToPool()
    {
        _target = null;
        Object.SetActive(false);
        PoolManager.ReturnToPool(this);
    }

    protected override void OnLateUpdate()
    {
        if (_target is null || Camera.Main is not { } camera)
            return;

        // The close-up of a shooter looks up at him, through his bar.
        var isShown = GlobalSettings.HudEnabled && !KillCameraAnimator.IsAnimation;
        Renderer.Enabled = isShown;
        Level.SetActive(_hasLevel && isShown);

        // It grows with whoever springs from a new floor.
        var growth = _target.Get<Swell>()?.Size ?? 1;
        Object.LocalScale = new Vector3(_scale * growth);
        Object.Position = _target.Position + _offset * growth;
        var away = Object.Position - camera.Object.Position;
        Object.Forward = RotateOnlyHorizontally ? away.Flat : away;
    }
}
