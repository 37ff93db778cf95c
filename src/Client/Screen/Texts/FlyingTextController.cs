/*
 * Seven dispatchers are set up when the component starts, each joining one look to one way of
 * moving, and game events are then routed to them. For a general message a handler picks a world
 * position, from an origin or the pointer, and a dispatcher takes a text from its cache, fills it
 * and starts its movement. The prefabs, origins, board and cache holder must therefore be set
 * before OnStarted runs.
 */
using System.Numerics;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>Turns what happens in the game into short texts that fly over the play field.</summary>
public sealed partial class FlyingTextController : Component
{
    private const uint GENERIC_MSG_COLOR = 0xFF9933;

    /// <summary>Holds all idle texts. It must not hang below this object.</summary>
    public SceneObject cacheHolder = null!;

    public SceneObject monsterTextOrigin = null!;
    public SceneObject zoneStatusTextOrigin = null!;
    public SceneObject primalSoulsTextOrigin = null!;
    public SceneObject upgradesOrigin = null!;

    /// <summary>The board whose object holds the messages.</summary>
    public MessageBoard board = null!;

    // The objects that hold the texts that fly. Without them the texts hang below this object.
    public SceneObject? damageTextHolder;
    public SceneObject? popupTextHolder;
    public SceneObject? mercMessageTextHolder;
    public SceneObject? clickablesMessageTextHolder;

    /// <summary>
    /// Each prefab is a function that builds a text, not a text itself. OnStarted hands it to a
    /// dispatcher, so assigning another one later does not change what that dispatcher builds.
    /// </summary>
    public Func<FieldText> flyingGoldPrefab = null!;
    public Func<FieldText> genericMessagePrefab = null!;

    /// <summary>Lies above the popups.</summary>
    public Func<FieldText> popupMessagePrefab = null!;

    public Func<FieldText> damageTextPrefab = null!;
    public Func<FieldText> criticalDamageTextPrefab = null!;

    private FlyingTextDispatcher _damageTextDispatcher = null!;
    private FlyingTextDispatcher _critDamageTextDispatcher = null!;
    private FlyingTextDispatcher _goldTextDispatcher = null!;
    private FlyingTextDispatcher _generalTextDispatcher = null!;
    private FlyingTextDispatcher _clickablesTextDispatcher = null!;
    private FlyingTextDispatcher _popupTextDispatcher = null!;
    private FlyingTextDispatcher _mercMessageTextDispatcher = null!;

    private bool _mercenaryQuestRewardsProcessing;
    private bool _hasShownGoldThisFrame;

    /// <summary>The place for texts that have none of their own.</summary>
    private Vector3 UsualPlace => (Platform.IsMobileDisplay() ? upgradesOrigin : zoneStatusTextOrigin).Position;

    protected override void OnStarted()
    {
        _generalTextDispatcher = AddDispatcher(genericMessagePrefab, board.Object, TweenStyle.HorizontalSlideIn);
        // Damage and critical damage share a parent and a movement but not a dispatcher, so each
        // counts its own crowd and remembers its own latest text.
        _damageTextDispatcher = AddDispatcher(damageTextPrefab, damageTextHolder, TweenStyle.DamageArc);
        _critDamageTextDispatcher = AddDispatcher(criticalDamageTextPrefab, damageTextHolder, TweenStyle.DamageArc);
        // The parent has to be this object: Rise works out the start in the local space of the
        // dispatcher's object and writes it as the text's local position.
        _goldTextDispatcher = AddDispatcher(flyingGoldPrefab, Object, TweenStyle.GoldCollected);
        _popupTextDispatcher = AddDispatcher(popupMessagePrefab, popupTextHolder, TweenStyle.HorizontalSlideIn);
        _mercMessageTextDispatcher = AddDispatcher(genericMessagePrefab, mercMessageTextHolder, TweenStyle.HorizontalSlideIn);
        _clickablesTextDispatcher = AddDispatcher(genericMessagePrefab, clickablesMessageTextHolder, TweenStyle.HorizontalSlideIn);

        // Handlers use the dispatchers, so listening starts only after all of them exist.
        ListenToFights();
        ListenToRewards();
        ListenToMercenaries();
        GameEvents.ShowGeneralMessage += OnShowGeneralMessage;
        GameEvents.ShowGeneralMessageAtMouse += OnShowGeneralMessageAtMouse;
        GameEvents.ShowRaidMessage += OnShowRaidMessage;
    }

    protected override void OnDestroyed()
    {
        // GameEvents is static and would go on calling a destroyed controller, so each
        // subscription made in OnStarted needs its counterpart here.
        LeaveFights();
        LeaveRewards();
        LeaveMercenaries();
        GameEvents.ShowGeneralMessage -= OnShowGeneralMessage;
        GameEvents.ShowGeneralMessageAtMouse -= OnShowGeneralMessageAtMouse;
        GameEvents.ShowRaidMessage -= OnShowRaidMessage;
    }

    private void OnShowGeneralMessage(string message) => ShowGeneral(UsualPlace, message);
    private void OnShowGeneralMessageAtMouse(string message, float x, float y) => ShowGeneral(AtPointer(x, y), message);

    private void OnShowRaidMessage(string message, float x, float y)
    {
        // The popup way shows white text and skips the checks in ShowGeneral, so these messages
        // also appear while general ones are held back.
        if (Platform.IsMobileDisplay())
            ShowPopupText(AtPointer(x, y), message);
        else
            ShowGeneral(AtPointer(x, y), message);
    }

    private FlyingTextDispatcher AddDispatcher(Func<FieldText> template, SceneObject? displayParent, TweenStyle style)
    {
        var dispatcher = Object.Add<FlyingTextDispatcher>();
        dispatcher.Setup(template, cacheHolder, displayParent ?? Object, style, board);
        return dispatcher;
    }

    private void ShowGeneral(Vector3 position, string message, uint color = GENERIC_MSG_COLOR, float scale = 1, float duration = 1.8f, string uid = "")
    {
        // The message is dropped here, not kept for later.
        if (_mercenaryQuestRewardsProcessing || SettingsController.IsGameLogicInBackgroundMode())
            return;
        _generalTextDispatcher.Show(position, message, color, scale, duration, uid);
    }

    /// <summary>
    /// The fixed id allows one such message at a time: the dispatcher removes the text that bears
    /// it before the new one takes the name.
    /// </summary>
    private void ShowPopupText(Vector3 position, string message) => _popupTextDispatcher.Show(position, message, 0xFFFFFF, 1, 1.8f, "popupMessage");

    /// <param name="x">Canvas pixels beside the pointer.</param>
    private Vector3 AtPointer(float x = 0, float y = 0) => Stage.Pointer.World + new Vector3(x, y, 0) / Camera.PixelsPerUnit;
}
