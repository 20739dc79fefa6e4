using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Elements;

/// <summary>Gives the image on its object the icon of the mobile system that the game runs on, if there is one.</summary>
public sealed class PlatformIconSelector : Behaviour
{
    public Artwork? IosIcon { get; init; }

    public Artwork? AndroidIcon { get; init; }

    protected override void OnStart()
    {
        if ((PlatformUtils.IsAndroid() ? AndroidIcon : PlatformUtils.IsIos() ? IosIcon : null) is { } icon)
            Object.Require<Image>().Artwork = icon;
    }
}
