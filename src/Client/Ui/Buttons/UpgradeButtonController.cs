using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Ui;

/// <summary>One upgrade of a hero: bought by a click, explained to whoever points at it.</summary>
public sealed class UpgradeButtonController : Component
{
    private UpgradeButtonView _view = null!;
    private UpgradeData _upgradeData = null!;
    private UpgradeData? _requiredUpgradeData;
    private bool _showTooltip;
    private bool _updateState;
    private bool _hasUpgrade;

    public uint id { get; private set; }

    /// <summary>The upgrade's place among those of the hero.</summary>
    public int indexInList;

    /// <param name="requiredUpgrade">The upgrade that has to be bought before this one; none for the first.</param>
    public void SetUpgrade(UpgradeData upgrade, UpgradeData? requiredUpgrade)
    {
        (_upgradeData, _requiredUpgradeData, id) = (upgrade, requiredUpgrade, upgrade.id);
        _view = Object.Require<UpgradeButtonView>();
        _view.SetIcon(Sprites.GetUpgradeIcon(upgrade).At(UpgradeButtonTemplate.Size));
        UpdateState();
    }

    /// <summary>Something has changed that may open the upgrade up. What is bought stays bought.</summary>
    public void QueueUpdate() => _updateState = !_hasUpgrade;

    /// <summary>After a new start even what was bought may be for sale again.</summary>
    public void ResetState() => (_updateState, _hasUpgrade) = (true, false);

    public void UpdateDisplay()
    {
        if (!_updateState)
            return;
        _updateState = false;
        UpdateState();
    }

    public void OnClickButton() => Controllers.upgradesController.PurchaseUpgrade(_upgradeData);

    protected override void OnCreated()
    {
        UpgradeEvents.UpgradePurchased += OnUpgradePurchased;
        UpgradeEvents.MultipleUpgradesPurchased += QueueUpdate;
        var pointer = Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => OnClickButton());
        if (!Platform.IsDesktopDisplay())
            return;
        pointer.Explain(ShowTooltip);
        UIFuncs.ShowFingerCursorOnMouseOver(this);
    }

    protected override void OnEnabled() => UpdateDisplay();
    protected override void OnUpdate() => UpdateDisplay();

    protected override void OnDestroyed()
    {
        UpgradeEvents.UpgradePurchased -= OnUpgradePurchased;
        UpgradeEvents.MultipleUpgradesPurchased -= QueueUpdate;
    }

    private void OnUpgradePurchased(UpgradeData upgrade) => QueueUpdate();

    private void UpdateState()
    {
        var upgrades = Controllers.upgradesController;
        _hasUpgrade = upgrades.HasUpgrade(_upgradeData);
        bool isOpen = upgrades.CanSeeUpgrade(_upgradeData);
        _showTooltip = _hasUpgrade || isOpen || IsNextInLine();
        if (_hasUpgrade)
            _view.ShowBought();
        else if (_showTooltip)
            _view.ShowOffer(isOpen && upgrades.CanAffordUpgrade(_upgradeData));
        else
            _view.Hide();
        Object.GetOrAdd<IgnoreControllerNavigation>().Enabled = !_showTooltip;
    }

    private bool IsNextInLine() => _requiredUpgradeData == null
        ? indexInList == 0 && Controllers.heroesController.GetHeroLevel(_upgradeData.heroId) > 0
        : Controllers.upgradesController.HasUpgrade(_requiredUpgradeData);

    private void ShowTooltip()
    {
        if (_showTooltip)
            Tooltip.ShowTooltip(StringFuncs.Localize(_upgradeData.name), Controllers.upgradesController.GetTooltip(_upgradeData, shorten: false), Object);
    }
}
