namespace Vantors.Engine.Assets;

/// <summary>Names an asset without loading it. A data file writes it as a text, which is handed to the type's constructor.</summary>
public interface IAssetLink
{
    /// <summary>Empty when the link names nothing.</summary>
    string Key { get; }

    Type AssetType { get; }
}
