/*
 * Checks which price the price book shows when several sources name one, and the language codes
 * for the desktop store. A product must first be registered by its sku with a price in cents; a
 * localized price then replaces the dollars until they are forced back. For a product never
 * registered, the price in the offer counts.
 */
using Logic.Economy;
using Logic.Saves;

namespace Logic.Tests.Economy;

public class StoreTests : LogicTest
{
    [Fact]
    public void The_price_in_the_players_money_wins_over_dollars()
    {
        var offer = new OfferModel { sku = "pack", price = 499 };
        PriceBook.RegisterSku("pack", 1234_05);
        // A second registration does not replace the first: 123405 cents stay $1234.05. They also
        // win over the 499 in the offer.
        PriceBook.RegisterSku("pack", 1);
        Assert.Equal(("$1234.05", 1234.05m, true), (PriceBook.GetPriceString(offer), PriceBook.GetPrice(offer), PriceBook.HasUnlocalizedSkus()));

        PriceBook.RegisterLocalizedPrice("pack", 5.49m, 549, "5,49 €", "EUR", null);
        var price = PriceBook.GetSkuPricing(offer);
        Assert.Equal(("5,49 €", 549u, "EUR"), (PriceBook.GetPriceString(offer), price.chosenPriceMinorUnits, price.currencyCode));

        PriceBook.ForceUSD("pack");
        // The pricing object was fetched before the dollars were forced, yet it shows USD now. The
        // price book changes the entry in place, so whoever holds it sees the change.
        Assert.Equal(("$1234.05", "USD", false), (PriceBook.GetPriceString(offer), price.currencyCode, PriceBook.HasUnlocalizedSkus()));
    }

    [Fact]
    public void Unknown_products_cost_what_the_offer_says()
    {
        var offer = new OfferModel { sku = "new", price = 5 };
        // This sku was never registered, so the localized price is ignored and the 5 cents of the
        // offer remain.
        PriceBook.RegisterLocalizedPrice("new", 1, 1, "1 €", "EUR", null);

        Assert.Equal(("$0.05", 0.05m), (PriceBook.GetPriceString(offer), PriceBook.GetPrice(offer)));
        Assert.Empty(PriceBook.GetUnlocalizedSkus());

        // The mobile variant does take effect for an unknown sku. It brings no formatted text, so
        // the price string becomes null instead of falling back to the offer.
        PriceBook.RegisterMobileLocalizedPrice("new", 2, "EUR");
        Assert.Null(PriceBook.GetPriceString(offer));
    }

    /// <summary>
    /// The case of the input carries over, as "English" gives "EN". Brazil shows that a code can
    /// include a region.
    /// </summary>
    [Theory]
    [InlineData("english", "en")]
    [InlineData("English", "EN")]
    [InlineData("brazil", "pt-BR")]
    [InlineData("koreana", "ko")]
    public void Languages_of_the_desktop_store_have_codes(string language, string code) =>
        Assert.Equal(code, SteamController.ISO6391GetCode(language));
}
