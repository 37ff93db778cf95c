/*
 * Gives the server's answer a GuildMessagesModel as its result, empty until filled.
 */
namespace Logic.Clans;

public sealed class GuildMessagesResponseModel : GuildServerResponseModel<GuildMessagesModel>;
