/*
 * Gives each of three banners its raid class and sets the texts above and below them once, on
 * start; the choice itself is made by the banners' own buttons.
 */
using Client.Ui;
using Engine.Widgets;
using Logic.Clans;
using Logic.Texts;

namespace Client.Clans;

/// <summary>The three classes to choose from.</summary>
public sealed class ClanClassSelectionController : ClanSubpanelController
{
    public Label? headerTF;
    public Label? footerTF;
    public ClanClassSelectionBannerController bannerA = null!;
    public ClanClassSelectionBannerController bannerB = null!;
    public ClanClassSelectionBannerController bannerC = null!;

    protected override void OnStarted()
    {
        // The ids decide which class a banner takes; the template names the banner objects in this
        // same order.
        bannerA.SetClassType(GuildController.ROGUE_CLASS_ID);
        bannerB.SetClassType(GuildController.MAGE_CLASS_ID);
        bannerC.SetClassType(GuildController.PRIEST_CLASS_ID);
        TextFuncs.SetText(headerTF, CTexts.CHOOSE_YOUR_CLASS);
        TextFuncs.SetText(footerTF, ITexts.immortals_have_different_weaknesses_everyday);
    }
}
