/*
 * Shows or hides a button that opens the offer wall prompt. Init waits for the controllers, since
 * visibility is asked of adController; after that each FrameCycle.Update checks it again, and a
 * change of language sets the text anew.
 */
using Client.App;
using Client.Popups;
using Client.Ui;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Services;

/// <summary>A way to the offer wall. It is there only while there is one for this player, and looks also while it is hidden.</summary>
public sealed class OfferwallButtonView : ButtonView
{
    public OfferwallDisplayType displayType;

    public void UpdateVisibility() => Object.Active = Controllers.adController.CanShowOfferwallUI(displayType);

    public void UpdateButton() => SetText(FTexts.FREE).SetCallback(OnButtonClicked);

    public void OnButtonClicked() =>
        Popup.ShowOfferwallPrompt(displayType == OfferwallDisplayType.ButtonInShop ? "offerwallShop" : "offerwallHUD");

    protected override void Init()
    {
        base.Init();
        Controllers.AddInitListener(OnControllersInitialized, true);
    }

    protected override void Teardown()
    {
        // Also right if the controllers never got ready, as removing a handler that was not added
        // does nothing.
        base.Teardown();
        Controllers.RemoveInitListener(OnControllersInitialized);
        FrameCycle.Update -= UpdateVisibility;
        GameEvents.LanguageChanged -= OnLanguageChanged;
    }

    private void OnControllersInitialized()
    {
        // Leaves the list first, so that a second call can't subscribe the two handlers below
        // twice.
        Controllers.RemoveInitListener(OnControllersInitialized);
        FrameCycle.Update += UpdateVisibility;
        GameEvents.LanguageChanged += OnLanguageChanged;
        UpdateVisibility();
        UpdateButton();
    }

    private void OnLanguageChanged(string language) => UpdateButton();
}
