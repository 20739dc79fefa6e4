namespace Vantors.Game.Presentation.Relays;

/// <summary>Destroys its object after some game time, or as soon as it is switched off.</summary>
public sealed class Lifetime : Behaviour
{
    public required float LifeTime { get; set; }

    protected override void OnUpdate()
    {
        LifeTime -= Time.Delta;
        if (LifeTime < 0)
            Object.Destroy();
    }

    protected override void OnDisable() => Object.Destroy();
}
