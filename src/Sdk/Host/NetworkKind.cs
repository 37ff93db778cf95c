namespace TallowmereSdk;

/// <summary>How this device reaches the internet.</summary>
public enum NetworkKind
{
    None,
    Carrier,
    Local,
}
