using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Services;
using Vantors.Game.Skins.Choice;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Meshes;

/// <summary>Wears the whole-body mesh that a skin record names.</summary>
public class ConfigurableSkinMeshRenderer : DissolvableSkinMeshRenderer
{
    private Renderer? _bodyRenderer;

    public required ConfigurableSkinSourceBase Source { get; init; }

    public SkinPrefabConfig.SkinData Data { get; private set; } = null!;

    protected override bool FlashesAtDeath => true;

    public override async Task Init()
    {
        await base.Init();
        Data = Source.RequireData();
        _bodyRenderer = SetSkin(await Data.Prefab.LoadAsync(Alive));
    }

    public override void DeathEffect(PlayerBulletEffect effects, Vector3 position)
    {
        base.DeathEffect(effects, position);
        if (!effects.IsCustomDeath)
            AfterDeathEffect();
        if (Data.HideOnDeath)
            HideBody();
    }

    public override Renderer? GetRenderer() => _bodyRenderer;

    /// <summary>Called at an ordinary kill.</summary>
    protected virtual void AfterDeathEffect() { }

    /// <summary>Also hides what was strapped to it.</summary>
    protected void HideBody()
    {
        Hide();
        HideWeapon();
    }
}

/// <summary>A body that vanishes a while after its death.</summary>
public sealed class DelayedDeathSkinMeshRenderer : ConfigurableSkinMeshRenderer
{
    public required float DeathDelay { get; init; }

    protected override void AfterDeathEffect()
    {
        if (GlobalSettings.CanInstantiateBlood())
            LevelServices.Timer?.AddDelayListener(HideBody, DeathDelay);
    }
}

/// <summary>A body of which only the lower half is left after its death.</summary>
public sealed class HalfBodySkinMeshRenderer : ConfigurableSkinMeshRenderer
{
    private SceneObject? _halfObject;

    /// <summary>Each is named like its whole body, with " Half" at the end.</summary>
    public required IReadOnlyList<Template> HalfPrefabs { get; init; }

    public override async Task Init()
    {
        await base.Init();
        if (HalfPrefabs.LastOrDefault(half => half.Name == $"{Data.Prefab.GetName()} Half") is { } match)
            _halfObject = SetSkin(match).Object;
        _halfObject?.SetActive(false);
    }

    protected override void AfterDeathEffect()
    {
        if (!GlobalSettings.CanInstantiateBlood())
            return;

        HideBody();
        _halfObject?.Require<Renderer>().Enabled = true;
        _halfObject?.SetActive(true);
    }
}
