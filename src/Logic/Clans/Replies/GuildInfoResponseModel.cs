/*
 * Gives the server's answer a GuildInfoModel as its result, empty until filled.
 */
namespace Logic.Clans;

public sealed class GuildInfoResponseModel : GuildServerResponseModel<GuildInfoModel>;
