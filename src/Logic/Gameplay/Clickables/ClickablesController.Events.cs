/*
 * Brings up the mini-game object and the daily present, and answers the clicks on them. Update
 * runs both checks; a check that passes raises a flag in the shared _field and announces the
 * object. A click counts only while that flag is up, and takes it down. RemoveAllClickables clears
 * the flags of the present but leaves the mini-game's alone.
 */
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>Objects that turn up for a while in the year: one opens the mini-game, one is a daily present.</summary>
public sealed partial class ClickablesController
{
    /// <summary>
    /// Eight hours: 8 * 3,600,000 ms.
    /// </summary>
    private const long MINIGAME_COOLDOWN_MS = 28_800_000;
    private const int PROMO_CLICKABLE_RUBY_REWARD = 10;

    /// <summary>22 June 2026 and 8 July 2026.</summary>
    private const long PROMO_CLICKABLE_START_MS = 1_782_086_400_000, PROMO_CLICKABLE_END_MS = 1_783_468_800_000;

    public void CheckMiniGameSpawnHider(ZoneModel zone)
    {
        if (_field.IsMiniGameActive || zone.isMiniGameZone)
            return;
        var player = Controllers.userDataController;
        // Exactly eight hours is still too early. Zone 6 must be finished, unless the player is
        // transcendent.
        bool isReady = Now - player.GetLastMiniGameStartTime() > MINIGAME_COOLDOWN_MS
            && (player.IsTranscendent() || player.GetHighestFinishedZonePersist() > 5);
        if (!isReady || !HolidayChecker.IsChristmas())
            return;
        _field.IsMiniGameActive = true;
        ClickableEvents.SpawnMinigameClickable();
    }

    /// <returns>Whether the object was there to click.</returns>
    public bool HandleMiniGameClickableClicked()
    {
        if (!_field.IsMiniGameActive)
            return false;
        _field.IsMiniGameActive = false;
        GameEvents.PlayMinigame();
        return true;
    }

    public void CheckPromoClickableSpawn()
    {
        if (!_field.IsPromoActive && IsPromoClickableEligible())
            SpawnPromoClickable();
    }

    /// <summary>
    /// The end is exclusive: 7 July is the last day (UTC).
    /// </summary>
    public bool IsPromoClickableEligible() =>
        Platform.IsSteamVersion()
        && ServerTimeKeeper.isInitialized
        && Now is >= PROMO_CLICKABLE_START_MS and < PROMO_CLICKABLE_END_MS
        && Controllers.userDataController.GetLastPromoClickableClaimedYmd() != ServerTimeKeeper.instance.todayYmd;

    /// <returns>Whether the object was there to click, even if it was too late for the present.</returns>
    public bool HandlePromoClickableClicked()
    {
        if (!_field.IsPromoActive)
            return false;
        // Asked again because the object may have outlasted its day, and before the next line
        // clears IsPromoForced.
        bool isRewarded = _field.IsPromoForced || IsPromoClickableEligible();
        _field.IsPromoActive = _field.IsPromoForced = false;
        if (!isRewarded)
            return true;

        // Makes the player ineligible until todayYmd changes, so the next logic step brings no
        // second present.
        Controllers.userDataController.SetLastPromoClickableClaimedYmd(ServerTimeKeeper.instance.todayYmd);
        GiveRubies(PROMO_CLICKABLE_RUBY_REWARD);
        AudioEvents.PlaySFX(CLICKABLE_REWARD_SFX_ID);
        ClickableEvents.PromoClickableRewarded();
        SaveManager.Save(false);
        return true;
    }

    /// <summary>For developers: rewards on any day.</summary>
    public void DebugForceSpawnPromoClickable()
    {
        _field.IsPromoForced = true;
        if (!_field.IsPromoActive)
            SpawnPromoClickable();
    }

    /// <summary>
    /// Callers check IsPromoActive first.
    /// </summary>
    private static void SpawnPromoClickable()
    {
        _field.IsPromoActive = true;
        ClickableEvents.SpawnPromoClickable();
    }
}
