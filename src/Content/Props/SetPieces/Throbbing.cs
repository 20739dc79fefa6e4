using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Content.Props.SetPieces;

/// <summary>Pops up and then beats, to call for a shot, until the chase is decided.</summary>
internal sealed class Throbbing : Behaviour
{
    private float _age;

    protected override void OnCreate()
    {
        EventBus.AddListener<EnemyReachedAgentEvent>(_ => Object.SetActive(false), Alive);
        EventBus.AddListener<AgentReachedFinish>(_ => Object.SetActive(false), Alive);
    }

    protected override void OnEnable() => Object.LocalScale = new(0.1f);

    protected override void OnUpdate()
    {
        _age += Time.Delta;
        Object.LocalScale = new(Mathx.Clamp01(0.1f + _age * 6) * (1 + MathF.Sin(_age * 9) * 0.14f));
    }
}
