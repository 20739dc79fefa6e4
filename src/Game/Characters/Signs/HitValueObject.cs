using Vantors.Engine.Cameras;
using Vantors.Engine.Screens;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Utilities;

namespace Vantors.Game.Characters.Signs;

/// <summary>The pooled damage number that jumps out of a hit and fades, in real time.</summary>
public sealed class HitValueObject : Behaviour, IPoolItem
{
    private float _lifeTime;
    private float _timer;
    private float _gravity;
    private Vector2 _velocity;
    private Color _defaultColor;

    public required Label Text { get; init; }

    /// <summary>The child that flies, while the root stays at the hit and faces the camera.</summary>
    public required SceneObject TargetTransform { get; init; }

    public required Range<float> LifeTime { get; init; }

    /// <summary>Degrees above the horizontal.</summary>
    public required Range<float> Angle { get; init; }

    public required Range<float> Speed { get; init; }

    public required Range<float> Gravity { get; init; }

    /// <summary>The alpha over the share of the life that has passed.</summary>
    public required AnimationCurve OpacityCurve { get; init; }

    public PoolItemType PoolItemType { get; set; }

    public void Init(int hitValue, Vector3 position, float scale)
    {
        Text.Text = $"{hitValue}";
        SetColor(_defaultColor);
        Object.SetPose(position, Camera.Main?.Object.Rotation ?? Quaternion.Identity);
        Object.LocalScale = new Vector3(scale);
    }

    public void SetColor(Color color) => Text.Color = color.WithAlpha(OpacityCurve.Evaluate(_timer / _lifeTime));

    public SceneObject GetSceneObject() => Object;

    public void PrepareSpawn()
    {
        Object.SetActive(true);
        TargetTransform.LocalPosition = Vector3.Zero;
        _lifeTime = LifeTime.Draw();
        _timer = 0;

        var angle = Angle.Draw();
        var side = Run.State<SideBalance>().NextSide();
        _velocity = new Vector2(side * Mathx.Cos(angle), Mathx.Sin(angle)) * Speed.Draw();
        _gravity = Gravity.Draw();
    }

    public void ReturnToPool()
    {
        Object.SetActive(false);
        PoolManager.ReturnToPool(this);
    }

    protected override void OnCreate() => _defaultColor = Text.Color;

    protected override void OnUpdate()
    {
        _timer += Time.UnscaledDelta;
        if (_timer >= _lifeTime)
        {
            ReturnToPool();
            return;
        }

        SetColor(Text.Color);
        _velocity.Y += _gravity * Time.UnscaledDelta;
        TargetTransform.LocalPosition += new Vector3(_velocity * Time.UnscaledDelta, 0);
    }

    /// <summary>Each number makes the next one likelier to fly to the other side.</summary>
    private sealed class SideBalance
    {
        private float _sideThreshold = 0.5f;

        public int NextSide()
        {
            var isMirrored = Rand.Value > _sideThreshold;
            _sideThreshold *= isMirrored ? 2 : 0.5f;
            return isMirrored ? -1 : 1;
        }
    }
}
