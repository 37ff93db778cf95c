/*
 * Takes a nickname from the player, checks it and passes it on if it is valid. The button and a
 * submitted field both lead to Confirm, which keeps the verdict in _nicknameResults. ShowError
 * makes the text from that verdict, so the error can be written again when the language changes.
 */
using Client.Ui;
using Engine.Widgets;
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>Nobody gets on without a name for the others.</summary>
public sealed class ClanNicknameSubpanelController : ClanSubpanelController
{
    private ClanNameResults _nicknameResults;

    public Label errorTF = null!;
    public Label headerTF = null!;
    public ButtonView confirmButton = null!;
    public TextField nicknameTF = null!;
    public ButtonView closeButton = null!;

    public override TextField? FirstField => nicknameTF;

    public override void DisableBackButton() => closeButton.Object.Active = false;
    public override void EnableBackButton() => closeButton.Object.Active = true;

    protected override void OnStarted()
    {
        confirmButton.SetCallback(Confirm);
        closeButton.SetCallback(OnClosedByPlayer);
        nicknameTF.Submitted += _ => Confirm();
        GameEvents.LanguageChanged += UpdateTexts;
        // The event only tells of later changes, so the first texts are set by hand. The argument
        // is not read.
        UpdateTexts("");
    }

    /// <summary>
    /// Undoes the subscription from OnStarted, or a language change would still reach the labels of
    /// a destroyed panel.
    /// </summary>
    protected override void OnDestroyed() => GameEvents.LanguageChanged -= UpdateTexts;

    private void UpdateTexts(string language)
    {
        TextFuncs.SetText(headerTF, CTexts.change_nickname);
        confirmButton.SetText(OTexts.ok);
        TextFuncs.Refresh(nicknameTF);
        ShowError();
    }

    private void Confirm()
    {
        var clan = Controllers.guildController;
        _nicknameResults = clan.ValidateName(nicknameTF.Text);
        // The verdict is shown whether it is good or bad, so an earlier error gives way to the new
        // result.
        ShowError();
        if (_nicknameResults == ClanNameResults.Valid)
            clan.ChangeNickname(nicknameTF.Text, null);
    }

    private void ShowError() => TextFuncs.SetText(errorTF, Controllers.guildController.GetTextForClanNameResults(_nicknameResults));
}
