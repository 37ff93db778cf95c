/*
 * Account details kept in UserDataModel.account. The class has no logic of its own, and the text
 * fields stay null until something fills them.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class AccountModel : Model
{
    [Saved] public uint id;
    [Saved] public string? networkId;
    [Saved] public string? networkName;
    [Saved] public string? clientType;
    [Saved] public string? privateKey;
    [Saved] public string? name;
    [Saved] public string? email;
    [Saved] public string? ip;
    [Saved] public string? country;
    [Saved] public string? gender;
    [Saved] public string? created;
    [Saved] public string? tag;
}
