/*
 * Carries several prices for LocalizeManyAsync, which throws unless each is in USD.
 */
namespace TallowmereSdk;

public record MultiLocalizationInfo : LocalizationInfoBase
{
    public Money[] Prices { get; set; } = [];
}
