using Vantors.Engine.Screens;
using Vantors.Engine.Storage;
using Vantors.Game.Ui;

namespace Vantors.Game.Startup;

/// <summary>Tells the player, over whatever is shown, that their progress is lost or is not being saved.</summary>
public sealed class SaveNotice : Behaviour
{
    public const string TemplateKey = "Prefabs/SaveNotice.prefab";

    private const float ReadingSeconds = 8;
    private const float FadeSeconds = 0.5f;

    private float _age;

    public required AlphaGroup Fade { get; init; }

    public required Label Text { get; init; }

    /// <summary>Tells of each trouble once in a run, and of one at a time.</summary>
    public static async Task ShowWhenNeeded()
    {
        if (SavedValues.Loss is var loss and not SaveLoss.None)
            await Show(loss == SaveLoss.Everything ? "save_lost" : "save_damaged");
        await Wait.Until(() => SavedValues.HasFailed, Run.Alive);
        await Show("save_failed");
    }

    private static async Task Show(string text)
    {
        var notice = (await Asset.LoadAsync<Template>(TemplateKey)).Instantiate();
        notice.SurvivesSceneChange = true;
        notice.Require<SaveNotice>().Text.Text = LocalisedString.GetLocalisedString(text);
        await Wait.Until(() => !notice.Exists, Run.Alive);
    }

    protected override void OnUpdate()
    {
        _age += Time.UnscaledDelta;
        Fade.Alpha = Mathx.Clamp01(MathF.Min(_age, ReadingSeconds - _age) / FadeSeconds);
        if (_age >= ReadingSeconds)
            Object.Destroy();
    }
}
