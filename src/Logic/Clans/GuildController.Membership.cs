using System.Globalization;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Clans;

/// <summary>Finding, founding, joining and leaving a clan.</summary>
public sealed partial class GuildController
{
    private const int LongestName = 30;

    /// <summary>The controllers are built anew at an ascension, while the server goes on founding.</summary>
    private static bool _isFounding;

    private GuildInfoModel? _foundGuildInfo;

    /// <summary>Checks a name for a clan or for a player.</summary>
    public ClanNameResults ValidateName(string? nickName) =>
        string.IsNullOrEmpty(nickName) ? ClanNameResults.Empty
        : nickName.Length > LongestName ? ClanNameResults.TooLong
        : ClanNameResults.Valid;

    public string GetTextForClanNameResults(ClanNameResults results) => results switch
    {
        ClanNameResults.Empty => NTexts.name_cannot_be_blank,
        ClanNameResults.TooLong => NTexts.name_cannot_exceed_30_characters,
        _ => "",
    };

    public long GetGuildCreationCost() => Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.CREATE_GUILD);

    /// <summary>The clan is paid for once it exists.</summary>
    public CreateGuildResult CreateGuild(string? guildName, GuildServerResult? callbackFunction)
    {
        var result = new CreateGuildResult(
            ValidateName(guildName), Controllers.shopPurchaseController.CanAffordItem(RubyItemIds.CREATE_GUILD));
        // The server founds a clan again for whoever asks twice, and each time would be paid.
        if (_isFounding || IsGuildInfoOutdated || result is not { nameResults: ClanNameResults.Valid, canAfford: true })
            return result;
        _isFounding = true;
        Change("createGuild.php", WithClan(guildName), success =>
        {
            _isFounding = false;
            callbackFunction?.Invoke(success);
        }, PayForClan, ChangeTimeoutMS);
        return result;
    }

    /// <param name="guildName">Empty for any clan that suits the player.</param>
    public void FindClan(string guildName, GuildServerResult? callbackFunction)
    {
        _foundGuildInfo = null;
        var form = GetAuthParams();
        form["highestZoneReached"] = _userData.highestFinishedZonePersist.ToString(CultureInfo.InvariantCulture);
        form.Remove("guildName");
        if (guildName.Length > 0)
            form["guildName"] = guildName;
        SendRequest<GuildInfoResponseModel>(
            _universalLoader, "findGuild.php", form, callbackFunction, answer => _foundGuildInfo = answer.result, TellAboutConnection)
            .DispatchOnSuccess(GuildEvents.GuildFound)
            .DispatchOnFail(GuildEvents.GuildNotFound);
    }

    public GuildInfoModel? GetFoundGuildInfo() => _foundGuildInfo;

    public GuildMemberModel[] GetMembersInFoundGuild() => _foundGuildInfo?.guild is { } guild
        ? [.. _foundGuildInfo.guildMembers.Values.Where(member => guild.memberUids.GetValueOrDefault(member.uid ?? "") == "member")]
        : [];

    public bool IsGuildFull(GuildInfoModel? guildInfo) => guildInfo?.guildMembers.Count >= MEMBER_LIMIT;

    public void RequestToJoinGuild(string guildName, GuildServerResult? callbackFunction) =>
        Change("requestToJoinGuild.php", WithClan(guildName), callbackFunction, NoteJoining)
            .DispatchOnSuccess(() => GuildEvents.JoinGuildRequestSent());

    public void RequestToAutoJoinGuild(string guildName, GuildServerResult? callbackFunction) =>
        Change("requestToAutoJoinGuild.php", WithClan(guildName), callbackFunction, NoteJoining)
            .DispatchOnSuccess(() => GuildEvents.AutoJoinGuildRequestSent());

    public bool HasJoinedClan() => _userData.joinedClan;
    public void LogClanJoined() => _userData.joinedClan = true;

    public void CancelClanRequest(string guildName, GuildServerResult? callbackFunction) =>
        Change("cancelGuildRequest.php", WithClan(guildName), callbackFunction)
            .DispatchOnSuccess(() => GuildEvents.JoinGuildRequestCanceled());

    public void ChangeNickname(string newNickname, GuildServerResult? callbackFunction)
    {
        var form = GetAuthParams();
        form["newNickname"] = newNickname;
        Change("changeNickname.php", form, callbackFunction).DispatchOnSuccess(() => GuildEvents.NicknameChosen());
    }

    /// <summary>A master has to make somebody else master first.</summary>
    public void LeaveClan(GuildServerResult? callbackFunction)
    {
        if (!IsPlayerGuildMaster())
            Change("leaveGuild.php", GetAuthParams(), callbackFunction, ForfeitRaidCurrency).DispatchOnSuccess(() => GuildEvents.LeftGuild());
    }

    /// <returns>True once for somebody whom the clan has gone without.</returns>
    public bool NoticeRemoval()
    {
        bool isRemoved = _userData.hasJoinedGuild && _guildInfo is { guild: null };
        _userData.hasJoinedGuild &= !isRemoved;
        return isRemoved;
    }

    private Dictionary<string, string?> WithClan(string? guildName)
    {
        var form = GetAuthParams();
        form["guildName"] = guildName;
        return form;
    }

    // When the server's answers come, the player may have ascended and other controllers be in charge.

    private static void NoteJoining()
    {
        Controllers.guildController.LogClanJoined();
        Controllers.guildController.IsGuildInfoOutdated = true;
    }

    private static void ForfeitRaidCurrency()
    {
        var clan = Controllers.guildController;
        clan.ResetImmortalSoulsAndPendingRewards();
        clan._userData.hasJoinedGuild = false;
        clan._guildInfo = null; // The server may be gone before it tells what comes next.
        SaveManager.Save(false);
    }

    private static void PayForClan()
    {
        Controllers.guildController.IsGuildInfoOutdated = true;
        // The rubies may be gone by now, but the clan is there.
        if (!Controllers.shopPurchaseController.PurchaseItem(RubyItemIds.CREATE_GUILD, save: true))
            GuildEvents.GuildCreated();
    }
}
