/*
 * Runs a row whose text, click action and visibility rule come from its subclass. When the
 * component starts, Init fills the button, subscribes to the game events and calls UpdateDisplay.
 * Afterwards a purchase, a respec or a change of souls calls UpdateDisplay again, while a new
 * language only rewrites the text. OnDestroyed removes what Init subscribed, so the two lists must
 * be changed together.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Panels;

/// <summary>A row above or below the ancients with a button that concerns them all. It hides itself while there is nothing to do.</summary>
public abstract class AncientPanelButtonController : Component
{
    public ButtonView button = null!;

    protected abstract string GetButtonText();
    protected abstract void OnButtonClick();
    protected abstract bool CanShowEntry();

    /// <summary>
    /// An override has to call this, or the row gets no text, no click callback and no events.
    /// </summary>
    protected virtual void Init()
    {
        SetButtonText();
        button.SetCallback(OnButtonClick);
        GameEvents.LanguageChanged += OnLanguageChanged;
        AncientEvents.AncientPurchased += OnAncientPurchased;
        AncientEvents.AncientRespeced += Refresh;
        UserDataEvents.HeroSoulsAmountChanged += OnHeroSoulsChanged;
        // No immediate call is asked for, because UpdateDisplay runs right after this anyway.
        Controllers.AddInitListener(Refresh, invokeIfAlreadyInitialized: false);
        UpdateDisplay();
    }

    protected virtual void SetButtonText() => button.SetText(GetButtonText());

    /// <returns>Whether the row shows.</returns>
    protected virtual bool UpdateDisplay() => Object.Active = CanShowEntry();

    protected static void Explain(ButtonView target, Func<(string Header, string Body)> getText)
    {
        if (!Platform.IsDesktopDisplay())
            return;
        // getText runs inside the callback, not here, so amounts and language are read when it is
        // invoked.
        target.Explain(() =>
        {
            var (header, body) = getText();
            Tooltip.ShowTooltip(header, body, target.Object);
        });
    }

    protected override void OnStarted() => Init();

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageChanged;
        AncientEvents.AncientPurchased -= OnAncientPurchased;
        AncientEvents.AncientRespeced -= Refresh;
        UserDataEvents.HeroSoulsAmountChanged -= OnHeroSoulsChanged;
        Controllers.RemoveInitListener(Refresh);
    }

    /// <summary>
    /// These handlers drop the event's argument or UpdateDisplay's result. Being named methods,
    /// they can be unsubscribed again.
    /// </summary>
    private void Refresh() => UpdateDisplay();
    private void OnLanguageChanged(string language) => SetButtonText();
    private void OnAncientPurchased(AncientModel ancient) => UpdateDisplay();
    private void OnHeroSoulsChanged(BigNumber souls) => UpdateDisplay();
}
