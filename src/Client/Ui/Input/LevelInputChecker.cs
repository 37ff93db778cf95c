using Engine.Scenes;
using Logic.Gameplay;
using static Logic.Progression.LevelScaleFlags;

namespace Client.Ui;

/// <summary>Stands in a panel that sells levels and tells the rules in every frame how many a purchase buys.</summary>
public abstract class LevelInputChecker : Component
{
    private LevelInputs? _levelInputs;

    public bool isVKeyDown => _levelInputs is { isVKeyDown: true };
    public bool isShowingMaxLevelInput => _levelInputs is { isMaxLevelInput: true };

    /// <summary>Whether the panel takes a typed number of levels.</summary>
    public virtual bool CanInputLevelValue() => false;

    protected virtual void UpdateLevelScaling(int currentFlag) { }

    /// <summary>Levels that one purchase buys now.</summary>
    public abstract uint GetLevelScaling();

    protected abstract LevelInputs GetLevelInputs();

    /// <summary>A click on the button that shows the step.</summary>
    public void IncrementLevelScale()
    {
        if (!Controllers.initialized || _levelInputs == null)
            return;
        _levelInputs.CycleInputKey();
        Resolve(_levelInputs);
    }

    protected override void OnCreated() => _levelInputs = GetLevelInputs();

    protected override void OnUpdate()
    {
        if (Controllers.initialized)
            Resolve(_levelInputs!);
    }

    private void Resolve(LevelInputs inputs)
    {
        inputs.Update();
        UpdateLevelScaling(
            inputs.isQKeyDown ? LEVEL_KEY_Q
            : inputs.isCtrlKeyDown ? LEVEL_KEY_CTRL
            : inputs.isZKeyDown ? LEVEL_KEY_Z
            : inputs.isShiftKeyDown ? LEVEL_KEY_SHIFT
            : inputs.isVKeyDown ? LEVEL_KEY_V
            : LEVEL_SCALE_1);
    }
}
