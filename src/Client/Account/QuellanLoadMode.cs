namespace Client.Account;

/// <summary>How the account screens were opened.</summary>
public enum QuellanLoadMode
{
    /// <summary>As a scene beside the game's.</summary>
    Additive,

    /// <summary>As a scene in the place of the game's.</summary>
    Single,

    /// <summary>Above everything that is there.</summary>
    Overlay,
}
