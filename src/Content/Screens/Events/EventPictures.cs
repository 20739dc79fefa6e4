using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens.Art;

namespace Vantors.Content.Screens.Events;

/// <summary>The poster and the title plate of each type of event, under "Events/". Its mascot is an icon.</summary>
internal static class EventPictures
{
    public static void Register(AssetCatalog catalog)
    {
        Add("candy", () => Icons.Poster(Icons.Gingerbread, Icons.Lollipop, 0xB070F0, 0xFFC8E4, 0x70DCB8), plate: 0xF0589C);
        Add("dino", () => Icons.Poster(Icons.Raptor, Icons.Volcano, 0xFF8838, 0xFFEC98, 0x48B040), plate: 0xF08018);
        Add("reef", () => Icons.Poster(Icons.Crab, Icons.Coral, 0x1468D8, 0x58E8E8, 0xF8CC78), plate: 0x10B0C8);

        void Add(string type, Func<Artwork> poster, int plate)
        {
            catalog.Add($"Events/{type} poster", poster);
            catalog.Add($"Events/{type} plate", () => Panels.Button(Color.Hex(plate)));
        }
    }
}
