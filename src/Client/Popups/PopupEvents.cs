using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Popups;

public static class PopupEvents
{
    /// <summary>Another popup with the gilded heroes is open now; the one before closes.</summary>
    [AllowNull]
    public static Action ShowGildedHeroesPopup { get => _showGildedHeroesPopup.value; set => _showGildedHeroesPopup.value = value; }
    private static readonly EventWrapper<Action> _showGildedHeroesPopup = new(() => { });
}
