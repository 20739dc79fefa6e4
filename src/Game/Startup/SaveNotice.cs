using Vantors.Engine.Screens;
using Vantors.Engine.Storage;

namespace Vantors.Game.Startup;

/// <summary>Tells the player, once in a run and over whatever is shown, that their progress is not being saved.</summary>
public sealed class SaveNotice : Behaviour
{
    public const string TemplateKey = "Prefabs/SaveNotice.prefab";

    private const float ReadingSeconds = 8;
    private const float FadeSeconds = 0.5f;

    private float _age;

    public required AlphaGroup Fade { get; init; }

    public static async Task ShowWhenSavingFails()
    {
        await Wait.Until(() => SavedValues.HasFailed, Run.Alive);
        (await Asset.LoadAsync<Template>(TemplateKey)).Instantiate().SurvivesSceneChange = true;
    }

    protected override void OnUpdate()
    {
        _age += Time.UnscaledDelta;
        Fade.Alpha = Mathx.Clamp01(MathF.Min(_age, ReadingSeconds - _age) / FadeSeconds);
        if (_age >= ReadingSeconds)
            Object.Destroy();
    }
}
