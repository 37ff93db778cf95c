/*
 * Fills the history popup with the ascensions of the current transcension or with all
 * transcensions, and exports the same data as CSV. Setup does the work in one pass: it updates the
 * statistics, picks the headings, adds a row for each entry and stores the CSV text. A later click
 * only hands that text to the platform and shows the answer. Setup adds rows without clearing the
 * holder, so it expects an empty one.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The ascensions since the last transcension, or all transcensions, row by row and as a file for spreadsheets.</summary>
public sealed class StatsTablePopupView : Component
{
    private StatTableType _displayType;
    /// <summary>
    /// Made in Setup from the rows on display, so an export matches what the popup shows even if
    /// the statistics have moved on since.
    /// </summary>
    private string _exportData = "";

    public Label headerText = null!;
    /// <summary>
    /// May be null: ShowMessage then opens a popup of its own instead of writing here.
    /// </summary>
    public Label? messageText;
    public StatsTableTextController ascensionHeadings = null!;
    public StatsTableTextController transcensionHeadings = null!;
    public Func<StatsTableTextController> ascensionEntryPrefab = null!;
    public Func<StatsTableTextController> transcensionEntryPrefab = null!;
    public ButtonView csvExportButton = null!;
    public SceneObject entryHolder = null!;

    public void Setup(StatTableType displayType)
    {
        // Set before any row is added, because AddRow and the export choose by this field.
        _displayType = displayType;
        bool isTranscensions = displayType == StatTableType.Transcension;
        // Both calls stand before the model is read, so that the rows are taken from the
        // statistics after the update.
        Controllers.statsController.ShowStats();
        Controllers.statsController.UpdateStats();
        var stats = Controllers.userDataController.GetUserDataModel().stats;

        ascensionHeadings.Object.Active = !isTranscensions;
        transcensionHeadings.Object.Active = isTranscensions;
        // Without a current transcension the title shows the number 0.
        TextFuncs.SetText(headerText, isTranscensions
            ? TTexts.TRANSCENSIONS
            : ATexts.ASCENSIONS_IN_TRANSCENSION_POUND_S.Localize(stats.currentTranscension?.id ?? 0));
        Ribbon.KeepOnOneLine(headerText, StatsTablePopupTemplate.Width);
        SetHeadings(isTranscensions);
        csvExportButton.SetText(ETexts.export).SetCallback(OnExportClick);
        ShowMessage("");

        var rows = isTranscensions ? StatsTable.GetTranscensions(stats) : StatsTable.GetAscensions(stats);
        foreach (var row in rows)
            AddRow(row);
        // Uses the list that has just filled the table, so file and table hold the same entries.
        _exportData = StatsTable.CreateCSV(rows, isTranscensions);
    }

    private void SetHeadings(bool isTranscensions)
    {
        bool isNarrow = Platform.IsMobileDisplay();
        string duration = isNarrow ? DTexts.duration : DTexts.duration_hms;
        // On a narrow display the short forms of the texts are taken. Ascensions pass an empty
        // fifth text, as their headings have no label for it.
        if (isTranscensions)
            transcensionHeadings.SetColumns(
                isNarrow ? TTexts.t_pound : TTexts.transcension_pound, duration, HTexts.HZE, HTexts.hs_gained, isNarrow ? ATexts.as_abbr : ATexts.ascensions);
        else
            ascensionHeadings.SetColumns(isNarrow ? ATexts.a_pound : ATexts.ascension_pound, duration, HTexts.HZE, HTexts.hs_gained, "");
    }

    private void AddRow(StatsTableRow row)
    {
        var entry = _displayType == StatTableType.Transcension ? transcensionEntryPrefab() : ascensionEntryPrefab();
        entryHolder.Children.Add(entry.Object);
        entry.SetColumns(row.Id.ToString(), row.Duration, row.HighestZone.ToString(), row.HeroSouls, row.Ascensions);
    }

    private void OnExportClick() => ShowMessage(_displayType == StatTableType.Transcension
        ? Platform.ExportTranscensionsCSV(_exportData)
        : Platform.ExportAscensionsCSV(_exportData));

    /// <summary>
    /// An empty text clears the label where there is one, and opens nothing where there is none.
    /// </summary>
    private void ShowMessage(string? text)
    {
        if (messageText != null)
            TextFuncs.SetText(messageText, text);
        else if (!string.IsNullOrEmpty(text))
            Popup.ShowMessage(text);
    }
}
