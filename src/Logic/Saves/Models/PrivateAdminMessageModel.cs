/*
 * One message with its time, kept in UserDataModel.privateAdminMessages under a number.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class PrivateAdminMessageModel : Model
{
    [Saved] public string? text;
    [Saved] public long timestamp;
}
