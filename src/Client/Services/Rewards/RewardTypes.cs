namespace Client.Services;

/// <summary>The server's names for what it may give to players of this game.</summary>
public static class RewardTypes
{
    public const string rubies = "rubies";
    public const string gold = "gold";
    public const string heroSouls = "hero_souls";
    public const string autoZararid = "auto_zararid";
    public const string autoZararidSkin = "auto_zararid_skin";
    public const string console = "console";
    public const string debug = "debug";

    /// <summary>The kinds of rewards that this game takes. The server holds back all others.</summary>
    public static readonly string[] Supported = [rubies, gold, heroSouls, autoZararid, autoZararidSkin, console, debug];
}
