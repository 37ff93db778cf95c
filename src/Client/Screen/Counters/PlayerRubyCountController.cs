/*
 * Writes the ruby count and reveals the counter once there are rubies. Show runs on each change
 * and, through ShowCurrent, when the controllers are ready.
 */
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>The player's rubies.</summary>
public sealed class PlayerRubyCountController : Component
{
    public NumberLabel _label = null!;

    /// <summary>The counter comes with the first ruby.</summary>
    public SceneObject? counter;

    protected override void OnCreated() => UserDataEvents.RubyAmountChanged += Show;
    protected override void OnStarted() => Controllers.AddInitListener(ShowCurrent, invokeIfAlreadyInitialized: true);

    protected override void OnDestroyed()
    {
        UserDataEvents.RubyAmountChanged -= Show;
        Controllers.RemoveInitListener(ShowCurrent);
    }

    private void ShowCurrent()
    {
        // Show only ever switches the counter on, so it is hidden first: 0 rubies leave it hidden,
        // 5 bring it back. Spending the last ruby later does not hide it.
        counter?.Active = false;
        Show(Controllers.rubiesController.GetCurrentRubies());
    }

    private void Show(double rubies)
    {
        _label.SetNumber(rubies);
        if (rubies > 0)
            counter?.Active = true;
    }
}
