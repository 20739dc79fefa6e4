namespace Vantors.Game.Characters.Signs;

/// <summary>Shows a giant's damage numbers. Hits that land together, as a shotgun's pellets do, make one number.</summary>
public sealed class HitTally : Behaviour
{
    /// <summary>In real time, and less than the pause between two shots of any shotgun.</summary>
    private const float GatherSeconds = 0.08f;

    private (int Damage, Vector3 Position, DamageCause Cause, bool Headshot)? _gathered;
    private float _secondsLeft;

    /// <summary>Enlarges the numbers, as they are seen from afar.</summary>
    public required float Scale { get; init; }

    public void ShowHitValue(int damage, Vector3 position, DamageCause cause, bool headshot)
    {
        if (_gathered is { } earlier && earlier.Cause == cause)
        {
            _gathered = earlier with { Damage = earlier.Damage + damage, Headshot = earlier.Headshot || headshot };
            return;
        }

        ShowGathered();
        _gathered = (damage, position, cause, headshot);
        _secondsLeft = GatherSeconds;
    }

    protected override void OnUpdate()
    {
        if ((_secondsLeft -= Time.UnscaledDelta) <= 0)
            ShowGathered();
    }

    private void ShowGathered()
    {
        if (_gathered is { } hit)
            Marks.ShowHitValue(hit.Damage, hit.Cause, hit.Headshot, hit.Position, Scale);
        _gathered = null;
    }
}
