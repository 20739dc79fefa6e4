using Vantors.Engine.Animation;

namespace Vantors.Game.Config.Tuning;

/// <summary>Turns the numbers in chunk files into assets and back. They are positions in the tables, whose order is fixed.</summary>
public abstract class ModeLinks
{
    public IReadOnlyList<AnimatorController> AnimatorControllers { get; init; } = [];

    public IReadOnlyList<Template> CameraPrefabs { get; init; } = [];

    public IReadOnlyList<Template> EnemyPrefabs { get; init; } = [];

    public AnimatorController GetAnimatorController(int number) => AnimatorControllers[number];

    public Template GetCameraPrefab(int number) => CameraPrefabs[number];

    public Template GetEnemyPrefab(int number) => EnemyPrefabs[number];

    public int GetAnimatorControllerId(AnimatorController controller) => NumberOf(controller, AnimatorControllers, "AnimatorController");

    public int GetCameraPrefabId(Template prefab) => NumberOf(prefab, CameraPrefabs, "Camera prefab");

    public int GetEnemyPrefabId(Template prefab) => NumberOf(prefab, EnemyPrefabs, "Enemy prefab");

    /// <summary>An asset that is not in the table is logged and gets the first number.</summary>
    protected int NumberOf<T>(T asset, IReadOnlyList<T> table, string kind) where T : class
    {
        for (var number = 0; number < table.Count; number++)
        {
            if (ReferenceEquals(table[number], asset))
                return number;
        }

        Log.Error($"{kind} not found in {GetType().Name}");
        return 0;
    }
}

/// <summary>The numbered assets of boss chunks.</summary>
public sealed class BossModeLinks : ModeLinks
{
    public const string Key = "Configs/BossModeLinks.asset";
}
