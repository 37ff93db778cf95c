namespace Engine.Assets;

/// <summary>Files that share a label, and the addresses that they are asked for by.</summary>
/// <param name="Folder">Below the content folder; files in folders inside it belong to the group.</param>
/// <param name="Address">How an address is made: "*" stands for the file's path in the folder, without its ending.</param>
public sealed record AssetGroup(string Label, string Folder, string Address);
