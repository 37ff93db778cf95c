namespace Logic.Core;

/// <summary>The web portals and stores that the game knows as its hosts.</summary>
public static class HostSites
{
    public const string QUORBIT = "Quorbit";
    public const string VESKARA = "Veskara";
    public const string TINDLEWOOD = "Tindlewood";
    public const string MICROSOFT_STORE = "MSN";
}
