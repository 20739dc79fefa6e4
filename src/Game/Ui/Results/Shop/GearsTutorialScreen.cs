/*
 * Shows the text about gears and closes after its leaving animation. The continue button and the
 * back key share OnContinue, which only starts that animation; Close follows when the animation
 * raises its event. WeaponShop opens this screen and records the tutorial as complete.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Presentation.Relays;
using Vantors.Game.Publisher;

namespace Vantors.Game.Ui.Results.Shop;

/// <summary>Explains gears, once in a player's life.</summary>
public sealed class GearsTutorialScreen : BaseScreen
{
    public const string OutTrigger = "Out";

    private bool _isLeaving;

    public required Button ContinueButton { get; init; }
    public required Label DescriptionText { get; init; }
    public required Animator Animator { get; init; }
    public required AnimationEventHandler AnimationEventHandler { get; init; }

    public override BackKeyRank? BackRank => BackKeyRank.Dialog;

    public override UIScreens GetScreenType() => UIScreens.GearsTutorialScreen;

    public override Task Show()
    {
        ContinueButton.Clicked += OnContinue;
        DescriptionText.Text = Orvane.getLocalizedString("gears_tutor_text", "<sprite index=0>");
        return base.Show();
    }

    protected override void OnBack() => OnContinue();

    private void OnContinue()
    {
        // Another press during the animation would add a second handler and call Close twice.
        if (_isLeaving)
            return;

        _isLeaving = true;
        // Added only on leaving, so that events of earlier animations do not close the screen, and
        // before the trigger, so that the closing event is not missed.
        AnimationEventHandler.AnimationEvent += _ => Close();
        Animator.SetTrigger(OutTrigger);
    }
}
