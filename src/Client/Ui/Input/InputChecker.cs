/*
 * Samples pointer and keyboard once per frame into static properties, so that other code, such as
 * LevelInputs, can read them without a reference to the stage. OnUpdate copies the pointer state
 * unconditionally, then ReadKeys fills in the keys, provided AreKeysOpen allows it. The values
 * hold until the next update or a FreshProcess reset. One key is also acted on here: A toggles
 * progress mode.
 */
using System.Numerics;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Ui;

/// <summary>
/// Keys and pointer as the views of the game ask for them in this frame. Keys count only while no popup is open and
/// nobody types.
/// </summary>
public sealed class InputChecker : Component
{
    /// <summary>
    /// Indexed by the digit itself, hence ten places; place 0 is never set.
    /// </summary>
    private static readonly bool[] _digits = new bool[10];

    static InputChecker() => FreshProcess.OnReset(Clear);

    public static bool pointerPressed { get; private set; }
    public static bool pointerReleased { get; private set; }
    public static bool pointerDown { get; private set; }
    public static Vector3 mouseWorldPos { get; private set; }

    public static bool isShiftDown { get; private set; }

    /// <summary>Control, or the command key of other keyboards.</summary>
    public static bool isControlDown { get; private set; }
    public static bool isCDown { get; private set; }
    public static bool isZDown { get; private set; }
    public static bool isQDown { get; private set; }
    public static bool isVDown { get; private set; }

    /// <summary>Only in the frame in which T goes down.</summary>
    public static bool isTPressed { get; private set; }

    public static bool is1Down => IsDigitDown(1);
    public static bool is2Down => IsDigitDown(2);
    public static bool is3Down => IsDigitDown(3);
    public static bool is4Down => IsDigitDown(4);
    public static bool is5Down => IsDigitDown(5);
    public static bool is6Down => IsDigitDown(6);
    public static bool is7Down => IsDigitDown(7);
    public static bool is8Down => IsDigitDown(8);
    public static bool is9Down => IsDigitDown(9);

    /// <summary>A digit from 1 to 9, on the top row or the keypad.</summary>
    public static bool IsDigitDown(int digit) => _digits[digit];

    protected override void OnUpdate()
    {
        var pointer = Stage.Pointer;
        pointerPressed = pointer.WentDown();
        pointerReleased = pointer.WentUp();
        pointerDown = pointer.IsHeld();
        mouseWorldPos = pointer.World;
        ReadKeys(Stage.Keyboard, AreKeysOpen());
    }

    /// <summary>
    /// All four conditions must hold. A selection that is empty or is no text field does not block
    /// the keys, only a field that is taking input does.
    /// </summary>
    private bool AreKeysOpen() =>
        Platform.IsDesktopDisplay()
        && OpenPopups.Count == 0
        && !GameConsole.active
        && Stage.Selection.Current?.Get<TextField>() is not { IsTakingInput: true };

    /// <summary>
    /// Every key is written in every frame, so a key still held when a popup opens reads as
    /// released instead of staying stuck.
    /// </summary>
    private static void ReadKeys(Keyboard keyboard, bool isOpen)
    {
        isShiftDown = isOpen && keyboard.IsShiftHeld;
        isControlDown = isOpen && keyboard.IsControlHeld;
        isCDown = isOpen && keyboard.IsHeld(Key.C);
        isZDown = isOpen && keyboard.IsHeld(Key.Z);
        isQDown = isOpen && keyboard.IsHeld(Key.Q);
        isVDown = isOpen && keyboard.IsHeld(Key.V);
        isTPressed = isOpen && keyboard.WentDown(Key.T);
        // Counts on the digit keys following one another in the enum: Key.Digit0 + 3 is the key
        // for 3, and likewise on the keypad.
        for (int digit = 1; digit <= 9; digit++)
            _digits[digit] = isOpen && (keyboard.IsHeld(Key.Digit0 + digit) || keyboard.IsHeld(Key.Keypad0 + digit));

        // Initialization is tested before the user data controller is touched; WentDown makes a
        // held key toggle only once.
        if (isOpen && keyboard.WentDown(Key.A) && Controllers.initialized && Controllers.userDataController.CanAccessProgressMode())
            Controllers.settingsController.ToggleProgressMode();
    }

    /// <summary>
    /// Static values outlive the component, so they must be emptied by hand on a reset.
    /// </summary>
    private static void Clear()
    {
        pointerPressed = pointerReleased = pointerDown = false;
        isShiftDown = isControlDown = isCDown = isZDown = isQDown = isVDown = isTPressed = false;
        mouseWorldPos = default;
        Array.Clear(_digits);
    }
}
