using Vantors.Engine.Input;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Services;
using Vantors.Game.Tests.LevelFlow;

namespace Vantors.Game.Tests.Presentation;

/// <summary>A test in a running level whose camera stands still, before a guard and an armored enemy in plain view.</summary>
public abstract class FightTest : LevelTest
{
    protected Enemy Guard { get; private set; } = null!;

    protected Enemy Armored { get; private set; } = null!;

    protected static bool IsAtFullSpeed => Time.Scale == 1 && LevelServices.TimeController.RequestCount == 0;

    protected void StartFight()
    {
        Play("default", "armored");
        Guard = Scene.FindAll<Enemy>()[0];
        Armored = Scene.FindAll<Enemy>()[1];
        LevelServices.CameraTransformManager.MoveSpeed = 0;
        Guard.Object.Position = Pivot.TransformPoint(new Vector3(1, 0, -4)) with { Y = Guard.Object.Position.Y };
        Armored.Object.Position = Pivot.TransformPoint(new Vector3(3, 0, -4)) with { Y = Guard.Object.Position.Y };
        StepFor(5);
    }

    protected void ClickAt(Vector3 worldPoint)
    {
        Controls.Queue.Click(View.WorldToScreen(worldPoint).XY);
        Step(3);
    }
}
