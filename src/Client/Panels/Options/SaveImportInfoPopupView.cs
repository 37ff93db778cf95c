/*
 * Shows the numbers of a save and imports it once the player agrees. SetUserDataModel must come
 * before OnStarted, which fills the list from the save. OnConfirm shuts the ways out and starts a
 * short wait, at whose end OnUpdate closes the popup and runs the import. OnCancel closes it
 * without touching the running game.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The numbers by which a player knows a save again, before it takes the place of the running game.</summary>
public sealed class SaveImportInfoPopupView : Component
{
    private const float LoadingSeconds = 0.75f;

    private UserDataModel _userDataModel = null!;
    private bool _noRedirectOnCancel;
    /// <summary>
    /// Seconds until the import; zero or less means that nothing has been confirmed or that the
    /// wait is over.
    /// </summary>
    private float _loadDelay;

    public Label message = null!;
    public Label loadingMessage = null!;
    public ButtonView confirmButton = null!;
    public ButtonView cancelButton = null!;
    public SceneObject overlay = null!;
    public SceneObject buttons = null!;
    public SceneObject content = null!;
    public Func<string, string, SceneObject> saveDataEntryPrefab = null!;

    public void SetUserDataModel(UserDataModel save, bool noRedirectOnCancel) => (_userDataModel, _noRedirectOnCancel) = (save, noRedirectOnCancel);

    protected override void OnStarted()
    {
        overlay.Active = false;
        TextFuncs.SetText(loadingMessage, LTexts.loading_dot_dot_dot);
        TextFuncs.SetText(message, CTexts.confirm_that_the_information_looks_correct_if_so_this_will_be_the_data_that_is_imported);
        confirmButton.SetText(ITexts.import).SetCallback(OnConfirm).Hesitate();
        cancelButton.SetText(CTexts.cancel).SetCallback(OnCancel);
        var frame = Popup.FrameOf(this);
        // Escape takes the same path as the cancel button, including the return to the import
        // popup.
        frame?.EscapeAction = OnCancel;
        frame?.FirstSelection = cancelButton.Object;
        CreateEntries();
    }

    protected override void OnUpdate()
    {
        if (_loadDelay <= 0)
            return;
        // The wait of 0.75 seconds keeps the loading overlay on the screen before the import
        // begins. The update that brings the rest to zero or below imports once; later ones stop
        // at the check above.
        _loadDelay -= Time.Delta;
        if (_loadDelay > 0)
            return;
        Popup.ClosePopup(this);
        Controllers.Import(_userDataModel);
    }

    private void CreateEntries()
    {
        var save = _userDataModel;
        var transcension = save.stats?.currentTranscension;
        int highest = save.highestFinishedZonePersist;
        // The best of three records: with 120, 300 and 250 the line shows 300.
        int highestEver = Math.Max(highest, Math.Max(save.transcendentHighestFinishedZone, save.pretranscendentHighestFinishedZone));
        // If the statistics, the transcension or its ascensions are null, the whole chain gives
        // null and the persistent record is used. Append also keeps Max from throwing on an empty
        // list. With ascensions at 90 and 140 and a record of 120 the result is 140.
        int highestNow = transcension?.ascensions?.Values.Select(ascension => ascension.highestZoneEver).Append(highest).Max() ?? highest;
        // FromUnixTimeMilliseconds throws outside its range, so a damaged time is clamped: a
        // negative one shows 1970-01-01, one too large 9999-12-31. The day is that of UTC.
        CreateEntry(LTexts.last_save_date_yyyy_mm_dd,
            $"{DateTimeOffset.FromUnixTimeMilliseconds(Math.Clamp(save.prevLoginTimestamp, 0, DateTimeOffset.MaxValue.ToUnixTimeMilliseconds())):yyyy-MM-dd}");
        CreateEntry(RTexts.ruby_balance, NumericFuncs.Shorten(save.rubies));
        CreateEntry(GTexts.gold_balance, NumericFuncs.Shorten(save.gold));
        CreateEntry(TTexts.total_transcensions, NumericFuncs.Shorten(save.numberOfTranscensions));
        CreateEntry(TTexts.total_ascensions_in_latest_transcension, NumericFuncs.Shorten(StatsController.GetRunCount(save)));
        CreateEntry(HTexts.highest_zone_ever, NumericFuncs.Shorten(highestEver));
        CreateEntry(HTexts.highest_zone_ever_in_current_transcension, NumericFuncs.Shorten(highestNow));
        CreateEntry(HTexts.hero_souls, NumericFuncs.Shorten(save.heroSouls));
    }

    private void CreateEntry(string title, string data) => content.Children.Add(saveDataEntryPrefab(title, data));

    private void OnConfirm()
    {
        // From here on the import cannot be called off: the close button goes, Escape does
        // nothing, and the row with both buttons is hidden.
        Popup.FrameOf(this)?.HideCloseButton().EscapeAction = () => { };
        buttons.Active = false;
        overlay.Active = true;
        _loadDelay = LoadingSeconds;
    }

    private void OnCancel()
    {
        Popup.ClosePopup(this);
        // Goes back to the import popup unless the caller asked for no redirect.
        if (!_noRedirectOnCancel)
            Popup.ShowImportSaveDataPopup();
    }
}
