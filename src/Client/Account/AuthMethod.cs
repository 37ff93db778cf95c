namespace Client.Account;

/// <summary>What the player did before leaving the account screens.</summary>
public enum AuthMethod
{
    None,
    ClassicLogin,
    ClassicRegister,
}
