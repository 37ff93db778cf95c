using Logic.Core;
using Logic.Gameplay;

namespace Client.Ui;

/// <summary>What has changed for the entries of each panel since they last looked. There from the first start of the game on.</summary>
public static class PanelUpdates
{
    static PanelUpdates()
    {
        // First, so that the registry is put back to new before this begins again.
        Begin();
        FreshProcess.OnReset(Begin);
    }

    public static HeroUpdates heroes { get; set; } = null!;
    public static AchievementUpdates achievements { get; set; } = null!;
    public static ItemUpdates items { get; set; } = null!;
    public static AncientUpdates ancients { get; set; } = null!;
    public static OutsiderUpdates outsiders { get; set; } = null!;
    public static MercenaryUpdates mercenaries { get; set; } = null!;

    private static void Begin()
    {
        (heroes, achievements, items) = (null!, null!, null!);
        (ancients, outsiders, mercenaries) = (null!, null!, null!);
        Controllers.RemoveInitListener(Create);
        Controllers.AddInitListener(Create, true);
    }

    private static void Create()
    {
        Controllers.RemoveInitListener(Create);
        heroes = new();
        achievements = new();
        items = new();
        ancients = new();
        outsiders = new();
        mercenaries = new();
    }
}
