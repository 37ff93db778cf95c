/*
 * Shows the free and total autoclickers and turns presses on the tray into actions. A press starts
 * a drag through AutoclickerDragEvents, or detaches all autoclickers while C or Q is down. On a
 * mobile display the press also starts a clock in _pointerDownTimestamp: a quick release opens the
 * selection popup, and a long hold detaches all. Counts are read only after the controllers have
 * reported that they are initialized.
 */
using Client.Popups;
using Client.Ui;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Screen;

/// <summary>The tray with the free autoclickers. They are dragged from here to what they shall click.</summary>
public sealed class AutoclickerButton : UIEventHandler
{
    internal const float PictureWidth = 46;

    private const int DetachAfterMS = 750, LongestTapMS = 240;

    private bool _canUpdate;
    /// <summary>
    /// Starts at -1, which no real count equals, so the first update writes the text even for 0/0.
    /// </summary>
    private long _unassignedAutoclickers = -1;
    private long _totalAutoclickers = -1;

    /// <summary>When a finger came down; 0 while none is there.</summary>
    private long _pointerDownTimestamp;

    public Label amountText = null!;
    public Image _image = null!;

    private static long Now => ServerTimeKeeper.instance.timestamp;

    protected override void OnStarted()
    {
        TextFuncs.AlwaysUseOriginalFont(amountText);
        AutoclickerEvents.ChangeSkin += ShowSkin;
        AddListener(UIEventType.LeftButtonDown, _ => Press());
        UIFuncs.ShowFingerCursorOnMouseOver(this);
        Controllers.AddInitListener(OnControllersInitialized, invokeIfAlreadyInitialized: true);
        if (!Platform.IsMobileDisplay())
            return;
        AddListener(UIEventType.LeftButtonUp, _ => LiftFinger());
        AddListener(UIEventType.MouseExit, _ => ForgetFinger());
    }

    protected override void OnUpdate()
    {
        if (!_canUpdate)
            return;
        var autoclickers = Controllers.autoClickController;
        long free = autoclickers.GetUnassignedAutoclickers(), total = autoclickers.GetTotalAutoclickers();
        if (free != _unassignedAutoclickers || total != _totalAutoclickers)
        {
            (_unassignedAutoclickers, _totalAutoclickers) = (free, total);
            TextFuncs.SetText(amountText, $"{free}/{total}");
        }
        // With a finger down at 1000, the hold still waits at 1750 and detaches at 1751.
        if (_pointerDownTimestamp == 0 || Now - _pointerDownTimestamp <= DetachAfterMS)
            return;
        // Clearing the time makes one hold detach only once, and keeps the release that follows
        // from counting as a tap.
        _pointerDownTimestamp = 0;
        autoclickers.DetachAllAutoclickers();
    }

    protected override void Teardown()
    {
        base.Teardown();
        AutoclickerEvents.ChangeSkin -= ShowSkin;
        Controllers.RemoveInitListener(OnControllersInitialized);
    }

    private void Press()
    {
        // Returns before the drag and the clock start, so this press does nothing else.
        if (InputChecker.isCDown || InputChecker.isQDown)
        {
            Controllers.autoClickController.DetachAllAutoclickers();
            return;
        }
        AutoclickerDragEvents.StartDrag();
        if (!Platform.IsMobileDisplay())
            return;
        Tooltip.ShowTooltipDynamic(() => ATexts.auto_zararid, AutoclickerTooltipText.GetBodyForPhone, Object);
        _pointerDownTimestamp = Now;
    }

    private void LiftFinger()
    {
        // Must be worked out before ForgetFinger clears the time. A release after 240 ms is a tap;
        // one after 241 ms is not, and opens nothing.
        bool isTap = _pointerDownTimestamp > 0 && Now - _pointerDownTimestamp <= LongestTapMS;
        ForgetFinger();
        if (isTap && Controllers.autoClickController.GetTotalAutoclickers() > 0 && Game.Instance.currentZone.isNormalZone)
            Popup.ShowAutoclickerSelectPopup();
    }

    /// <summary>
    /// Also runs when the finger leaves the tray, so carrying an autoclicker away for longer than
    /// the hold time doesn't detach all the others.
    /// </summary>
    private void ForgetFinger()
    {
        Tooltip.Hide(Object);
        _pointerDownTimestamp = 0;
    }

    private void OnControllersInitialized()
    {
        _canUpdate = true;
        ShowSkin(Controllers.autoClickController.GetCurrentAutoclickerSkinId());
    }

    private void ShowSkin(uint skinId) => _image.Picture = AutoclickerAssets.GetPicture(skinId, PictureWidth);
}
