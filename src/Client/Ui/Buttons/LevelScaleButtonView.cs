using Engine.Scenes;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Ui;

/// <summary>Phone layout: shows how many levels a purchase in the open panel buys, and goes to the next step when it is tapped.</summary>
public sealed class LevelScaleButtonView : ButtonView
{
    private LevelInputChecker? _levelInputChecker;
    private (uint Levels, bool IsTyped) _shown;

    public void SetPanel(Component panel)
    {
        _levelInputChecker = panel.Object.GetInChildren<LevelInputChecker>(withInactive: true);
        Object.Active = _levelInputChecker != null;
        ShowStep();
    }

    protected override void OnStarted() => SetCallback(() =>
    {
        _levelInputChecker?.IncrementLevelScale();
        ShowStep();
    });

    /// <summary>A game controller changes the step without this button.</summary>
    protected override void OnUpdate()
    {
        if (_levelInputChecker is { } checker && Controllers.initialized && _shown != (checker.GetLevelScaling(), checker.isVKeyDown))
            ShowStep();
    }

    private void ShowStep()
    {
        if (_levelInputChecker is not { } checker || !Controllers.initialized)
            return;
        _shown = (checker.GetLevelScaling(), checker.isVKeyDown);
        SetText(checker.isVKeyDown && checker.CanInputLevelValue() ? VTexts.VALUE : "x" + checker.GetLevelScaling());
    }
}
