/*
 * Gives each source of a click its own argument-free delegate, so a listener interested in clicks
 * from all three sources must subscribe to each property.
 */
using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>Accepted clicks on the monster, by who clicked.</summary>
public static class MonsterClickEvents
{
    [AllowNull]
    public static Action UserClick { get => _onUserClick.value; set => _onUserClick.value = value; }
    private static readonly EventWrapper<Action> _onUserClick = new(() => { });

    /// <summary>
    /// The backing field is spelled differently, so a text search for one name misses the other.
    /// </summary>
    [AllowNull]
    public static Action ClickeStormClick { get => _onClickStormClick.value; set => _onClickStormClick.value = value; }
    private static readonly EventWrapper<Action> _onClickStormClick = new(() => { });

    [AllowNull]
    public static Action AutoZararidClick { get => _onAutoZararidClick.value; set => _onAutoZararidClick.value = value; }
    private static readonly EventWrapper<Action> _onAutoZararidClick = new(() => { });
}
