/*
 * Offers the current survey to players who have finished zone 50 or higher. OnUpdate waits until
 * the game runs and a prompt may be shown, loads the surveys already seen and checks once; after
 * that each finished zone checks again. The offer is noted in memory when it is shown and stored
 * on the device when a button is pressed.
 */
using Client.App;
using Client.Popups;
using Engine.Scenes;
using Logic.Core;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Services;

/// <summary>Asks once on each machine whether an experienced player takes the survey.</summary>
public sealed class SurveyChecker : Component
{
    /// <summary>
    /// Seen surveys are looked up by this number, so a new number asks players again who saw an
    /// earlier survey.
    /// </summary>
    public const uint CURRENT_SURVEY_ID = 1;

    private const string PLAYER_PREFS_ID = "surveys";
    private const int FirstZone = 50;

    private readonly SurveyModel _surveyModel = new();
    private bool _initialized;

    public void ClearSurveys() => _surveyModel.seenSurveys.Clear();

    protected override void OnUpdate()
    {
        if (_initialized || !Game.Instance.started || !Popup.CanShowPrompt())
            return;
        _initialized = true;
        Commands.Add("clearSurveys", ClearSurveys);
        string seen = DevicePreferences.Current.GetText(PLAYER_PREFS_ID);
        // No stored text, or text that gives no model, leaves the list empty, as if no survey had
        // been seen.
        if (seen.Length > 0 && StringFuncs.ToModel<SurveyModel>(seen) is { } model)
            Model.CopyTo(model, _surveyModel);
        // Players who are past the limit already are asked now, without finishing another zone.
        // The seen list must be loaded before this.
        CheckSurveyStatus();
        ZoneEvents.ZoneFinished += OnZoneFinished;
    }

    protected override void OnDestroyed() => ZoneEvents.ZoneFinished -= OnZoneFinished;

    private void OnZoneFinished(ZoneModel zone) => CheckSurveyStatus();

    private void CheckSurveyStatus()
    {
        if (_surveyModel.seenSurveys.ContainsKey(CURRENT_SURVEY_ID)
            || Controllers.userDataController.GetHighestFinishedZonePersist() < FirstZone
            || URLs.SURVEY_URL.Length == 0)
            return;
        // Noted before the popup opens, so that a zone finished meanwhile does not bring up a
        // second one.
        _surveyModel.seenSurveys[CURRENT_SURVEY_ID] = ServerTimeKeeper.instance.timestamp;
        Popup.ShowNotification(new()
        {
            PopupTitle = TTexts.take_a_survey_excl,
            PopupMessage = TTexts.take_a_brief_survey_and_help_us_improve_the_vellmoor_experience,
            ButtonAText = YTexts.yes,
            ButtonACallback = OnSurveyAccept,
            ButtonBText = NTexts.no,
            ButtonBCallback = SaveSeenSurveys,
        })?.OpenedByItself();
    }

    private void OnSurveyAccept()
    {
        // Saved before the browser opens, so the answer is kept even if opening the page fails.
        SaveSeenSurveys();
        var player = Controllers.userDataController;
        // The id is escaped because it goes into an address. The third value is the age of the
        // save: now 5000 and created at 2000 gives 3000.
        Stage.Device.Open(URLs.SURVEY_URL
            .Replace("%1", Uri.EscapeDataString(player.GetUniqueId()))
            .Replace("%2", $"{player.GetHighestFinishedZonePersist()}")
            .Replace("%3", $"{ServerTimeKeeper.instance.timestamp - player.GetCreationTimestamp()}"));
    }

    private void SaveSeenSurveys()
    {
        DevicePreferences.Current.SetText(PLAYER_PREFS_ID, _surveyModel.ToJsonString());
        DevicePreferences.Current.Flush();
    }
}
