/*
 * Lets client code ask the clan panel for another screen without holding a reference to the panel.
 * Each property is a static action: askers invoke it, and whoever answers adds a handler with +=
 * and takes it off with -=. The actions outlive any single panel, so a handler that stays on is
 * still called after its panel is destroyed.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Clans;

/// <summary>With these the screens of the clan panel ask for another one.</summary>
public static class ClanPanelEvents
{
    /// <summary>
    /// A plain = drops the handlers that are already there, while += and -= read the property,
    /// combine and write the result back. Subtracting delegates can give null, so AllowNull lets
    /// the setter take it although the getter's type promises an action.
    /// </summary>
    [AllowNull]
    public static Action PlayerSelectFindClan { get => _playerSelectFindClan.value; set => _playerSelectFindClan.value = value; }
    /// <summary>
    /// Starts with an action that does nothing, so a call before any handler is added needs no null
    /// check.
    /// </summary>
    private static readonly EventWrapper<Action> _playerSelectFindClan = new(() => { });

    [AllowNull]
    public static Action PlayerSelectCreateClan { get => _playerSelectCreateClan.value; set => _playerSelectCreateClan.value = value; }
    private static readonly EventWrapper<Action> _playerSelectCreateClan = new(() => { });

    [AllowNull]
    public static Action PlayerSelectChangeNickname { get => _playerSelectChangeNickname.value; set => _playerSelectChangeNickname.value = value; }
    private static readonly EventWrapper<Action> _playerSelectChangeNickname = new(() => { });

    /// <summary>
    /// ClanPanelController.OnSelectPanel invokes this only once _initialized is set. Before that,
    /// Init does the first load by itself.
    /// </summary>
    [AllowNull]
    public static Action PlayerSelectReload { get => _playerSelectReload.value; set => _playerSelectReload.value = value; }
    private static readonly EventWrapper<Action> _playerSelectReload = new(() => { });

    [AllowNull]
    public static Action PlayerSelectChooseNewClanMaster { get => _playerSelectChooseNewClanMaster.value; set => _playerSelectChooseNewClanMaster.value = value; }
    private static readonly EventWrapper<Action> _playerSelectChooseNewClanMaster = new(() => { });

    [AllowNull]
    public static Action ReturnToMainClanMenu { get => _returnToMainClanMenu.value; set => _returnToMainClanMenu.value = value; }
    private static readonly EventWrapper<Action> _returnToMainClanMenu = new(() => { });

    [AllowNull]
    public static Action ShowImmortalDamageScores { get => _showImmortalDamageScores.value; set => _showImmortalDamageScores.value = value; }
    private static readonly EventWrapper<Action> _showImmortalDamageScores = new(() => { });

    [AllowNull]
    public static Action ShowImmortalBonusDamageScores { get => _showImmortalBonusDamageScores.value; set => _showImmortalBonusDamageScores.value = value; }
    private static readonly EventWrapper<Action> _showImmortalBonusDamageScores = new(() => { });

    [AllowNull]
    public static Action ShowTodaysTitanDamageScores { get => _showTodaysTitanDamageScores.value; set => _showTodaysTitanDamageScores.value = value; }
    private static readonly EventWrapper<Action> _showTodaysTitanDamageScores = new(() => { });

    [AllowNull]
    public static Action ShowYestdaysTitanDamageScores { get => _showYestdaysTitanDamageScores.value; set => _showYestdaysTitanDamageScores.value = value; }
    private static readonly EventWrapper<Action> _showYestdaysTitanDamageScores = new(() => { });

    [AllowNull]
    public static Action ShowTitanHuntLog { get => _showTitanHuntLog.value; set => _showTitanHuntLog.value = value; }
    private static readonly EventWrapper<Action> _showTitanHuntLog = new(() => { });
}
