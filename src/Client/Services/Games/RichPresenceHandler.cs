/*
 * Sends a fresh picture of the player's progress to the chat program and the store whenever the
 * zone, a hero's level or the ancient souls change. Init listens only if at least one of the two
 * runs, and Clear undoes that. Each event leads to the same full Refresh, so nothing has to be
 * remembered between them.
 */
using System.Globalization;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Services;

/// <summary>Keeps friends informed, through the desktop store and the chat program.</summary>
public static class RichPresenceHandler
{
    /// <summary>Where neither the store nor the chat program runs, nothing is reckoned.</summary>
    public static void Init()
    {
        // Comes first, as the check below reads its result.
        DiscordHandler.Init();
        if (!DiscordHandler.initialized && !SteamController.initialized)
            return;
        ZoneEvents.ZoneChanged += OnZoneChanged;
        HeroEvents.HeroLeveledUp += OnHeroLeveledUp;
        UserDataEvents.AncientSoulsAmountChanged += OnAncientSoulsChanged;
        Refresh();
    }

    public static void Clear()
    {
        DiscordHandler.Clear();
        // Removing a handler that was never added does nothing, so this also works after Init has
        // returned early.
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        HeroEvents.HeroLeveledUp -= OnHeroLeveledUp;
        UserDataEvents.AncientSoulsAmountChanged -= OnAncientSoulsChanged;
    }

    private static void Refresh()
    {
        // Zero means that no hero is owned, and the name stays empty.
        uint hero = Controllers.heroesController.GetHighestHeroOwned();
        // A factor becomes a percentage: 0.125 gives "12.50%" and 12.5 gives "1,250.00%".
        double power = Controllers.ancientSoulsController.GetTranscendentPower().ToDouble() * 100;
        var presence = new RichPresenceData(
            Controllers.userDataController.GetCurrentZoneHeight(),
            hero == 0 ? "" : Controllers.heroesController.GetHeroName(hero),
            power.ToString("N2", CultureInfo.InvariantCulture) + "%");
        DiscordHandler.RefreshActivities(presence);
        if (SteamController.initialized)
            SteamController.UpdateRichPresence(presence.ToDictionary());
    }

    private static void OnZoneChanged(ZoneModel zone) => Refresh();
    private static void OnHeroLeveledUp(HeroModel hero, long levelBefore, long levelAfter) => Refresh();
    private static void OnAncientSoulsChanged(BigNumber souls) => Refresh();
}
