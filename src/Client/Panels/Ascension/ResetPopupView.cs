using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Panels;

/// <summary>
/// Asks before the player starts over, and says what stays, what comes and what goes. The game goes on behind it, so
/// what it promises is kept up to date.
/// </summary>
public abstract class ResetPopupView : Component
{
    private const float RefreshInterval = 0.5f;

    private float _sinceRefresh;

    public Label header = null!;
    public Label keepHeader = null!;
    public Label keepList = null!;
    public Label gainHeader = null!;
    public Label gainList = null!;
    public Label loseMessage = null!;
    public ButtonView confirmButton = null!;
    public ButtonView cancelButton = null!;

    /// <summary>Writes what the player would get now.</summary>
    protected abstract void RefreshGain();

    protected abstract void OnConfirm();

    protected void SetTexts(GameText question, GameText loss, params GameText[] kept)
    {
        TextFuncs.SetText(header, question);
        TextFuncs.SetText(keepHeader, YTexts.you_will_keep);
        TextFuncs.SetText(keepList, string.Join('\n', kept));
        TextFuncs.SetText(gainHeader, YTexts.you_will_gain);
        TextFuncs.SetText(loseMessage, loss);
        RefreshGain();
    }

    protected override void OnCreated()
    {
        confirmButton.SetText(YTexts.yes).SetCallback(OnConfirm).Hesitate();
        cancelButton.SetText(NTexts.no).SetCallback(() => Popup.ClosePopup(this));
        // A stray return key must not end the world.
        Popup.FrameOf(this)?.FirstSelection = cancelButton.Object;
    }

    protected override void OnUpdate()
    {
        _sinceRefresh += Time.UnscaledDelta;
        if (_sinceRefresh < RefreshInterval)
            return;
        _sinceRefresh = 0;
        RefreshGain();
    }
}
