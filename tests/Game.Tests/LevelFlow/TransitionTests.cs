using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Tests.Presentation;

namespace Vantors.Game.Tests.LevelFlow;

public sealed class TransitionTests : FightTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_bullet_in_flight_hurts_nobody_while_the_camera_moves_on_to_the_next_chunk(bool isMovingOn)
    {
        StartFight();
        EventBus.AddListener<BulletInitEvent>(_ => GameServices.CurveProgress.InTransition = isMovingOn);

        ClickAt(Armored.Center);
        StepFor(1);

        Assert.Equal(isMovingOn, Armored.CurrentHealth == Armored.MaxHealth);
    }
}
