using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Clans;

/// <summary>
/// The player's clan and its raids. The clan server decides; this knows what it said last, and asks it for everything
/// that a player can do.
/// </summary>
public sealed partial class GuildController : BaseController
{
    public const int MEMBER_LIMIT = RaidFormulas.MemberLimit;

    private const int LowestZone = 50;

    private readonly UserDataModel _userData;

    private readonly Dictionary<string, GuildMemberModel> _membersInGuild = [];
    private readonly List<GuildMemberModel> _membershipRequests = [];
    private GuildInfoModel? _guildInfo;
    private string _reason = "";
    private long _guildMaintenanceTimestamp;
    private long _guildInfoUpdatedTime;

    public GuildController(UserDataModel userDataModel)
    {
        _userData = userDataModel;
        _serverTimeKeeper.Wait(_serverLead ?? 0);
    }

    public bool CanSeeGuildsInGame() => _userData.highestFinishedZonePersist >= LowestZone;

    /// <summary>Whether a door to the clans is shown: without a server there are none.</summary>
    public bool AreClansOffered() => URLs.GUILD_URL.Length > 0 && CanSeeGuildsInGame();

    public GuildInfoModel? GetGuildInfo() => _guildInfo;

    /// <summary>The player has founded a clan, or joined or asked one, since the server last told about him.</summary>
    public bool IsGuildInfoOutdated { get; private set; }

    /// <summary>Why the server didn't tell about the clan.</summary>
    public string GetReason() => _reason;

    public string GetGuildName() => _guildInfo?.guild?.name ?? "";
    public string GetMyNickname() => _guildInfo?.user.nickname ?? "";
    public bool IsNewRaidLocked() => _guildInfo?.guild?.newRaidLocked ?? false;
    public bool CanAutoJoinClan() => _guildInfo?.guild?.autoJoin ?? false;

    public bool IsPlayerGuildMaster() => IsGuildMaster(_userData.uniqueId);
    public bool IsGuildMaster(string? uid) => uid is not null && _guildInfo?.guild?.guildMasterUid == uid;
    public bool IsFullClanMember() => _guildInfo is { guild: not null, user.isGuildRequest: false };

    /// <summary>Known also before the server has told about the clan, as after each ascension.</summary>
    public bool HasClanToLeave() => _userData.hasJoinedGuild;

    public bool IsPendingClanMember() => _guildInfo is { guild: not null, user.isGuildRequest: true };

    public GuildMemberModel[] GetCurrentGuildMembers() => [.. _membersInGuild.Values];
    public GuildMemberModel[] GetMembersRequestingToBeInClan() => [.. _membershipRequests];
    public int GetNumMembersRequestingToBeInClan() => _membershipRequests.Count;

    /// <returns>Null for somebody who is not in the clan any more.</returns>
    public string? GetGuildMemberNickname(string uid) => FindRecord(_guildInfo, uid)?.nickname;

    // The clan's screens remember here what they have met, because they are built anew more often.

    public void LogMaintenanceTimestamp() => _guildMaintenanceTimestamp = GetCurrentTime();
    public long GetMaintenanceTimestamp() => _guildMaintenanceTimestamp;
    public void LogGuildInfoUpdateTimestamp() => _guildInfoUpdatedTime = GetCurrentTime();
    public long GetGuildInfoUpdateTimestamp() => _guildInfoUpdatedTime;

    public void Reset()
    {
        _guildMessagesInfo = null;
        _guildInfo = null;
        _legacyRaidInfo = null;
        _yesterdayRaidInfo = null;
        _yesterdayTitanHealthInfo = null;
        _membersInGuild.Clear();
        _guildMaintenanceTimestamp = 0;
        _guildInfoUpdatedTime = 0;
        _yesterdayTitanHealthInfoUpdatedTime = 0;
        _getGuildMessagesTimestamp = 0;
    }

    private static GuildMemberModel? FindRecord(GuildInfoModel? info, string uid) =>
        info?.guildMembers.Values.FirstOrDefault(member => member.uid == uid);
}
