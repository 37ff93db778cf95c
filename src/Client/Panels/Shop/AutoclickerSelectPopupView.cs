/*
 * Fills the skin popup with a tile for each available skin that the player owns or can get, and a
 * last one for the random choice. CreateAutoclickerEntry places each tile by the running
 * _entryCount, and OnCreated then sizes the box around them from the final count. The prefab and
 * the holder must be set before OnCreated, and the holder must already have a parent.
 */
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
    /// <summary>
    /// Tiles made so far, and so also the index of the next one.
    /// </summary>
    private int _entryCount;

    public Label? headerTF;
    public Label entryHeaderTF = null!;
    public SceneObject entryHolder = null!;

    /// <summary>Where a phone shows all tooltips.</summary>
    public SceneObject? tooltipPlaceholder;
    public Func<AutoZararidPurchaseEntryController> entryPrefab = null!;

    /// <summary>How many tiles stand in a row, and how far they are apart.</summary>
    private static (int Columns, float Step) Grid => Platform.IsMobileDisplay() ? (3, 175) : (5, 200);

    protected override void OnCreated()
    {
        TextFuncs.SetText(headerTF, STexts.skins);
        TextFuncs.SetText(entryHeaderTF, Platform.IsMobileDisplay() ? CTexts.change_auto_zararid_appearance : ATexts.auto_zararid_skins);
        var autoclickers = Controllers.autoClickController;
        foreach (var skin in autoclickers.GetAvailableAutoclickerSkins())
            if (CanBeHad(skin) || autoclickers.HasAutoclickerSkin(skin.id))
                CreateAutoclickerEntry().SetSkin(skin.id);
        CreateAutoclickerEntry().SetRandom();
        var (columns, step) = Grid;
        // Rounds up: 11 tiles in 5 columns give (11 + 4) / 5 = 3 rows.
        int rows = (_entryCount + columns - 1) / columns;
        // Tiles are placed by their middles, so on a desktop the box spans the steps between them
        // plus one tile: 11 tiles need 4 * 200 + 172 = 972 by 2 * 200 + 172 = 572. A phone keeps
        // its width and sets only the height, scaled like the tiles.
        var tiles = entryHolder.Parent!.Box;
        if (Platform.IsMobileDisplay())
            tiles.Height = rows * step * entryHolder.Scale;
        else
            tiles.Size = new Vector2(Math.Min(_entryCount, columns) - 1, rows - 1) * step + new Vector2(AutoZararidPurchaseEntryTemplate.Size);
    }

    /// <summary>Phones sell skins for rubies, desktops for money where there is a store. One comes from a points shop.</summary>
    private static bool CanBeHad(AutoZararidSkinData skin) => !Platform.IsKidFriendlyModeEnabled()
        && (!skin.purchasable || Platform.IsMobileDisplay() || Platform.IsStoreOpen())
        && (skin.id != AutoclickerSkinIds.GALLOW_AUTOZARARID_ID || AuthHandler.HasPointsShop);

    private AutoZararidPurchaseEntryController CreateAutoclickerEntry()
    {
        var (columns, step) = Grid;
        var entry = entryPrefab();
        entryHolder.Children.Add(entry.Object);
        // Whole division gives the row: on a desktop tile 7 stands in column 2 of row 1, at (400,
        // -200). Rows go down, hence the minus.
        entry.Object.LocalPosition = new Vector3(_entryCount % columns * step, -(_entryCount / columns) * step, 0);
        _entryCount++;
        if (tooltipPlaceholder != null)
            entry.SetTooltipAnchor(tooltipPlaceholder);
        return entry;
    }
}
