using System.Diagnostics.CodeAnalysis;
using Client.Ui;
using Engine.Graphics;
using Engine.Widgets;
using Logic.Core;
using Logic.Machine;

namespace Client.Panels;

/// <summary>A tab to press. It only says which one it is; whoever owns the tabs opens what belongs to it.</summary>
public sealed class TabButtonController : TabComponent
{
    public delegate void ShowPanelDelegate(int panelId);

    public const float MOUSE_OVER_SCALE = 1.05f;

    private readonly EventWrapper<ShowPanelDelegate> _onShowPanel = new(_ => { });
    private int _clickContext = GameContext.GAME;
    private float _iconScale;

    public bool _scaleOnMouseOver;
    public Image? _image;
    public Picture? _selectedSprite;
    public Picture? _unselectedSprite;
    public int id;
    public bool hidePanelOnKidFriendlyMode;

    /// <summary>Builds the panel behind the tab, when it is opened for the first time.</summary>
    public Func<PanelController>? panel;

    [AllowNull]
    public ShowPanelDelegate ShowPanel { get => _onShowPanel.value; set => _onShowPanel.value = value; }

    /// <summary>Does nothing while a popup lies above.</summary>
    public void OnClick() => InputContext.FireAction(_clickContext, () => ShowPanel(id));

    public void SetClickContext(int context) => _clickContext = context;
    public void ShowSelected() => Show(_selectedSprite);
    public void ShowUnselected() => Show(_unselectedSprite);

    protected override void OnCreated()
    {
        if (hidePanelOnKidFriendlyMode && Platform.IsKidFriendlyModeEnabled())
            Object.Active = false;
    }

    protected override void OnStarted()
    {
        _iconScale = Object.Scale;
        UIFuncs.ShowFingerCursorOnMouseOver(this);
        if (!_scaleOnMouseOver || !Platform.IsDesktopDisplay())
            return;
        Object.GetOrAdd<UIEventHandler>()
            .AddListener(UIEventType.MouseEnter, _ => Object.Scale = _iconScale * MOUSE_OVER_SCALE)
            .AddListener(UIEventType.MouseExit, _ => Object.Scale = _iconScale);
    }

    protected override void OnDestroyed() => ShowPanel = null;

    private void Show(Picture? sprite)
    {
        if (_image != null && sprite != null)
            _image.Picture = sprite;
    }
}
