using Client.Ui;
using Logic.Persistence;

namespace Client.Popups;

/// <summary>Opens and counts the popups. So far there are none.</summary>
public static class Popup
{
    public static int GetNumOpenPopups() => OpenPopups.Count;

    public static void ShowGildedHeroesPopup() { }
    public static void ShowRubyIAPPopup() { }
    public static void ShowHeroDetailPopup(HeroModel hero) { }
}
