namespace Logic.Content;

/// <summary>A product for real money: <c>purchaseType</c> "ruby" grants its credits, "autotapper" an autoclicker.</summary>
public sealed class OrderData : Data
{
    public uint credits;
    public uint priceUsdCents;
    public float bonus;
    public string name = "";
    public string description = "";
    public string itemId = "";
    public string purchaseType = "";
}
