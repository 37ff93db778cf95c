/*
 * Runs a strip with a fixed number of buttons, which are given new levels instead of being moved
 * when the strip scrolls. Events and scrolling only change the offset or set _updateDisplay;
 * OnUpdate then lets Redraw read the player's state and relabel the buttons. Selecting a zone is
 * only announced through ZoneEvents, and the strip follows when ZoneChanged comes back. The level
 * fields hold what the last redraw read.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>The strip of zones around the current one. It scrolls, and faster the longer its arrows are held.</summary>
public sealed partial class ZoneSelectorUIController : Component
{
    private const int UsualSpacing = 62;
    private const float SecondsPerStep = 0.1f;

    private readonly List<ZoneSelectorButtonController> _buttons = [];
    private bool _updateDisplay;
    private int _zoneLevel;
    private int _highestAvailableZone;
    private int _highestZoneVisited;
    private int _highestFinishedZone;
    /// <summary>
    /// How many zones the strip's middle lies away from the current zone; 0 puts the current zone
    /// in the middle.
    /// </summary>
    private int _zoneOffset;
    /// <summary>
    /// -1 or 1 while an arrow is held, 0 otherwise.
    /// </summary>
    private int _zoneScrollDir;
    /// <summary>
    /// The index of the middle button, 2 for five buttons.
    /// </summary>
    private int _buttonOffset;
    /// <summary>
    /// Counts the scroll steps since the arrow was pressed, and so sets the speed.
    /// </summary>
    private int _pressure;
    private float _zoneScrollTime;

    public Func<ZoneSelectorButtonController> buttonTemplate = null!;
    public ButtonView? leftNavButton;
    public ButtonView? rightNavButton;

    public int numButtons;

    /// <summary>The distance from middle to middle; 0 for the usual one.</summary>
    public int buttonSpacing;

    /// <summary>Goes to the zone before the current one.</summary>
    public void NavLeftAndSelect()
    {
        // Level 1 is the lowest target. Before the first redraw the level fields are 0, so neither
        // this method nor its counterpart selects anything.
        if (_zoneLevel >= 2)
            ZoneEvents.ZoneSelected(_zoneLevel - 1);
    }

    /// <summary>Goes to the next zone, if it is open.</summary>
    public void NavRightAndSelect()
    {
        if (_zoneLevel < _highestAvailableZone)
            ZoneEvents.ZoneSelected(_zoneLevel + 1);
    }

    protected override void OnStarted()
    {
        if (buttonSpacing == 0)
            buttonSpacing = UsualSpacing;
        _tweens = Object.GetOrAdd<Tweens>();
        _buttonOffset = numButtons / 2;
        ZoneEvents.ZoneChanged += OnZoneChanged;
        ZoneEvents.ZoneFinished += OnZoneFinished;
        GameEvents.LanguageChanged += OnLanguageChanged;
        for (int i = 0; i < numButtons; i++)
            _buttons.Add(MakeButton(i));
        if (leftNavButton != null && rightNavButton != null)
        {
            WireNavButton(leftNavButton, -1);
            WireNavButton(rightNavButton, 1);
        }
        // This comes last because the listener may be called at once, when the controllers are
        // ready already.
        Controllers.AddInitListener(OnControllersInitialized, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        ZoneEvents.ZoneFinished -= OnZoneFinished;
        GameEvents.LanguageChanged -= OnLanguageChanged;
        Controllers.RemoveInitListener(OnControllersInitialized);
    }

    protected override void OnUpdate()
    {
        // Scrolling goes first, so a step made now is drawn in this same update.
        if (_zoneScrollDir != 0)
            ScrollWhileHeld();
        if (_updateDisplay)
            Redraw();
        _updateDisplay = false;
    }

    private ZoneSelectorButtonController MakeButton(int index)
    {
        var button = buttonTemplate();
        button.Object.Box.Anchors = Anchors.Center;
        // Counting from the middle button, five buttons with a spacing of 62 stand at -124, -62,
        // 0, 62 and 124.
        button.Object.Box.Offset = new(buttonSpacing * (index - _buttonOffset), 0);
        if (Platform.IsMobileDisplay())
            button.Object.LocalScale = new(1.4f);
        Object.Children.Add(button.Object);
        button.SetAttention(false);
        return button;
    }

    private void WireNavButton(ButtonView button, int direction)
    {
        button.SetCallback(() => OffsetZone(_zoneOffset + direction));
        button.AddListener(UIEventType.LeftButtonDown, _ => _zoneScrollDir = direction);
        button.AddListener(UIEventType.LeftButtonUp, _ => onNavRelease());
        // Leaving the arrow counts as letting go; otherwise a button released elsewhere would
        // leave the strip scrolling.
        button.AddListener(UIEventType.MouseExit, _ => onNavRelease());
    }

    private void onNavRelease() => _zoneScrollDir = _pressure = 0;

    /// <summary>A click moves the strip by one zone; holding the arrow goes on, ever faster.</summary>
    private void ScrollWhileHeld()
    {
        _zoneScrollTime += Time.Delta;
        if (_zoneScrollTime < SecondsPerStep)
            return;
        _zoneScrollTime = 0;
        _pressure++;
        // Steps 1 to 4 move nothing, so a short press is left to the click's single zone. From
        // step 5, after about half a second, the strip moves 3 zones at a time, and from step 29,
        // after about three seconds, 11.
        int step = _pressure >= 29 ? 11 : _pressure >= 5 ? 3 : 0;
        if (step > 0)
            OffsetZone(_zoneOffset + step * _zoneScrollDir);
    }

    private void OffsetZone(int offset)
    {
        int middle = _zoneLevel + offset;
        // A move that goes too far is refused whole, not shortened. With 20 zones open and 18 in
        // the middle, a step of 3 does nothing, but a click still reaches 19, the last middle
        // allowed.
        if (middle < 1 || middle >= _highestAvailableZone)
            return;
        _zoneOffset = offset;
        _updateDisplay = true;
    }

    private void Redraw()
    {
        var player = Controllers.userDataController;
        _zoneLevel = Game.Instance.currentZone.level;
        // A changed save can lie above the player's record, and there must be a way back.
        _highestAvailableZone = Math.Max(player.GetHighestAvailableZoneLevel(), _zoneLevel);
        _highestZoneVisited = Controllers.zoneController.GetHighestZoneVisited();
        _highestFinishedZone = player.GetHighestFinishedZone();
        for (int i = 0; i < _buttons.Count; i++)
        {
            var button = _buttons[i];
            // In zone 10 with no offset, five buttons get levels 8 to 12; an offset of 3 makes
            // that 11 to 15.
            int level = i + _zoneLevel + _zoneOffset - _buttonOffset;
            button.Object.Active = level > 0 && level <= _highestAvailableZone;
            if (!button.Object.Active)
                continue;
            button.SetLevel(level);
            button.SetActive(level == _zoneLevel);
            button.SetAttention(_highestZoneVisited < level);
        }
        // While there are few zones, the strip shows all of them.
        bool canScroll = _highestAvailableZone > _buttonOffset + 1;
        // With five buttons the arrows appear at four open zones. At three, even zone 1 in the
        // middle leaves room for 2 and 3 on its right.
        leftNavButton?.Object.Active = canScroll;
        rightNavButton?.Object.Active = canScroll;
        // The arrow comes last, since it relies on the levels read above and looks for its target
        // by the buttons' new levels.
        UpdateArrow();
    }

    private void OnControllersInitialized()
    {
        _zoneOffset = 0;
        _updateDisplay = true;
    }

    private void OnZoneChanged(ZoneModel zone)
    {
        // The strip hides outside normal zones. The arrow is built apart from it and has to be
        // reset on its own; entering a normal zone again centres the strip and redraws it.
        Object.Active = zone.isNormalZone;
        if (zone.isNormalZone)
        {
            _zoneOffset = 0;
            _updateDisplay = true;
        }
        else
            ResetArrow();
    }

    /// <summary>
    /// Finishing a zone can open the next one. The offset stays, so a player who has scrolled away
    /// is not pulled back.
    /// </summary>
    private void OnZoneFinished(ZoneModel zone) => _updateDisplay = true;
    private void OnLanguageChanged(string language) => _updateDisplay = true;
}
