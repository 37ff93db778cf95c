/*
 * Maps the texts of an offer to the server's translations.
 */
using Logic.Core;

namespace Logic.Economy;

public sealed class OfferTranslationsModel : Model
{
    [Saved] public Dictionary<string, string> translatedText = [];
}
