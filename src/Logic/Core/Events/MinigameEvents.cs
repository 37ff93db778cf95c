/*
 * Offers three separate argument-free signals for the mini-game; raising one does not raise
 * another, so their order is up to the sender.
 */
using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>The mini-game fight and its loot.</summary>
public static class MinigameEvents
{
    [AllowNull]
    public static Action MinigameStarted { get => _onMinigameStarted.value; set => _onMinigameStarted.value = value; }
    private static readonly EventWrapper<Action> _onMinigameStarted = new(() => { });

    [AllowNull]
    public static Action MinigameEnded { get => _onMinigameEnded.value; set => _onMinigameEnded.value = value; }
    private static readonly EventWrapper<Action> _onMinigameEnded = new(() => { });

    /// <summary>
    /// Invoking this only runs the subscribed handlers, so the loot itself has to come from one of
    /// them.
    /// </summary>
    [AllowNull]
    public static Action SpawnMinigameLoot { get => _onSpawnMinigameLoot.value; set => _onSpawnMinigameLoot.value = value; }
    private static readonly EventWrapper<Action> _onSpawnMinigameLoot = new(() => { });
}
