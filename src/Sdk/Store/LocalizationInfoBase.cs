namespace TallowmereSdk;

/// <summary>Where the prices are meant for.</summary>
public abstract record LocalizationInfoBase
{
    public string ExpectedCountry { get; set; } = "";
    public string ExpectedCurrency { get; set; } = "";
    public ProductType? ProductType { get; set; }
}
