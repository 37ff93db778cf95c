/*
 * Looks for a clan by the name in the field, or for a random one. Search checks the name and goes
 * on to Find only if it is valid, while the random button calls Find without that check. Find
 * locks both search buttons until the answer arrives. The panel doesn't read the answer; it only
 * takes it as the sign to unlock them.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>Looks for a clan by its name, or for any.</summary>
public sealed class FindClanSubpanelController : ClanSubpanelController
{
    private ClanNameResults _nameResults;

    public Label? headerTF;
    public Label errorTF = null!;
    public Label clanNamePromptTF = null!;
    public Label orTF = null!;
    public TextField inputField = null!;
    public ButtonView searchForClanButton = null!;
    public ButtonView findRandomClanButton = null!;
    public ButtonView closeButton = null!;

    public override TextField? FirstField => inputField;

    public override void Refresh()
    {
        // Each Refresh gives both buttons back, whatever state the last search left them in.
        ToggleButtons(true);
        searchForClanButton.SetText(STexts.search);
        findRandomClanButton.SetText(FTexts.find_a_random_clan);
        TextFuncs.SetText(clanNamePromptTF, CTexts.clan_name);
        TextFuncs.SetText(orTF, MiscTexts._or_);
        TextFuncs.SetText(headerTF, FTexts.find_clan);
        TextFuncs.Refresh(inputField);
        // The last verdict is kept in _nameResults, so its text can be made again here, in the
        // present language.
        ShowError();
    }

    protected override void OnStarted()
    {
        searchForClanButton.SetCallback(Search);
        inputField.Submitted += _ => Search();
        findRandomClanButton.SetCallback(() => Find(""));
        closeButton.SetCallback(OnClosedByPlayer);
        TextFuncs.UseLocalFont(inputField);
        Refresh();
    }

    private void Search()
    {
        _nameResults = Controllers.guildController.ValidateName(inputField.Text);
        ShowError();
        if (_nameResults == ClanNameResults.Valid)
            Find(inputField.Text);
    }

    private void Find(string name)
    {
        // Locked before the call, not after it: if the answer came during the call, locking
        // afterwards would leave the buttons off.
        ToggleButtons(false);
        Controllers.guildController.FindClan(name, _ =>
        {
            // The answer may come after the panel has been destroyed, and then its buttons must be
            // left alone.
            if (this.Exists())
                ToggleButtons(true);
        });
    }

    private void ToggleButtons(bool isEnabled)
    {
        searchForClanButton.Toggle(isEnabled);
        findRandomClanButton.Toggle(isEnabled);
    }

    private void ShowError() => TextFuncs.SetText(errorTF, Controllers.guildController.GetTextForClanNameResults(_nameResults));
}
