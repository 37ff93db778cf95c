/*
 * Shows one upgrade among a hero's details and sells it. Setup must come first: it stores the
 * upgrade and writes what is set once, such as name, unlock level and cost. UpdateDisplay then
 * reads the current state from the upgrades controller and can be repeated; nothing in this class
 * calls it, so the owner has to, also after a purchase.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Texts;
using SkiaSharp;

namespace Client.Panels;

/// <summary>An upgrade in the details of a hero: what it does, when it opens, what it costs.</summary>
public sealed class UpgradeEntryController : Component
{
    public static readonly SKColor iconDisabledColor = new(51, 51, 51);

    private UpgradeData _upgrade = null!;

    public Label unlockText = null!;
    public Label nameText = null!;
    public Label flavorText = null!;
    public Label descriptionText = null!;
    public Image icon = null!;
    public Image checkMark = null!;
    public LevelUpButtonView purchaseButton = null!;

    private static UpgradesController Upgrades => Controllers.upgradesController;

    public void Setup(UpgradeData upgrade)
    {
        _upgrade = upgrade;
        icon.Picture = Sprites.GetIcon(upgrade.iconId).At(HeroDetailsPopupTemplate.UpgradeWidth);
        TextFuncs.SetText(nameText, StringFuncs.Localize(upgrade.name));
        TextFuncs.SetText(unlockText, UTexts.unlock_n_lvl + upgrade.heroLevelRequired.ToString());
        TextFuncs.SetText(flavorText, StringFuncs.Localize(upgrade.description));
        purchaseButton.SetText(BTexts.BUY);
        purchaseButton.SetCostText(NumericFuncs.Shorten(Upgrades.GetCost(upgrade)));
    }

    public void UpdateDisplay()
    {
        bool isBought = Upgrades.HasUpgrade(_upgrade), isVisible = Upgrades.CanSeeUpgrade(_upgrade);
        TextFuncs.SetText(descriptionText, Upgrades.GetTooltip(_upgrade, shorten: true));
        unlockText.Object.Active = !isVisible;
        checkMark.Object.Active = isBought;
        purchaseButton.Toggle(Upgrades.CanDoUpgrade(_upgrade));
        // Not yet visible means unlock text and dark icon, visible but unbought means the button,
        // and visible and bought means the check mark in its stead.
        purchaseButton.Object.Active = isVisible && !isBought;
        icon.Color = isVisible ? SKColors.White : iconDisabledColor;
    }

    /// <summary>
    /// The callback reads _upgrade at the click, so Setup may also run after this.
    /// </summary>
    protected override void OnStarted() => purchaseButton.SetLevelUpCallback(() => Upgrades.PurchaseUpgrade(_upgrade));
}
