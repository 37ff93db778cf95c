using Engine.Inputs;
using Engine.Scenes;

namespace Engine.Widgets;

/// <summary>
/// One line that the player types into. Put it beside the graphic that is its ground; the text draws itself above,
/// <see cref="Ink"/> has its looks.
/// </summary>
public sealed class TextField : Selectable, ITextTarget, IDragTarget, ISubmitTarget
{
    private readonly TextEditor _editor = new();
    private double _submitsFrom;

    public TextField()
    {
        Transition = Transition.None;
        Ink = new TextFieldInk(this);
    }

    /// <summary>Raised after each change that the player makes.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised by the Return key.</summary>
    public event Action<string>? Submitted;

    public TextFieldInk Ink { get; }

    /// <summary>Setting it tells nobody.</summary>
    public string Text
    {
        get => _editor.Text;
        set => _editor.Replace(value ?? "");
    }

    /// <summary>Shows dots, and never lets the text out to the clipboard.</summary>
    public bool IsSecret { get => Ink.IsSecret; set => Ink.IsSecret = value; }

    /// <summary>In UTF-16 units.</summary>
    public int MaxLength { get => _editor.MaxLength; set => _editor.MaxLength = value; }

    /// <summary>The letters that the field takes; all when not set.</summary>
    public Func<char, bool>? Accepts { get => _editor.Accepts; set => _editor.Accepts = value; }

    /// <summary>Selected, and typed letters come here.</summary>
    public bool IsTakingInput => IsAttached && Object.IsOnStage && Stage.Selection.Current == Object && IsInteractable;

    public int Caret => _editor.Caret;
    public (int Start, int End) SelectedRange => _editor.Range;

    /// <summary>What an input method has typed but not yet settled.</summary>
    public string Composing { get; private set; } = "";

    public void Focus() => Stage.Selection.Select(Object);

    /// <summary>
    /// Selects the field again when what lay above it has closed. Letters count at once, but the Return key rests for half a
    /// second: it may have closed that, and be pressed once too often.
    /// </summary>
    public void Resume()
    {
        Focus();
        _submitsFrom = Time.RealNow + 0.5;
    }

    public void SelectAll() => _editor.Select(0, Text.Length);

    public void MoveCaret(int index) => _editor.MoveTo(index, keepsSelection: false);

    public bool TakeText(InputEvent typed) => IsInteractable && Take(typed);

    public override void Selected()
    {
        base.Selected();
        AskForText();
        Stage.Tasks.NextFrame(FollowLayout, this);
        Ink.ShowCaret();
    }

    /// <summary>In a view that has just opened the field may have moved, and an input method would write over it.</summary>
    private void FollowLayout()
    {
        if (IsTakingInput)
            AskForText();
    }

    /// <summary>From a game controller: brings the system's keyboard back, where that lies on the screen and was closed.</summary>
    void ISubmitTarget.Submitted() => AskForText();

    public override void Deselected()
    {
        base.Deselected();
        KeepComposed();
        Stage.Device.StopTextInput();
    }

    public override void PointerPressed(PointerEvent pointer)
    {
        base.PointerPressed(pointer);
        if (pointer.Button != PointerButton.Left)
            return;
        _editor.MoveTo(Ink.IndexAt(pointer.World), Stage.Keyboard.IsShiftHeld);
        Ink.ShowCaret();
    }

    public void DragStarted(PointerEvent pointer) { }
    public void Dragged(PointerEvent pointer) => _editor.MoveTo(Ink.IndexAt(pointer.World), keepsSelection: true);
    public void DragEnded(PointerEvent pointer) { }

    protected override void OnCreated()
    {
        _editor.Block = Ink.BlockOf;
        Object.Add(Ink);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (Stage.Selection.IsSelected(Object))
            Stage.Selection.Select(null);
    }

    protected override void OnFocusChanged(bool hasFocus) => KeepComposed();

    /// <summary>In Korean the last syllable stays open until another key is pressed. What covers the field may have locked it already.</summary>
    private void KeepComposed()
    {
        if (Composing.Length == 0)
            return;
        Stage.Selection.Kept = Composing;
        Take(new InputEvent(InputKind.TextTyped, Text: Composing));
    }

    private bool Take(InputEvent typed)
    {
        string before = Text;
        bool isTaken = true;
        switch (typed.Kind)
        {
            case InputKind.TextComposing:
                Composing = typed.Text;
                break;
            case InputKind.TextTyped:
                Composing = "";
                _editor.Insert(typed.Text);
                break;
            default:
                // Held too long, the return key that closed a message would send the text again.
                isTaken = typed is { Key: Key.Return, IsRepeat: true } || TakeKey(typed.Key);
                break;
        }
        Ink.ShowCaret();
        if (Text != before)
            Changed?.Invoke(Text);
        return isTaken;
    }

    private void AskForText()
    {
        var (low, high) = Object.Box.LocalBounds;
        var topLeft = Stage.Camera.WorldToScreen(Object.LocalToWorld(new(low.X, high.Y, 0)));
        var bottomRight = Stage.Camera.WorldToScreen(Object.LocalToWorld(new(high.X, low.Y, 0)));
        float height = Stage.Device.PixelSize.Height;
        Stage.Device.StartTextInput(topLeft.X, height - topLeft.Y, bottomRight.X - topLeft.X, topLeft.Y - bottomRight.Y);
    }

    private bool TakeKey(Key key)
    {
        var keyboard = Stage.Keyboard;
        bool isShift = keyboard.IsShiftHeld, isControl = keyboard.IsControlHeld;
        switch (key)
        {
            case Key.Left:
                _editor.MoveBy(-1, isControl, isShift);
                break;
            case Key.Right:
                _editor.MoveBy(1, isControl, isShift);
                break;
            case Key.Home:
                _editor.MoveTo(0, isShift);
                break;
            case Key.End:
                _editor.MoveTo(Text.Length, isShift);
                break;
            case Key.Backspace:
                _editor.Delete(-1, isControl);
                break;
            case Key.Delete:
                _editor.Delete(1, isControl);
                break;
            case Key.A when isControl:
                SelectAll();
                break;
            case Key.C when isControl:
                Copy();
                break;
            case Key.X when isControl:
                if (Copy())
                    _editor.Insert("");
                break;
            case Key.V when isControl:
                // Whoever copies a whole line copies its end, too, which would be a space that a password's dots hide.
                _editor.Insert(Stage.Device.Clipboard.Trim('\r', '\n'));
                break;
            case Key.Return when Composing.Length == 0:
                if (Time.RealNow >= _submitsFrom)
                    Submitted?.Invoke(Text);
                break;
            case Key.Tab or Key.Escape or Key.Up or Key.Down:
                return false;
        }
        return true;
    }

    private bool Copy()
    {
        if (IsSecret || _editor.SelectedText.Length == 0)
            return false;
        Stage.Device.Clipboard = _editor.SelectedText;
        return true;
    }
}
