using Vantors.Engine.Screens.Art;
using static Vantors.Game.Ui.Map.MainMenuMapPoint;

namespace Vantors.Game.Ui.Map;

/// <summary>A regular point in one colour: its disc, and the sign on it for each type of level that has one.</summary>
public sealed record MainMenuMapPointInner(Artwork DiscSprite, Artwork SimpleSprite, Artwork HostageSprite, Artwork HardSprite)
{
    public Artwork? SpriteOf(LevelType type) => type switch
    {
        LevelType.Simple => SimpleSprite,
        LevelType.Hostage => HostageSprite,
        LevelType.Hard => HardSprite,
        _ => null,
    };
}

/// <summary>The marker of one boss skin, leaning left and leaning right, each in the order of <see cref="PointColor"/>.</summary>
public sealed record MapPointBossSprite(string Name, IReadOnlyList<Artwork> Sprites, IReadOnlyList<Artwork> RightSprites)
{
    public Artwork SpriteOf(PointColor color, bool isRight) => (isRight ? RightSprites : Sprites)[(int)color];
}
