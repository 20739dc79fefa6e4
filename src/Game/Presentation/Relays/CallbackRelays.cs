using Vantors.Engine.Animation;
using Vantors.Engine.Drawing.Effects;

namespace Vantors.Game.Presentation.Relays;

/// <summary>Passes on the clip events named "OnAnimationEvent" of the animator on its object.</summary>
public sealed class AnimationEventHandler : Behaviour
{
    public event Action<int>? AnimationEvent;

    public void OnAnimationEvent(int id) => AnimationEvent?.Invoke(id);

    protected override void OnCreate() => Object.Require<Animator>().Listen(nameof(OnAnimationEvent), id => OnAnimationEvent((int)id));
}

/// <summary>Tells when the particle system on its object has stopped.</summary>
public sealed class ParticleCallbackInvoker : Behaviour
{
    public event Action? OnParticleSystemStop;

    protected override void OnCreate() => Object.Require<ParticleSystem>().Stopped += () => OnParticleSystemStop?.Invoke();
}

/// <summary>Calls back when its object is switched off.</summary>
public sealed class CallbackOnDisable : Behaviour
{
    private Action? _callback;

    public void Init(Action? callback) => _callback = callback;

    protected override void OnDisable() => _callback?.Invoke();
}
