/*
 * Opens popup after popup in several languages and looks for texts that can not be read. The table
 * maps a label to the action that opens the popup; the theory goes through it in one scene per
 * language, asks TextFaults about the topmost popup and closes all before the next. A second test
 * checks that popups mention clans in a new game.
 */
using Client.Popups;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Tests.Popups;

/// <summary>
/// Shares the xUnit collection of the other tests that use the static controllers, so they do not
/// run in parallel.
/// </summary>
[Collection("Logic")]
public sealed class PopupTextTests
{
    /// <summary>
    /// The actions run when they are called, so the table can exist before any game does. Methods
    /// that return nothing fit Action directly; the others need a lambda that drops the result. A
    /// new popup is covered by adding it here.
    /// </summary>
    private static readonly Dictionary<string, Action> _popups = new()
    {
        ["options"] = () => Popup.ShowOptionsPopup(),
        ["settings"] = () => Popup.ShowSettingsPopup(),
        ["import"] = () => Popup.ShowImportSaveDataPopup(),
        ["import check"] = () => Popup.ShowSaveDataImportInfo(Controllers.userDataController.GetUserDataModel(), noRedirectOnCancel: true),
        ["hard reset"] = Popup.ShowHardResetPopup,
        ["language"] = () => Popup.ShowLanguageSelectPopup(),
        ["help"] = () => Popup.ShowHelpPopup(),
        ["advanced help"] = () => Popup.ShowAdvancedHelpPopup(),
        ["hint"] = Popup.ShowLevel100Hint,
        ["news"] = () => Popup.ShowPatchNotesPopup(),
        ["consent"] = () => Popup.ShowGDPRPolicyPopup(),
        ["terms"] = () => Popup.ShowPrivacyAndTermsOfServicePopup(),
        ["ascension"] = () => Popup.ShowAscensionPopup(),
        ["transcension"] = () => Popup.ShowTranscensionPopup(),
        ["ancients"] = () => Popup.ShowSummonAncientPopup(),
        ["gilds"] = () => Popup.ShowGildedHeroesPopup(),
        ["ascensions"] = () => Popup.ShowStatsTablePopup(StatTableType.Ascension),
        ["transcensions"] = () => Popup.ShowStatsTablePopup(StatTableType.Transcension),
        ["error"] = () => Popup.ShowReportErrorPopup(new InvalidDataException("The save is too large."), null),
        ["welcome"] = () => UIEvents.ShowWelcomePopup(new() { zonesBeaten = 1234, goldGained = new("3.21e4321"), soulsGained = 140_000 }),
    };

    [Theory]
    [InlineData("en-us")]
    [InlineData("de-de")]
    [InlineData("ru-ru")]
    [InlineData("ar-sa")]
    [InlineData("ja-jp")]
    public void Every_text_of_every_popup_can_be_read(string language)
    {
        using var game = new GameScene(save => save.language = language);
        foreach (var (name, show) in _popups)
        {
            show();
            game.Host.Run(0.3f);
            var popup = Popup.GetTopMostPopup();
            // Names the entry that opened nothing, as the loop would otherwise hide which one it
            // was.
            Assert.True(popup != null, name);
            // Each fault carries the label of its popup, and the failed assertion lists them.
            Assert.Empty(TextFaults.Find(game.Host, popup.Object).Select(fault => $"{name}: {fault}"));
            // Leaves the stage empty, so an entry that fails to open can not pass with the popup
            // of the one before.
            Popup.CloseAllPopups();
            game.Host.Step();
        }
    }

    [Fact]
    public void Popups_speak_of_clans_before_the_player_sees_any()
    {
        // A new game without any progress, in which the texts must mention clans all the same.
        using var game = new GameScene();
        Popup.ShowTranscensionPopup();
        game.Host.Run(0.3f);
        Assert.NotNull(game.Host.FindText("Mercenaries\nClans\n"));
        Popup.ShowSettingsPopup();
        game.Host.Run(0.3f);
        game.Host.Click(game.Host.FindText("Gameplay")!.Object);
        Assert.NotNull(game.Host.FindText("Show attention icon on clan tab"));
    }
}
