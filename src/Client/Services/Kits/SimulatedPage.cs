using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Services;

/// <summary>
/// What a simulated service shows above the game: a text and a way to each outcome. The same answers come from a click,
/// and from a test that clicks.
/// </summary>
sealed class SimulatedPage : Component
{
    private static float Width => PopupSizes.FitWidth(420);

    private Label _text = null!;
    private Action? _leave;

    public string Text { set => _text.Text = value; }

    /// <param name="leave">Runs when the page is closed without an answer.</param>
    /// <param name="answers">What the buttons say and do. Each closes the page first.</param>
    public static SimulatedPage Show(string text, Action leave, params (string Name, Action Answer)[] answers)
    {
        var page = new SimulatedPage { _text = Labels.Speech(text), _leave = leave };
        var content = new SceneObject("SimulatedPage", page, new Column { Spacing = 12, Align = Align.Stretch })
        {
            Box = { Width = Width },
            Children = { new("Text", page._text), answers.Select(answer => Buttons.Secondary(answer.Name, page.Close(answer.Answer), answer.Name)) },
        };
        Popup.CreatePopup(content)?.SetTitle("Simulated");
        return page;
    }

    public void Close()
    {
        _leave = null;
        Popup.ClosePopup(this);
    }

    protected override void OnDestroyed() => _leave?.Invoke();

    private ButtonView Close(Action answer) => new()
    {
        callback = () =>
        {
            Close();
            answer();
        },
    };
}
