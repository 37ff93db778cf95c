/*
 * Shows the statistics as a list of sections, with two buttons that open the tables of past
 * ascensions and transcensions. BuildEntries creates one entry for each section from
 * StatsSections; OnUpdate then has the entries read their values again at each interval. A change
 * of language or number notation goes through RefreshAll, which also rewrites headings and
 * buttons. The template must have set the holder, prefab and buttons before OnCreated runs.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Everything that is counted, and the way to the histories. It is read anew twice a second.</summary>
public sealed class StatsPanel : PanelController
{
    private const float RefreshInterval = 0.5f;

    private readonly List<StatsEntry> _entries = [];
    private float _time;
    private bool _languageChanged;

    public Label? header;
    public SceneObject entriesHolder = null!;
    public Func<StatsEntry> statsEntryPrefab = null!;
    public ButtonView ascensionsButton = null!;
    public ButtonView transcensionsButton = null!;

    protected override void OnCreated()
    {
        ascensionsButton.SetCallback(() => Popup.ShowStatsTablePopup(StatTableType.Ascension));
        transcensionsButton.SetCallback(() => Popup.ShowStatsTablePopup(StatTableType.Transcension));
        UpdateText();
        GameEvents.LanguageChanged += OnLanguageSet;
        UserDataEvents.DisplayScientificNotationToggled += OnNumberModeChanged;
        // Another save may have seen more or less of the game.
        Controllers.AddInitListener(BuildEntries, invokeIfAlreadyInitialized: true);
    }

    protected override void OnUpdate()
    {
        _time += Time.Delta;
        // Counts up from 0 and redraws once more than half a second has passed; the surplus is
        // dropped, not carried over.
        if (_time <= RefreshInterval)
            return;
        _time = 0;
        UpdateDisplay();
    }

    protected override void OnLateUpdate()
    {
        // The layout is rebuilt in the late update, after the new texts are in place, and once
        // even if the language was set several times in the frame.
        if (!_languageChanged)
            return;
        _languageChanged = false;
        UIFuncs.RebuildLayout(entriesHolder);
    }

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageSet;
        UserDataEvents.DisplayScientificNotationToggled -= OnNumberModeChanged;
        Controllers.RemoveInitListener(BuildEntries);
    }

    private void BuildEntries()
    {
        // This runs again whenever the controllers are initialized, so the old entries must go
        // first, or each section would stand there twice.
        foreach (var entry in _entries)
            entry.Object.Destroy();
        _entries.Clear();
        foreach (var section in StatsSections.GetAll())
            AddEntry(section);
        UpdateDisplay();
    }

    private void AddEntry(StatsSection section)
    {
        var entry = statsEntryPrefab();
        entriesHolder.Children.Add(entry.Object);
        // The heading is handed over untranslated because the entry translates it on each change
        // of language. The lines are a callback, so GetLines runs and reads fresh values on every
        // refresh.
        entry.Init(section.Header.GetUntranslatedText(), () => string.Join('\n', section.GetLines()));
        _entries.Add(entry);
    }

    private void UpdateDisplay()
    {
        UpdateButtons();
        foreach (var entry in _entries)
            entry.Refresh();
    }

    private void UpdateButtons()
    {
        var ascensions = Controllers.ascensionController;
        bool isMobile = Platform.IsMobileDisplay();
        // On a phone both buttons are shown at all times. Elsewhere each needs a history: one
        // ascension in this transcension is enough for the first, one transcension for the second.
        ascensionsButton.Object.Active = isMobile || Controllers.userDataController.GetNumWorldResets() > 0 || ascensions.GetNumAscensionsThisTranscension() > 0;
        transcensionsButton.Object.Active = isMobile || ascensions.GetNumTranscensions() > 0;
    }

    private void UpdateText()
    {
        TextFuncs.SetText(header, STexts.statistics);
        ascensionsButton.SetText(ATexts.ascensions);
        transcensionsButton.SetText(TTexts.transcensions);
    }

    private void RefreshAll()
    {
        UpdateText();
        // Everything is written right below, so the interval starts over instead of causing a
        // second redraw shortly after.
        _time = 0;
        foreach (var entry in _entries)
            entry.RefreshAll();
    }

    private void OnLanguageSet(string language)
    {
        RefreshAll();
        _languageChanged = true;
    }

    private void OnNumberModeChanged(bool isScientific) => RefreshAll();
}
