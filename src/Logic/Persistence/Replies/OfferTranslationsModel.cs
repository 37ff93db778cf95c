/*
 * Saves translated texts by string key, with no entries at first.
 */
namespace Logic.Persistence;

public sealed class OfferTranslationsModel : Model
{
    [Saved] public Dictionary<string, string> translatedText = [];
}
