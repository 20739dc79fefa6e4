namespace Vantors.Game.Ui;

/// <summary>An empty screen that stands for the level being played.</summary>
public sealed class FakeGameScreen : BaseScreen
{
    public override UIScreens GetScreenType() => UIScreens.GameScreen;
}
