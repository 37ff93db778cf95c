using Client.Ui;
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Texts;

namespace Client.Popups;

/// <summary>The frame around every popup: title, cross, and the content that it owns.</summary>
public sealed class PopupView : Component
{
    private SceneObject? _content;
    private int _popupContextUID;
    private Rest _rest;
    private bool _isStarted;

    public Label Title = null!;
    public SceneObject TitleRibbon = null!;
    public PopupButton CloseButton = null!;
    public SceneObject ContentHolder = null!;
    public Image background = null!;
    public Group group = null!;

    /// <summary>The popup stays when all are closed at once.</summary>
    public bool doNotAutoClose;

    /// <summary>What the escape key does instead of pressing the cross.</summary>
    public Action? EscapeAction { get; set; }

    /// <summary>What the return key presses until the player selects something else.</summary>
    public SceneObject? FirstSelection
    {
        get;
        set
        {
            field = value;
            SelectFirst();
        }
    }

    /// <summary>For things to open one by one: the return key opens the next, and closes the popup when there is none.</summary>
    public void SelectNext(SceneObject? next) => FirstSelection = next ?? CloseButton.Object;

    public bool IsResting => !_rest.IsOver;
    internal bool HasOpenedByItself { get; private set; }

    /// <summary>What the player was typing into when the popup, or the one that led to it, opened.</summary>
    internal TextField? TypedInto { get; set; }

    /// <summary>The popup was answered and hears nothing more, though it stays on the stage until the frame ends.</summary>
    public bool IsClosing { get; private set; }

    public PopupView SetTitle(string title)
    {
        TitleRibbon.Active = true;
        TextFuncs.SetText(Title, title);
        return this;
    }

    /// <summary>The title follows a change of the language by itself.</summary>
    public PopupView SetTitle(GameText title)
    {
        TitleRibbon.Active = true;
        TextFuncs.SetText(Title, title);
        return this;
    }

    /// <summary>Shows the content instead of what the frame held. The game below no longer reacts.</summary>
    public PopupView SetContent(SceneObject content, int context)
    {
        DestroyContent();
        _content = content;
        ContentHolder.Children.Add(content);
        _popupContextUID = InputContext.SetContext(context);
        if (content.Get<PopupStyleOverride>() is { } style)
            ApplyStyleOverride(style);
        return this;
    }

    public SceneObject? GetContent() => _content;

    public PopupView ShowCloseButton()
    {
        CloseButton.Object.Active = true;
        return this;
    }

    public PopupView HideCloseButton()
    {
        CloseButton.Object.Active = false;
        return this;
    }

    public PopupView DisableBackground()
    {
        background.Enabled = false;
        return this;
    }

    public PopupView SetBackground(Picture sprite)
    {
        background.Picture = sprite;
        background.Enabled = true;
        return this;
    }

    /// <summary>For a popup without a cross: the escape key closes it, and the return key presses the button.</summary>
    public void CloseByEscape(SceneObject firstSelection) => (EscapeAction, FirstSelection) = (TriggerClose, firstSelection);

    /// <summary>Nobody pressed anything to see this popup, so the clicks under way don't mean it.</summary>
    public PopupView OpenedByItself()
    {
        HasOpenedByItself = true;
        AudioEvents.PlaySFX(SoundIds.PopupOpens);
        BeginRest(Time.RealNow - Stage.Pointer.LastPressed);
        return this;
    }

    /// <inheritdoc cref="Rest.Begin"/>
    internal void BeginRest(double sinceClick = double.PositiveInfinity)
    {
        _rest = Rest.Begin(sinceClick);
        group.BlocksPointer = false; // The veil behind the popup takes the clicks.
    }

    /// <summary>The escape key: whatever closes the popup without a decision.</summary>
    public void Escape()
    {
        if (IsClosing)
            return;
        if (EscapeAction != null)
            EscapeAction();
        else if (CloseButton.Object.Active)
            CloseButton.HandleClick();
    }

    public void TriggerClose()
    {
        if (!IsClosing)
            PopupFarewell.Show(Object);
        IsClosing = true;
        group.IsInteractable = false;
        Object.Destroy();
    }

    protected override void OnStarted()
    {
        _isStarted = true;
        SelectFirst();
    }

    protected override void OnUpdate()
    {
        if (!IsResting)
            return;
        _rest.Pass(Time.UnscaledDelta);
        if (Stage.Pointer.WentDown())
            _rest.Prolong();
        if (IsResting)
            return;
        group.BlocksPointer = true;
        if (Stage.Selection.Current?.Get<TextField>() == null)
            SelectFirst();
    }

    protected override void OnDestroyed()
    {
        DestroyContent();
        Popup.NotifyPopupDestroying(this);
    }

    /// <summary>Selects nothing as long as the popup takes no press.</summary>
    internal void SelectFirst()
    {
        if (Popup.GetTopMostPopup() == this)
            Stage.Selection.Select(_isStarted && !IsResting && !IsClosing ? FirstSelection : null);
    }

    private void ApplyStyleOverride(PopupStyleOverride style)
    {
        if (style.backgroundSprite != null)
        {
            SetBackground(style.backgroundSprite);
            if (style.backgroundColor.Alpha > 0)
                background.Color = style.backgroundColor;
        }
        if (style.closeButton != PopupStyleOverride.CloseButtonMode.Default)
            CloseButton.Object.Active = style.closeButton == PopupStyleOverride.CloseButtonMode.Show;
    }

    private void DestroyContent()
    {
        if (_content == null)
            return;
        _content.Destroy();
        _content = null;
        InputContext.RemoveContextWithUID(_popupContextUID);
        UIFuncs.HideFingerCursor();
    }
}
