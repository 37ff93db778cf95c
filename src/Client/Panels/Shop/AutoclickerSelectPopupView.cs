using System.Numerics;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>All looks that autoclickers can have.</summary>
public sealed class AutoclickerSelectPopupView : Component
{
    private const int ColumnsOnPhone = 3, ColumnsOnDesktop = 5, StepOnDesktop = 200;

    private int _entryCount;

    public Label? headerTF;
    public Label entryHeaderTF = null!;
    public SceneObject entryHolder = null!;

    /// <summary>Where a phone shows all tooltips.</summary>
    public SceneObject? tooltipPlaceholder;
    public Func<AutoZararidPurchaseEntryController> entryPrefab = null!;

    private static float RowHeightOnPhone => AutoZararidPurchaseEntryTemplate.Height + 6;

    protected override void OnCreated()
    {
        TextFuncs.SetText(headerTF, STexts.skins);
        TextFuncs.SetText(entryHeaderTF, Platform.IsMobileDisplay() ? CTexts.change_auto_zararid_appearance : ATexts.auto_zararid_skins);
        var autoclickers = Controllers.autoClickController;
        foreach (var skin in autoclickers.GetAvailableAutoclickerSkins())
            if (CanBeHad(skin) || autoclickers.HasAutoclickerSkin(skin.id))
                CreateAutoclickerEntry().SetSkin(skin.id);
        CreateAutoclickerEntry().SetRandom();
        var tiles = entryHolder.Parent!.Box;
        if (Platform.IsMobileDisplay())
            tiles.Height = MathF.Ceiling(_entryCount / (float)ColumnsOnPhone) * RowHeightOnPhone * entryHolder.Scale;
        else if (_entryCount <= ColumnsOnDesktop)
            tiles.Size = new((_entryCount - 1) * StepOnDesktop + AutoZararidPurchaseEntryTemplate.Height, AutoZararidPurchaseEntryTemplate.Height);
    }

    /// <summary>Phones sell skins for rubies, desktops for money where there is a store. One comes from a points shop.</summary>
    private static bool CanBeHad(AutoZararidSkinData skin) => !Platform.IsKidFriendlyModeEnabled()
        && (!skin.purchasable || Platform.IsMobileDisplay() || Platform.inAppPurchases.IsActive())
        && (skin.id != AutoclickerSkinIds.GALLOW_AUTOZARARID_ID || AuthHandler.HasPointsShop);

    private AutoZararidPurchaseEntryController CreateAutoclickerEntry()
    {
        var (columns, across, down) = Platform.IsMobileDisplay() ? (ColumnsOnPhone, 175, RowHeightOnPhone) : (ColumnsOnDesktop, StepOnDesktop, StepOnDesktop);
        var entry = entryPrefab();
        entryHolder.Children.Add(entry.Object);
        entry.Object.LocalPosition = new Vector3(_entryCount % columns * across, -(_entryCount / columns) * down, 0);
        _entryCount++;
        if (tooltipPlaceholder != null)
            entry.SetTooltipAnchor(tooltipPlaceholder);
        return entry;
    }
}
