using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Characters.Signs;

/// <summary>A character's health bar, which it borrows from the pool while it is in play.</summary>
public sealed class HealthBarLoan(Killable character)
{
    private HealthBar? _bar;

    /// <summary>False for a character that one hit kills, or whose health is shown elsewhere.</summary>
    public bool IsWanted
    {
        get;
        set
        {
            field = value;
            if (!value)
                Return();
        }
    }

    public async Task Borrow(int healthLevel)
    {
        if (!IsWanted || _bar is not null || await PoolManager.SpawnObject(PoolItemType.EnemyHealthBar) is not { } spawned)
            return;

        _bar = spawned.Require<HealthBar>();
        _bar.Init(character.Object, character.HealthBarHeight, character.HealthBarScale, healthLevel);
        Refresh();

        // The bar may have been on its way while the character died.
        if (!character.IsAlive || !IsWanted)
            Return();
    }

    public void Refresh() => _bar?.SetValue((float)character.CurrentHealth / character.MaxHealth);

    public void Return()
    {
        _bar?.Hide();
        _bar = null;
    }
}
