/*
 * Registers the scene templates for standing, flying and walking enemies and for the standing
 * hostage, and asks the neighbouring registries to add runners, giants, skins and signs.
 * Registering only stores build functions; the components are made when a template is built on a
 * root object. The enemy variants share one builder that returns the new enemy, so that a variant
 * can hang further behaviours on it, such as a halo or a walking round.
 */
using Vantors.Content.Characters.Behaviours;
using Vantors.Content.Characters.Giants;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Characters.Signs;
using Vantors.Game.ChunkElements;
using Vantors.Game.Presentation;

namespace Vantors.Content.Characters.Templates;

/// <summary>The characters that chunks place. Their origin is at the feet; their skin is chosen and built when they start.</summary>
public static class CharacterTemplates
{
    public static void Register(AssetCatalog catalog)
    {
        // Builders look up the mark's template when they run, not here. That is why the signs may
        // be registered last in this method.
        catalog.AddTemplate("Characters/Enemy", root => BuildEnemy(root, HealthType.Simple, markHeight: 2.3f));
        catalog.AddTemplate("Characters/EnemyArmored", root => BuildEnemy(root, HealthType.Armored, markHeight: 2.7f));
        catalog.AddTemplate("Characters/EnemyHeroic", BuildHeroic);
        catalog.AddTemplate("Characters/EnemyFlying", root => BuildEnemy(root, HealthType.Simple, markHeight: 2.3f, flies: true));
        catalog.AddTemplate("Characters/EnemyPacing", root => BuildWalking(root, mostLegs: 8));
        catalog.AddTemplate("Characters/EnemyComing", root => BuildWalking(root, mostLegs: 1));
        catalog.AddTemplate("Characters/Hostage", BuildHostage);
        RunnerTemplates.Register(catalog);
        GiantTemplates.Register(catalog);
        EnemySkins.Register(catalog);
        RunnerSkins.Register(catalog);
        FriendlySkins.Register(catalog);
        CharacterSigns.Register(catalog);
    }

    /// <summary>
    /// The argument is evaluated first, so the enemy and its parts are on the root before the halo
    /// that refers to it.
    /// </summary>
    private static void BuildHeroic(SceneObject root) =>
        root.Add(new Halo(BuildEnemy(root, HealthType.Heroic, markHeight: 2.5f), Color.Hex(0xFF4438), radius: 1.4f));

    /// <summary>
    /// The movement starts with an empty list of steps and is shared with the rounds, which also
    /// take the limit on legs: 8 for a pacing enemy, 1 for a coming one.
    /// </summary>
    private static void BuildWalking(SceneObject root, int mostLegs)
    {
        var movement = root.Add(new EnemyMovement { MovementSteps = [] });
        root.Add(new Rounds(BuildEnemy(root, HealthType.Simple, markHeight: 2.3f), movement, mostLegs));
    }

    private static Enemy BuildEnemy(SceneObject root, HealthType family, float markHeight, bool flies = false)
    {
        root.Layer = Layers.Enemy;
        var enemy = root.Add(new Enemy
        {
            HealthType = family,
            HealthBarHeight = 2.25f,
            HealthBarScale = family == HealthType.Heroic ? 2.8f : 1,
            HeadShotDelay = 1.5f,
            IsKillByGravity = !flies,
        });
        root.Add(new EnemyMarks
        {
            ExclamationMarkTemplate = Asset.Require<Template>(CharacterSigns.MarkKey),
            ExclamationPosY = markHeight,
        });
        root.Add<DifficultyEnemyEnabler>();
        root.Add<ActivatedRagdoll>();
        root.Add(new Entrance(enemy));
        root.Add(new BlastFlight(enemy));
        // The explicit type argument is needed because the two branches have unrelated types. A
        // flyer gets a jet pack in place of the shadow.
        root.Add<Behaviour>(flies ? new JetPack(enemy) : new ContactShadow(enemy));
        return enemy;
    }

    /// <summary>
    /// The random health type is added before the hostage itself, and the balloon is made while the
    /// hostage's initializer runs, so both precede it on the root.
    /// </summary>
    private static void BuildHostage(SceneObject root)
    {
        root.Layer = Layers.Hostage;
        root.Add<HostageHealthTypeRandom>();
        var hostage = root.Add(new Hostage { HelpBanner = CharacterSigns.AddHelpBalloon(root) });
        root.Add<ActivatedRagdoll>();
        root.Add(new Entrance(hostage));
        root.Add(new BlastFlight(hostage));
        root.Add(new ContactShadow(hostage));
    }
}
