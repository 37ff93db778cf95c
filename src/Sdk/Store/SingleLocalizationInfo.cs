/*
 * Carries one price, which LocalizeAsync wraps into a list of one.
 */
namespace TallowmereSdk;

public record SingleLocalizationInfo : LocalizationInfoBase
{
    public Money Price { get; set; } = Money.Zero("USD");
}
