using Vantors.Engine.Animation;
using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Results.Prizes;

/// <summary>What the win screen's bar counts, and the skin that it leads to.</summary>
public interface IProgressRewardBehaviour
{
    /// <summary>The skin is given without a video.</summary>
    bool IsFree { get; }

    string AdPlace { get; }

    int GetRewardProgressStep();

    int GetMaxProgressSteps();

    /// <summary>With <paramref name="reward"/>, the bar is full and starts again.</summary>
    void SetRewardProgressStep(int progress, bool reward);

    bool HasReward();

    Task ShowReward(SceneObject dummyHolder);

    void GiveReward();

    void SkipReward();

    string GetProgressTitleId();
}

/// <summary>A bar with its percentage, on a block that the animator brings in and takes away.</summary>
public sealed record ProgressBar(Animator Animator, Image Image, Label Label)
{
    public void Show(float share)
    {
        Image.FillAmount = share;
        Label.Text = $"{(int)(share * 100)}%";
    }
}
