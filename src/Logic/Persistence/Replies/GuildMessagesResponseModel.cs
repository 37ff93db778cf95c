/*
 * Fixes the payload of the generic clan reply to GuildMessagesModel.
 */
namespace Logic.Persistence;

public sealed class GuildMessagesResponseModel : GuildServerResponseModel<GuildMessagesModel>;
