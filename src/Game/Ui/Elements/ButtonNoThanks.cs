using Vantors.Engine.Screens;
using Vantors.Game.Publisher;

namespace Vantors.Game.Ui.Elements;

/// <summary>The button that declines an offer, in a big or a small form.</summary>
public sealed class ButtonNoThanks : Behaviour
{
    private bool _isSmall;

    public required Label BigLabel { get; init; }
    public required Label SmallLabel { get; init; }
    public required Button Button { get; init; }

    public string Text
    {
        get => BigLabel.Text;
        set
        {
            BigLabel.Text = value;
            SmallLabel.Text = value;
        }
    }

    public void SetSmall() => ShowForm(isSmall: true);

    public void SetBig() => ShowForm(isSmall: false);

    public void SetTextToNoThanks() => Text = Orvane.getLocalizedString("nothanks");

    protected override void OnStart() => BigLabel.Text = SmallLabel.Text;

    protected override void OnLateUpdate() => ShowForm(_isSmall);

    private void ShowForm(bool isSmall)
    {
        _isSmall = isSmall;
        BigLabel.Object.SetActive(!isSmall);
        SmallLabel.Object.SetActive(isSmall);
    }
}
