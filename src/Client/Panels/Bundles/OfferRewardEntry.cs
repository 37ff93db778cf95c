/*
 * Turns rewards into framed entries of icon and amount, and breaks entries into rows. The offer
 * popup and the confirmation popup both use it, so they look alike. GetIcon sets the rule they
 * share: null means that a reward has no icon of its own, and callers then leave it out or look
 * for a drawing in OfferPicture.
 */
using Client.Ui;
using Engine.Graphics;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Economy;
using Logic.Machine;

namespace Client.Panels;

/// <summary>What an offer brings, as a picture with the amount.</summary>
static class OfferRewardEntry
{
    public const float Spacing = 12, IconWidth = 64;

    /// <summary>
    /// Seven rewards make rows of 4 and 3 on a mobile display, and of 6 and 1 elsewhere; the last
    /// row is simply shorter.
    /// </summary>
    private static int Columns => Platform.IsMobileDisplay() ? 4 : 6;

    /// <summary>As many rows as the display needs.</summary>
    public static IEnumerable<SceneObject> Arrange(IEnumerable<SceneObject> rewards) =>
        rewards.Chunk(Columns).Select(row => new SceneObject("Rewards", new Row { Spacing = Spacing, Align = Align.Middle }) { Children = { row } });

    /// <summary>
    /// Takes the name of a picture and loads it at the common icon width; the other overload is for
    /// pictures already made.
    /// </summary>
    public static SceneObject Build(string icon, string amount) => Build(UiPictures.Sign(icon, IconWidth), amount);

    public static SceneObject Build(Picture icon, string amount) => new("Reward", Frames.Inner(), new Column { Padding = 10, Spacing = 4, Align = Align.Middle })
    {
        // Keeps entries with short amounts from becoming narrower than the rest, while long ones
        // can still grow.
        Box = { MinWidth = 96 },
        Children =
        {
            new("Icon", new Sprite { Picture = icon }) { Box = { Height = IconWidth } },
            new("Amount", Labels.Title(amount)),
        },
    };

    /// <returns>Null for what has no picture.</returns>
    public static string? GetIcon(string reward, double amount) => reward switch
    {
        IAPItemIds.RUBIES => "rubies-5",
        RubyItemIds.RELIC_X_1 or RubyItemIds.RELICS_X_3 => "shop-3relics",
        RubyItemIds.HERO_SOUL_X_1 => "hero-soul",
        RubyItemIds.SOUL_PACK_1 => "shop-soulpack1",
        RubyItemIds.GILDED_HERO_X_1 or RubyItemIds.HERO_PACK_1 => "shop-heropack1",
        RubyItemIds.AUTOZARARID_2 => GetAutoclickerIcon(amount),
        RubyItemIds.TIMELAPSE or RubyItemIds.TIMELAPSE_8_HRS or RubyItemIds.TIMELAPSE_24_HRS
            or RubyItemIds.TIMELAPSE_48_HRS or RubyItemIds.TIMELAPSE_168_HRS => "shop-timelapse",
        _ => null,
    };

    /// <summary>
    /// Amounts below 3 show the single autoclicker, so 2 still does; from 3 on it is the group.
    /// </summary>
    public static string GetAutoclickerIcon(double amount) => amount < 3 ? "shop-1autoclicker" : "shop-autoclickers";
}
