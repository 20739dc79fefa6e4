using System.Text.Json.Nodes;
using Vantors.Game;

namespace Vantors.Workbench.Playing;

/// <summary>A level that is in no list: it takes the place of every level of the main list for one run.</summary>
public sealed record TrialLevel(LevelType Type, params IReadOnlyList<string> Chunks)
{
    /// <summary>Its number unless another is given: the lessons are over there, and no stage ends.</summary>
    public const int Number = 12;

    /// <summary>Unset, the default world of the level's type.</summary>
    public string? World { get; init; }

    public string? Boss { get; init; }

    private string DefaultWorld => Type switch
    {
        LevelType.CoverMode => "cover_mode_default",
        LevelType.BossMode => "boss_mode_default",
        LevelType.DestroyBossMode => "destroy_boss_world_default",
        _ => "default",
    };

    public string ToMainList() => new JsonObject
    {
        ["levels_info"] = new JsonArray(new JsonObject
        {
            ["type"] = $"{Type}",
            ["world_id"] = World ?? DefaultWorld,
            ["boss_id"] = Boss ?? "",
            ["chunks"] = new JsonArray([.. Chunks.Select(chunk => JsonValue.Create(chunk))]),
        }),
    }.ToJsonString();
}
