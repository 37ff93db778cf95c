using System.Numerics;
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
    private const int ColumnsOnPhone = 3;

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
            if (!Platform.IsKidFriendlyModeEnabled() || autoclickers.HasAutoclickerSkin(skin.id))
                CreateAutoclickerEntry().SetSkin(skin.id);
        CreateAutoclickerEntry().SetRandom();
        if (Platform.IsMobileDisplay())
            entryHolder.Parent!.Box.Height = MathF.Ceiling(_entryCount / (float)ColumnsOnPhone) * RowHeightOnPhone * entryHolder.Scale;
    }

    private AutoZararidPurchaseEntryController CreateAutoclickerEntry()
    {
        var (columns, across, down) = Platform.IsMobileDisplay() ? (ColumnsOnPhone, 175, RowHeightOnPhone) : (5, 200, 200);
        var entry = entryPrefab();
        entryHolder.Children.Add(entry.Object);
        entry.Object.LocalPosition = new Vector3(_entryCount % columns * across, -(_entryCount / columns) * down, 0);
        _entryCount++;
        if (tooltipPlaceholder != null)
            entry.SetTooltipAnchor(tooltipPlaceholder);
        return entry;
    }
}
