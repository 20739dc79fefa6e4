using Vantors.Content.Buildings.Cottages;
using Vantors.Content.Buildings.Furnishings;
using Vantors.Content.Buildings.Streets;
using Vantors.Content.Buildings.Towers;
using Vantors.Content.Buildings.Town;
using Vantors.Content.Buildings.Town.Districts;

namespace Vantors.Content.Buildings;

/// <summary>Everything in a chunk that stands still.</summary>
public static class BuildingTemplates
{
    public static void Register(AssetCatalog catalog)
    {
        Piece[][] sets =
        [
            Storeys.Pieces,
            Facades.Pieces,
            Rooftops.Pieces,
            Fittings.Pieces,
            Greenery.Pieces,
            Homes.Pieces,
            Workplaces.Pieces,
            Workshops.Pieces,
            Eateries.Pieces,
            Amusements.Pieces,
            Sports.Pieces,
            Exhibitions.Pieces,
            Frontages.Pieces,
            Neon.Pieces,
            StreetFurniture.Pieces,
            CountryHouses.Pieces,
            Yards.Pieces,
            Grounds.Pieces,
            Edgings.Pieces,
            Houses.Pieces,
            Quarters.Pieces,
            Market.Pieces,
            Docks.Pieces,
            Railway.Pieces,
            Funfair.Pieces,
            Rides.Pieces,
            Spaceport.Pieces,
            Park.Pieces,
            Airfield.Pieces,
            Works.Pieces,
            RoundPlaces.Pieces,
        ];
        foreach (var piece in sets.SelectMany(set => set))
            piece.Register(catalog);
    }
}
