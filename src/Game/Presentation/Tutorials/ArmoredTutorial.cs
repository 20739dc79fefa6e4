using Vantors.Game.Characters;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>The first time that an enemy in view survives a hit, asks for another shot at it.</summary>
public sealed class ArmoredTutorial : ShootTutorial
{
    public ArmoredTutorial() => Type = TutorialType.Armored;

    protected override void OnStart()
    {
        base.OnStart();
        if (IsTutorialComplete)
            Object.Destroy();
        else
            GlobalEventDispatcher.Instance.AddListener<EnemyDamagedEvent>(OnEnemyDamaged, Alive);
    }

    private void OnEnemyDamaged(EnemyDamagedEvent hit)
    {
        var isWaiting = !TutorialStarted && !IsTutorialComplete && Data.LevelState.GameStarted;
        if (isWaiting && !IsReplay && IsMessageFree && IsInPlainView(hit.Enemy))
            Teach(hit.Enemy.Center, LocalisedString.GetLocalisedString("tutorial_armored"), hit.Enemy).Forget(this);
    }
}
