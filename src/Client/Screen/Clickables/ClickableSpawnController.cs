/*
 * Turns the spawn events of the rules into items on the field, drawn from a cache. A spawn method
 * takes an item through Take, which sets its look and click callback, and then places it. A click
 * runs the callback from StowIf, which asks the rules and stows the item if they accept. Resets
 * and imports clear the field, and a raid hides the whole object until it ends.
 */
using System.Numerics;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>Hides things on the play field for the player to find. The rules say when, and what they bring.</summary>
public sealed class ClickableSpawnController : Component
{
    private const uint MinigameClickable = 12;

    /// <summary>
    /// The widest turns to either side, in degrees. Spawn picks one of them and then an angle
    /// within it: 90 gives something from -90 to 90.
    /// </summary>
    private static readonly float[] _turns = [45, 90, 180];

    /// <summary>None of these places lies below a panel.</summary>
    private static readonly Vector3[] _minigameSpawnCoordinates =
    [
        new(0.93f, 0.23f, 0), new(3.86f, -0.4f, 0), new(2.06f, -1.09f, 0),
        new(0.8f, -0.29f, 0), new(-0.3f, -0.85f, 0), new(3.38f, -0.5f, 0),
    ];

    private PrefabCache<ClickableItemController> _cache = null!;

    public Func<ClickableItemController> clickablePrefab = null!;

    protected override void OnStarted()
    {
        // A stowed item loses its callback, so a late click on it does nothing until SetClickable
        // gives it a new one.
        _cache = new(Object, clickablePrefab) { OnStow = clickable => clickable.ResetClickable() };
        ClickableEvents.SpawnClickable += Spawn;
        ClickableEvents.RemoveAllClickables += RemoveAll;
        ClickableEvents.SpawnMinigameClickable += SpawnForMinigame;
        ClickableEvents.SpawnPromoClickable += SpawnForPromo;
        GameEvents.GameReset += RemoveAll;
        GameEvents.GameImported += RemoveAll;
        GuildEvents.StartRaidFight += Hide;
        GuildEvents.RaidFightEnded += Show;
        Controllers.AddInitListener(Show, invokeIfAlreadyInitialized: false);
    }

    /// <summary>
    /// Mirrors OnStarted. A handler left subscribed would go on working with a destroyed object.
    /// </summary>
    protected override void OnDestroyed()
    {
        ClickableEvents.SpawnClickable -= Spawn;
        ClickableEvents.RemoveAllClickables -= RemoveAll;
        ClickableEvents.SpawnMinigameClickable -= SpawnForMinigame;
        ClickableEvents.SpawnPromoClickable -= SpawnForPromo;
        GameEvents.GameReset -= RemoveAll;
        GameEvents.GameImported -= RemoveAll;
        GuildEvents.StartRaidFight -= Hide;
        GuildEvents.RaidFightEnded -= Show;
        Controllers.RemoveInitListener(Show);
    }

    private void Spawn(uint clickableId)
    {
        var item = Take(clickable => clickable.SetClickable(clickableId, StowIf(Controllers.clickablesController.HandleClickableClicked)));
        item.Object.Position = GetRandomPosition();
        // On other displays the item stays as SetClickable laid it: upright and in full size.
        if (!Platform.IsDesktopDisplay())
            return;
        float size = Rnd.ToFloat(0.5f, 1);
        // A negative size turns the thing on its head: 0.8 becomes -0.8, and Lay flips the face
        // back by the sign.
        if (Rnd.ToBoolean(0.25))
            size = -size;
        float turn = _turns[Rnd.ToInteger(0, _turns.Length)];
        item.Lay(Rnd.ToFloat(-turn, turn), size);
    }

    private void SpawnForMinigame()
    {
        var item = Take(clickable => clickable.SetClickable(MinigameClickable, StowIf(Controllers.clickablesController.HandleMiniGameClickableClicked)));
        // Has to come after Take, because SetClickable inside it lays the item at full size again.
        item.Lay(0, 0.5f);
        item.Object.Position = Platform.IsDesktopDisplay() ? ArrayFuncs.RandElement(_minigameSpawnCoordinates) : GetRandomPosition();
    }

    private void SpawnForPromo()
    {
        var item = Take(clickable => clickable.SetClickable(Sprites.GetPromoClickable(), StowIf(Controllers.clickablesController.HandlePromoClickableClicked)));
        item.Object.Position = GetRandomPosition();
    }

    /// <summary>
    /// The setup has run by the time the item is returned, so callers can change its lay and
    /// position without being overwritten.
    /// </summary>
    private ClickableItemController Take(Action<ClickableItemController> setup)
    {
        var clickable = _cache.Get(Object);
        setup(clickable);
        return clickable;
    }

    /// <summary>Takes the clicked object away unless the rules refuse the click.</summary>
    private Action<ClickableItemController> StowIf(Func<bool> isAccepted) => clickable =>
    {
        // The question is also the click itself: the handler acts on it and tells whether it
        // counted. On false the item stays and can be clicked again.
        if (isAccepted())
            _cache.Stow(clickable);
    };

    /// <summary>Within the box where it is now: a phone's panel lifts it with the field.</summary>
    private Vector3 GetRandomPosition()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        Object.Box.GetWorldCorners(corners);
        // Corners 0 and 2 lie opposite each other, so they span the whole box.
        return new(Rnd.ToFloat(corners[0].X, corners[2].X), Rnd.ToFloat(corners[0].Y, corners[2].Y), 0);
    }

    /// <summary>A raid is fought without things to find.</summary>
    private void Hide(FightModel fight) => Object.Active = false;
    private void Show(FightModel fight) => Show();

    /// <summary>An import or a reset ends a raid without a word.</summary>
    private void Show() => Object.Active = true;

    private void RemoveAll() => _cache.StowAll();
}
