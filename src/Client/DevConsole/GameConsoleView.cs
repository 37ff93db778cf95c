/*
 * Joins the console's logic to its widgets in both directions. Keys read in OnUpdate call
 * GameConsole, and the events of GameConsole open, close, empty and fill the sheet. Two flags
 * carry work to a later moment: a submitted line waits for OnUpdate, and scrolling to a new line
 * waits for OnLateUpdate. The widget fields must be set before OnStarted, which subscribes to the
 * text field at once.
 */
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Machine;
using SkiaSharp;

namespace Client.DevConsole;

/// <summary>
/// Shows the developer console, opened by the key left of 1: typed lines go to <see cref="GameConsole"/>, and what it prints
/// appears here. A click copies an answer whole.
/// </summary>
public sealed class GameConsoleView : Component
{
    private const int MostLines = 2000;

    /// <summary>Longer answers are cut on the screen.</summary>
    private const int MostLetters = 4000;

    private static readonly SKColor _warningColor = new(0xFF, 0x77, 0x00);

    internal TextField input = null!;
    internal ScrollArea area = null!;
    internal SceneObject lines = null!;
    internal SceneObject sheet = null!;

    /// <summary>
    /// Holds the same objects as the children of lines, oldest first, so that the oldest can be
    /// dropped without a search.
    /// </summary>
    private readonly Queue<SceneObject> _shown = [];
    private readonly NameCompletion _completion = new();
    private bool _hasNewLines, _isSubmitted;

    internal float FontSize { get; init; }

    /// <summary>The typed line waits for the next frame, as the tab and arrow keys go first.</summary>
    internal void Submit() => _isSubmitted = true;

    /// <summary>
    /// The field is emptied before the command runs, so even a command that throws leaves no old
    /// line behind.
    /// </summary>
    private void Run()
    {
        string line = input.Text;
        input.Text = "";
        _completion.End();
        GameConsole.ProcessInput(line);
    }

    internal void Close() => GameConsole.Hide();

    protected override void OnStarted()
    {
        input.Submitted += _ => Submit();
        input.Changed += _ => _completion.End();
        GameConsole.Show += OnShow;
        GameConsole.Hide += OnHide;
        GameConsole.Clear += OnClear;
        GameConsole.Print += OnPrint;
        GameConsole.Warning += OnWarning;
    }

    /// <summary>
    /// These events are static and outlive the view. A handler left behind would keep the destroyed
    /// view in memory and go on calling it.
    /// </summary>
    protected override void OnDestroyed()
    {
        GameConsole.Show -= OnShow;
        GameConsole.Hide -= OnHide;
        GameConsole.Clear -= OnClear;
        GameConsole.Print -= OnPrint;
        GameConsole.Warning -= OnWarning;
    }

    protected override void OnUpdate()
    {
        var keyboard = Stage.Keyboard;
        // The flag is taken and reset before any return. A submission therefore lasts for one
        // update: if the tab key goes down in the same frame, the name is completed and the line
        // does not run.
        bool isSubmitted = _isSubmitted;
        _isSubmitted = false;
        // The permission counts only for opening, so an open console can be closed whatever
        // CanShowConsole says.
        if (keyboard.WentDown(Key.Backquote) && (GameConsole.active || CanShowConsole()))
            GameConsole.Toggle();
        if (!GameConsole.active)
            return;
        if (!input.IsTakingInput)
            input.Focus();
        // One branch runs per frame, in this order of precedence.
        if (keyboard.WentDown(Key.Tab))
            input.Text = _completion.Next(input.Text);
        else if (keyboard.WentDown(Key.Up))
            Recall(GameConsole.GoUpInHistory());
        else if (keyboard.WentDown(Key.Down))
            Recall(GameConsole.GoDownInHistory());
        else if (keyboard.WentDown(Key.Escape))
            GameConsole.Hide();
        else if (isSubmitted)
            Run();
    }

    protected override void OnLateUpdate()
    {
        if (!_hasNewLines)
            return;
        _hasNewLines = false;
        // Done once a frame, however many lines were printed in it, and this moves the view to the
        // end of the output.
        area.Scrolled = area.Range;
    }

    /// <summary>
    /// The check for initialized comes first, as the user data is read only once the controllers
    /// are there.
    /// </summary>
    private static bool CanShowConsole() =>
        Controllers.initialized && (Platform.IsDebugMode() || Controllers.userDataController.IsDebugEnabled());

    private void Recall(string line)
    {
        input.Text = line;
        _completion.End();
    }

    private void OnShow()
    {
        sheet.Active = true;
        input.Text = "";
    }

    private void OnHide()
    {
        sheet.Active = false;
        // Takes the selection from the text field, which would otherwise keep it while hidden.
        Stage.Selection.Select(null);
    }

    private void OnClear()
    {
        foreach (var line in _shown)
            line.Destroy();
        _shown.Clear();
    }

    private void OnPrint(string text) => AppendText(text, Theme.Text);
    private void OnWarning(string text) => AppendText(text, _warningColor);

    private void AppendText(string text, SKColor color)
    {
        // The oldest line goes before the new one comes: with 2000 shown, one is destroyed and the
        // count stays at 2000.
        if (_shown.Count == MostLines)
            _shown.Dequeue().Destroy();
        // A text of 4000 letters is shown whole. One of 5000 shows its first 4000, followed by the
        // note with the full count.
        string shown = text.Length <= MostLetters ? text : text[..MostLetters] + $"… ({text.Length:N0} letters; a click copies them all)";
        var label = new Label
        {
            Text = shown.Length == 0 ? " " : shown,
            Style = new TextStyle { Size = FontSize, ReadsTags = false },
            Color = color,
            IsHitTarget = true,
        };
        var line = new SceneObject("Line", label);
        // The handler holds on to the full text and not the shortened one, so a click copies what
        // the screen leaves out.
        line.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => Stage.Device.Clipboard = text);
        lines.Children.Add(line);
        _shown.Enqueue(line);
        _hasNewLines = true;
    }
}
