/*
 * Turns keys, the T cycle and controller steps into one chosen level key per panel kind. Four
 * instances are built together on first use and dropped on a FreshProcess reset; each keeps its
 * own place in its cycle. LevelInputChecker calls Update and then reads the flags, which it maps
 * to a scale for the level rules.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using static Logic.Progression.LevelScaleFlags;

namespace Client.Ui;

/// <summary>How many levels a purchase in a panel buys: a held key decides, or the place in a cycle that the T key steps through.</summary>
public sealed class LevelInputs
{
    /// <summary>
    /// Bits of a mask that says which held keys a panel honours; they are separate from the
    /// LEVEL_KEY values that Update works with.
    /// </summary>
    private const int CHECK_V_KEY = 1, CHECK_Z_KEY = 2, CHECK_Q_KEY = 4, CHECK_CTRL_KEY = 8, CHECK_SHIFT_KEY = 16;
    private const int CHECK_ALL_BUT_V = CHECK_Z_KEY | CHECK_Q_KEY | CHECK_CTRL_KEY | CHECK_SHIFT_KEY;

    private static readonly int[] _scales = [LEVEL_SCALE_1, LEVEL_SCALE_2, LEVEL_SCALE_3, LEVEL_SCALE_4, LEVEL_SCALE_5];
    private static Instances? _instances;

    private readonly int _inputFlags;
    private readonly int _maxLevelFlag;
    private readonly int[] _inputKeyCycle;
    private int _keyIndex;

    static LevelInputs() => FreshProcess.OnReset(() => _instances = null);

    private LevelInputs(int[] inputKeyCycle, int inputFlags, int maxLevelFlag) =>
        (_inputKeyCycle, _inputFlags, _maxLevelFlag) = (inputKeyCycle, inputFlags, maxLevelFlag);

    private sealed record Instances(LevelInputs Heroes, LevelInputs Ancients, LevelInputs Outsiders, LevelInputs Autoclickers);

    public static LevelInputs heroLevelInputs => Current.Heroes;
    public static LevelInputs ancientLevelInputs => Current.Ancients;
    public static LevelInputs outsiderLevelInputs => Current.Outsiders;
    public static LevelInputs autoclickerLevelInputs => Current.Autoclickers;

    private static Instances Current => _instances ??= Build();

    public bool isQKeyDown { get; private set; }
    public bool isVKeyDown { get; private set; }
    public bool isZKeyDown { get; private set; }
    public bool isShiftKeyDown { get; private set; }
    public bool isCtrlKeyDown { get; private set; }
    public bool isMaxLevelInput { get; private set; }

    /// <summary>Goes back to the first step everywhere but for autoclickers.</summary>
    public static void Reset() => Current.Heroes._keyIndex = Current.Outsiders._keyIndex = Current.Ancients._keyIndex = 0;

    public int GetKeyIndex() => _keyIndex;
    /// <summary>
    /// Wraps past the end only. A negative index would give a negative remainder, so callers that
    /// step back add the cycle length first.
    /// </summary>
    public void SetKeyIndex(int index) => _keyIndex = index % _inputKeyCycle.Length;
    public void CycleInputKey() => SetKeyIndex(_keyIndex + 1);

    /// <summary>To be called once a frame: exactly one key counts, or none.</summary>
    public void Update()
    {
        if (InputChecker.isTPressed)
            CycleInputKey();
        // With five steps, going back by one from place 0 gives 0 - 1 + 5 = 4, the last step.
        // Popups are checked here because controller steps do not pass through InputChecker.
        if (OpenPopups.Count == 0 && ControllerInput.LevelStep != 0)
            SetKeyIndex(_keyIndex + ControllerInput.LevelStep + _inputKeyCycle.Length);
        // A held key overrides the cycle without moving it, so letting go returns to the former
        // step.
        int key = HeldKey();
        if (key == 0)
            key = _inputKeyCycle[_keyIndex];
        isVKeyDown = key == LEVEL_KEY_V;
        isQKeyDown = key == LEVEL_KEY_Q;
        isCtrlKeyDown = key == LEVEL_KEY_CTRL;
        isZKeyDown = key == LEVEL_KEY_Z;
        isShiftKeyDown = key == LEVEL_KEY_SHIFT;
        bool isAnyDown = isVKeyDown || isQKeyDown || isCtrlKeyDown || isZKeyDown || isShiftKeyDown;
        // A step that matches none of the five keys leaves all flags false and must not count as
        // the maximum either.
        isMaxLevelInput = isAnyDown && key == _maxLevelFlag;
    }

    /// <summary>
    /// The order settles several keys held at once: with Q and Shift down, Q wins. A key the panel
    /// does not honour is passed over.
    /// </summary>
    private int HeldKey() =>
        InputChecker.isVDown && Honours(CHECK_V_KEY) ? LEVEL_KEY_V
        : InputChecker.isQDown && Honours(CHECK_Q_KEY) ? LEVEL_KEY_Q
        : InputChecker.isControlDown && Honours(CHECK_CTRL_KEY) ? LEVEL_KEY_CTRL
        : InputChecker.isZDown && Honours(CHECK_Z_KEY) ? LEVEL_KEY_Z
        : InputChecker.isShiftDown && Honours(CHECK_SHIFT_KEY) ? LEVEL_KEY_SHIFT
        : 0;

    private bool Honours(int check) => (_inputFlags & check) != 0;

    private static Instances Build()
    {
        int[] heroes = CycleOf(HERO_FLAG), outsiders = CycleOf(OUTSIDER_FLAG);
        int[] ancients = [.. _scales.Select(scale => LevelScales.GetKeyInputFlag(ANCIENT_FLAG, scale))];
        if (Platform.IsMobileDisplay())
        {
            ancients = [.. ancients, LEVEL_KEY_V];
            // Removed first so that building again after a reset does not leave Reset registered
            // twice.
            Controllers.RemoveInitListener(Reset);
            Controllers.AddInitListener(Reset, false);
        }
        // Heroes and autoclickers share the array of steps but not the place in it. Autoclickers
        // get a mask of 0, so held keys never override their cycle. Ancients and autoclickers pass
        // 0 as the maximum, which leaves isMaxLevelInput false for them.
        return new(
            new(heroes, CHECK_ALL_BUT_V, heroes[^1]),
            new(ancients, CHECK_ALL_BUT_V | CHECK_V_KEY, 0),
            new(outsiders, CHECK_ALL_BUT_V, outsiders[^1]),
            new(heroes, 0, 0));
    }

    /// <summary>The steps of a cycle. The phone has a sixth one. The last one is the largest everywhere.</summary>
    private static int[] CycleOf(int kind)
    {
        IEnumerable<int> scales = Platform.IsMobileDisplay() ? [.. _scales, LEVEL_SCALE_6] : _scales;
        return [.. scales.Select(scale => LevelScales.GetKeyInputFlag(kind, scale))];
    }
}
