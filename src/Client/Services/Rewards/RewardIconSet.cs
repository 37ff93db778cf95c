/*
 * Finds the name of a reward's picture by its type and asks UiPictures for it at the wanted width.
 * Only rubies look at the amount as well.
 */
using Client.Ui;
using Engine.Graphics;
using TallowmereSdk;

namespace Client.Services;

/// <summary>What rewards of the server look like.</summary>
public static class RewardIconSet
{
    /// <summary>Null for a kind without a picture.</summary>
    public static Picture? GetSprite(RewardItem? reward, float width) => GetName(reward) is { } name ? UiPictures.Sign(name, width) : null;

    /// <summary>
    /// A null reward ends in the last arm. The ruby arms are tried from the left: 199 gives
    /// rubies-2, 200 gives rubies-3, 550 and 1100 give rubies-5, 1101 gives rubies-8.
    /// </summary>
    private static string? GetName(RewardItem? reward) => reward?.Type switch
    {
        RewardTypes.rubies => ReadAmount(reward) switch { < 200 => "rubies-2", < 550 => "rubies-3", <= 1100 => "rubies-5", _ => "rubies-8" },
        RewardTypes.gold => "gold-bag",
        RewardTypes.heroSouls => "hero-soul",
        RewardTypes.autoZararid => "shop-1autoclicker",
        RewardTypes.autoZararidSkin => "skin",
        _ => null,
    };

    /// <summary>
    /// Text that is no whole number counts as 0 and so gets the smallest picture instead of an
    /// exception.
    /// </summary>
    private static int ReadAmount(RewardItem reward) => int.TryParse(reward.RawValue, out int amount) ? amount : 0;
}
