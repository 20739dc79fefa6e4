/*
 * Turns clicks on single stars into a rating. A RateStar passes its button's click on with itself
 * as the argument, and the controller lights the row by comparing indexes, updates StarsOn and
 * then tells its own listeners.
 */
using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Menus;

/// <summary>A row of stars, lit up to the one that was clicked.</summary>
public sealed class RateStarsController : Behaviour
{
    public event Action? StarClicked;

    public required IReadOnlyList<RateStar> Stars { get; init; }

    public int StarsOn { get; private set; }

    protected override void OnCreate()
    {
        foreach (var star in Stars)
            star.StarClicked += OnStarClicked;
    }

    /// <summary>
    /// With indexes counted from 0, -1 lights no star and puts StarsOn back to 0.
    /// </summary>
    protected override void OnEnable() => LightUpTo(-1);

    private void OnStarClicked(RateStar clicked)
    {
        // Comes before the event, so that a listener reads the new StarsOn.
        LightUpTo(clicked.Index);
        StarClicked?.Invoke();
    }

    private void LightUpTo(int index)
    {
        foreach (var star in Stars)
            star.SetState(star.Index <= index);
        // With indexes 0 to 4, a click on index 2 lights three stars and gives 3.
        StarsOn = Stars.Count(star => star.Index <= index);
    }
}

/// <summary>Makes the button on its object a star of a rating.</summary>
public sealed class RateStar : Behaviour
{
    public event Action<RateStar>? StarClicked;

    public required int Index { get; init; }

    public required SceneObject OnImage { get; init; }

    public required SceneObject OffImage { get; init; }

    public void SetState(bool on)
    {
        OnImage.SetActive(on);
        OffImage.SetActive(!on);
    }

    protected override void OnCreate() => Object.Require<Button>().Clicked += () => StarClicked?.Invoke(this);
}
