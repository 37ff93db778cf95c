/*
 * Checks how the ruby balance of a save changes through the rubies controller, and which events go
 * with each change. The constructor starts a game on a new save and turns five events into short
 * texts in one shared list, so that a test compares kind, number and order of the announcements at
 * once. Tests write fields of the save directly and then call the controller.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Economy;

public sealed class RubyTests : LogicTest
{
    private readonly UserDataModel _save;
    private readonly List<string> _events = [];

    public RubyTests()
    {
        _save = Play(new());
        UserDataEvents.RubyAmountChanged += balance => _events.Add($"{balance}");
        UserDataEvents.RubiesAdded += (rubies, _) => _events.Add($"+{rubies}");
        UserDataEvents.RubyAmountChangedWithOrigin += (rubies, origin) => _events.Add($"+{rubies} {origin}");
        UserDataEvents.RubiesConvertedForDesktop += () => _events.Add("converted");
        AudioEvents.PlaySFX += sound => _events.Add($"sound {sound}");
    }

    private static RubiesController Rubies => Controllers.rubiesController;

    /// <summary>
    /// The balance starts at 3, so adding 4 gives 7 and a historic total of 4. Adding -5 stops at 0
    /// instead of -2 and leaves the historic total alone. Amounts of zero or less announce nothing
    /// but the balance.
    /// </summary>
    [Theory]
    [InlineData(4, RubiesOrigin.Quests, 7, 4, "+4, +4 Quests, 7, sound 38")]
    [InlineData(4, RubiesOrigin.None, 7, 4, "+4, 7, sound 38")]
    [InlineData(0, RubiesOrigin.Quests, 3, 0, "3")]
    [InlineData(-5, RubiesOrigin.None, 0, 0, "0")]
    public void Every_change_is_announced(double added, RubiesOrigin origin, double balance, double historic, string events)
    {
        _save.rubies = 3;
        Rubies.AddRubies(added, origin);
        Assert.Equal((balance, historic), (Rubies.GetCurrentRubies(), Rubies.GetHistoricRubies()));
        Assert.Equal(events, string.Join(", ", _events));
    }

    [Fact]
    public void Nobody_spends_more_than_there_is()
    {
        _save.rubies = 9.5;
        Assert.False(Rubies.DeductRubies(10));
        Assert.Empty(_events);
        Rubies.PurchaseRubies(100, RubiesOrigin.OfferPurchase);
        // 9.5 and the 100 bought make 109.5, so 0.5 is left. Spending does not lower the count of
        // recent purchases.
        Assert.True(Rubies.DeductRubies(109));
        Assert.Equal((0.5, 100), (_save.rubies, Rubies.GetNumRubiesRecentlyPurchased()));
        Controllers.ClearSessionPurchaseHistory();
        Assert.Equal(0, Rubies.GetNumRubiesRecentlyPurchased());
    }

    /// <summary>
    /// The origin in the save decides, and the display counts when the origin is null. Conversion
    /// multiplies rubies and pending raid rubies by ten; with 0 rubies the pending 3 still become
    /// 30, but silently.
    /// </summary>
    [Theory]
    [InlineData("pc", DisplayKind.Phone, 25, 250, 30, "250, converted")]
    [InlineData("pc", DisplayKind.Phone, 0, 0, 30, "")]
    [InlineData("mobile", DisplayKind.Desktop, 25, 25, 3, "")]
    [InlineData(null, DisplayKind.Desktop, 25, 250, 30, "250, converted")]
    [InlineData(null, DisplayKind.Phone, 25, 25, 3, "")]
    public void Old_desktop_saves_are_converted_once(
        string? origin, DisplayKind display, double rubies, double converted, double pending, string events)
    {
        Machine.Display = display;
        (_save.saveOrigin, _save.rubies, _save.pendingRaidRubies, _save.rubyConversion) = (origin, rubies, 3, 0);
        Rubies.HandleRubyConversion();
        // The second call must change nothing: the first has set the conversion mark to 1, even on
        // saves that needed no conversion.
        Rubies.HandleRubyConversion();
        Assert.Equal((converted, pending, 1), (_save.rubies, _save.pendingRaidRubies, _save.rubyConversion));
        Assert.Equal(events, string.Join(", ", _events));
    }
}
