/*
 * Builds the tabs of the settings popup and swaps the page that goes with them. Starting it makes
 * one tab per category, and a tab's callback clears the old page, writes the header, marks the tab
 * as chosen and runs the display method that fills the page through AddCheckbox. The order of the
 * AddCategory calls is the order of the tabs, which the controller buttons also follow. A change
 * of language relabels the tabs in place without building them again.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What the player prefers, on three pages of boxes to tick. Each takes effect at once.</summary>
public sealed partial class SettingsPopupView : Component
{
    private const float SubOptionOffset = 50;

    private readonly List<CheckboxButtonView> _checkBoxes = [];
    private readonly List<CheckboxButtonView> _additionalAudioOptions = [];
    private readonly List<(SettingsCategoryEntry Tab, GameText Name)> _categories = [];
    private CheckboxButtonView? _rumbleBox;

    public Func<SettingsCategoryEntry> _settingsCategoryEntryPrefab = null!;
    public Func<CheckboxButtonView> _checkboxPrefab = null!;
    public SceneObject _categoryHolder = null!;
    public SceneObject _pageHolder = null!;
    public Label _versionLabel = null!;
    public Label _header = null!;

    public void SetHeader(string text) => TextFuncs.SetText(_header, text);

    protected override void OnStarted()
    {
        GameEvents.LanguageChanged += OnLanguageChanged;
        InputModeManager.OnInputModeChanged += UpdateRumbleOption;
        AddCategory(GTexts.graphics, DisplayGraphicsPage);
        AddCategory(GTexts.gameplay, DisplayGameplayPage);
        AddCategory(STexts.sound, DisplayAudioPage);
        SetText();
        // Runs the first tab's callback, so the popup opens with a filled page; it needs the
        // categories added above.
        _categories[0].Tab.Invoke();
    }

    protected override void OnUpdate()
    {
        // Only the topmost popup listens, so a popup opened over this one doesn't turn the pages
        // underneath.
        if (Popup.FrameOf(this) != Popup.GetTopMostPopup())
            return;
        if (ControllerInput.WentDown(ControllerAction.PreviousTab))
            TurnOver(-1);
        if (ControllerInput.WentDown(ControllerAction.NextTab))
            TurnOver(1);
    }

    protected override void OnDestroyed()
    {
        // Both events are static and would keep calling this popup once it is gone.
        GameEvents.LanguageChanged -= OnLanguageChanged;
        InputModeManager.OnInputModeChanged -= UpdateRumbleOption;
    }

    private void OnLanguageChanged(string language) => SetText();

    private void SetText()
    {
        TextFuncs.SetText(_versionLabel, VTexts.version_s.Localize(Platform.GetVersion()));
        foreach (var (tab, name) in _categories)
            tab.SetLabel(name);
    }

    private void AddCategory(GameText name, Action display)
    {
        var tab = _settingsCategoryEntryPrefab();
        _categoryHolder.Children.Add(tab.Object);
        _categories.Add((tab, name));
        tab.SetCallback(() =>
        {
            ClearPage();
            TextFuncs.SetText(_header, name);
            SelectEntry(tab);
            display();
        });
    }

    private void TurnOver(int step)
    {
        int at = _categories.FindIndex(category => category.Tab.IsChosen);
        // Adding the count keeps the index from going negative: with three tabs, stepping -1 from
        // 0 gives (0 - 1 + 3) % 3 = 2, and stepping 1 from 2 gives 0.
        var tab = _categories[(at + step + _categories.Count) % _categories.Count].Tab;
        tab.Invoke();
        Stage.Selection.Select(tab.Object);
    }

    private void SelectEntry(SettingsCategoryEntry chosen)
    {
        foreach (var (tab, _) in _categories)
        {
            if (tab == chosen)
                tab.Select();
            else
                tab.Deselect();
        }
    }

    private void ClearPage()
    {
        foreach (var box in _checkBoxes)
            box.Object.Destroy();
        _checkBoxes.Clear();
        _additionalAudioOptions.Clear();
        // Cleared with the lists, so the field doesn't keep a box from a page that is gone.
        _rumbleBox = null;
    }

    private CheckboxButtonView AddCheckbox(GameText label, Action toggle, Func<bool> state, float xOffset = 0)
    {
        var box = _checkboxPrefab();
        box.SetLabel(label);
        box.Setup(toggle, state);
        box.Object.Box.Margin = new(xOffset, 0, 0, 0);
        _pageHolder.Children.Add(box.Object);
        _checkBoxes.Add(box);
        return box;
    }
}
