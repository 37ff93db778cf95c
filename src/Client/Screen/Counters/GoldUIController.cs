/*
 * Keeps the gold label current by marking it stale and writing it later. The event handlers and
 * the init listener only raise _updateGold; OnUpdate lowers it and reads the amount afresh, so
 * many changes between two updates cost one new text.
 */
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>The player's gold.</summary>
public sealed class GoldUIController : Component
{
    private bool _updateGold;

    public NumberLabel goldText = null!;

    protected override void OnStarted()
    {
        GoldEvents.GoldAmountChanged += OnGoldChanged;
        GameEvents.LanguageChanged += OnLanguageChanged;
        UserDataEvents.DisplayScientificNotationToggled += OnNotationToggled;
        // When the controllers are ready before this component starts, the flag still queues the
        // first text; otherwise the label would wait for the next event.
        Controllers.AddInitListener(QueueUpdate, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        GoldEvents.GoldAmountChanged -= OnGoldChanged;
        GameEvents.LanguageChanged -= OnLanguageChanged;
        UserDataEvents.DisplayScientificNotationToggled -= OnNotationToggled;
        Controllers.RemoveInitListener(QueueUpdate);
    }

    protected override void OnUpdate()
    {
        if (!_updateGold)
            return;
        _updateGold = false;
        goldText.SetText(TextManager.ShortenNumber(Controllers.goldController.GetCurrentGold()));
    }

    private void QueueUpdate() => _updateGold = true;
    private void OnGoldChanged(BigNumber gold) => _updateGold = true;
    private void OnLanguageChanged(string language) => _updateGold = true;
    private void OnNotationToggled(bool isOn) => _updateGold = true;
}
