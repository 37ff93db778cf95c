/*
 * Fixes the payload of the generic clan reply to GuildInfoModel.
 */
namespace Logic.Persistence;

public sealed class GuildInfoResponseModel : GuildServerResponseModel<GuildInfoModel>;
