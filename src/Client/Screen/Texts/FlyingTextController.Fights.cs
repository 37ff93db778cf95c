/*
 * Turns news of zones, damage and gold into flying texts. ListenToFights subscribes the handlers
 * and LeaveFights removes them, so a handler added to one has to be added to the other. Zone
 * messages go through ShowGeneral, while damage and gold have dispatchers of their own. Several
 * handlers first ask the settings whether the player wants their text.
 */
using System.Numerics;
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Screen;

/// <summary>Zones, damage and gold.</summary>
public sealed partial class FlyingTextController
{
    /// <summary>
    /// Shared by the texts for a finished and an entered zone, so that ShowGeneral gets the same
    /// uid for both.
    /// </summary>
    private const string ZoneMessage = "zoneMessage";
    /// <summary>
    /// The jokes start above this: with a highest zone of 50 the damage is shown as usual, with 51
    /// a joke is possible.
    /// </summary>
    private const int HighestZoneWithoutJokes = 50;

    /// <summary>Shown to players who hold one of the keys that once were good for cheating.</summary>
    private static readonly GameText[] _jokeMessages =
    [
        ZTexts.ZERO_DAMAGE, LTexts.LOL, NTexts.NICE_TRY, NTexts.NOPE, MTexts.MAYBE_NEXT_TIME, UTexts.U_LOSE, CTexts.CRITICAL_MISS,
    ];

    private void ListenToFights()
    {
        ZoneEvents.ZoneFailed += OnZoneFailed;
        ZoneEvents.ZoneFinished += OnZoneFinished;
        // Entering a zone is announced only where the display is not a mobile one.
        if (!Platform.IsMobileDisplay())
            ZoneEvents.ZoneChanged += OnZoneChanged;
        MonsterEvents.ShowMonsterDamage += OnShowMonsterDamage;
        GoldPickupEvents.ShowGoldPickedUp += OnShowGoldPickedUp;
        GameEvents.UpdateCycleStarted += OnUpdateCycleStarted;
    }

    /// <summary>
    /// Removes ZoneChanged without asking for the display again, since removing a handler that was
    /// never added does nothing.
    /// </summary>
    private void LeaveFights()
    {
        ZoneEvents.ZoneFailed -= OnZoneFailed;
        ZoneEvents.ZoneFinished -= OnZoneFinished;
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        MonsterEvents.ShowMonsterDamage -= OnShowMonsterDamage;
        GoldPickupEvents.ShowGoldPickedUp -= OnShowGoldPickedUp;
        GameEvents.UpdateCycleStarted -= OnUpdateCycleStarted;
    }

    /// <summary>
    /// Frees the way for one gold text in the cycle that begins.
    /// </summary>
    private void OnUpdateCycleStarted(float seconds) => _hasShownGoldThisFrame = false;
    private void OnZoneFailed(ZoneModel zone) => ShowGeneral(zoneStatusTextOrigin.Position, TTexts.times_up_excl);

    private void OnZoneFinished(ZoneModel zone)
    {
        // Zones below the highest finished one are passed over in silence: with 40 as the highest,
        // finishing 39 again shows nothing, while 40 or more does.
        if (zone.level < Controllers.userDataController.GetHighestFinishedZone() || !Controllers.settingsController.IsZoneCompleteTextEnabled())
            return;
        ShowGeneral(zoneStatusTextOrigin.Position, ZTexts.zone_complete_excl, 0x00FF99, 1.6f, 2.5f, ZoneMessage);
    }

    private void OnZoneChanged(ZoneModel zone)
    {
        if (zone.isMiniGameZone || !Controllers.settingsController.IsZoneEntryTextEnabled())
            return;
        ShowGeneral(monsterTextOrigin.Position, ETexts.entering_s.Localize(Controllers.zoneController.GetFullName(zone)), uid: ZoneMessage);
    }

    /// <summary>
    /// Critical hits have a dispatcher of their own; place, text and the remaining values are the
    /// same for both kinds.
    /// </summary>
    private void OnShowMonsterDamage(BigNumber damage, bool isCritical)
    {
        var dispatcher = isCritical ? _critDamageTextDispatcher : _damageTextDispatcher;
        dispatcher.Show(monsterTextOrigin.Position, DamageText(damage), 1, 1.8f, "");
    }

    private static string DamageText(BigNumber damage)
    {
        // All three have to hold: one of the keys is down, the skill bonus for FreeClicks is 0,
        // and the player has come far enough. Only the text changes; the damage itself is not
        // touched.
        bool isJoking = (InputChecker.isShiftDown || InputChecker.isZDown || InputChecker.isControlDown || InputChecker.isQDown)
            && Controllers.skillsController.GetSkillBonus(SkillType.FreeClicks) == 0
            && Controllers.userDataController.GetHighestFinishedZonePersist() > HighestZoneWithoutJokes;
        // The index has to stay from 0 to 6 for the seven messages, which is why the length is
        // passed as the bound and not a fixed number.
        return isJoking ? _jokeMessages[Rnd.ToInteger(_jokeMessages.Length)] : TextManager.ShortenNumber(damage);
    }

    private void OnShowGoldPickedUp(BigNumber amount, bool isPlatinum, Vector3 worldPosition)
    {
        // Only the first pickup of a cycle gets a text. The amounts are not added up: if 5 and
        // then 8 come in one cycle, the text says 5.
        if (_hasShownGoldThisFrame || SettingsController.IsGameLogicInBackgroundMode() || !Controllers.settingsController.IsFloatingGoldTextEnabled())
            return;
        // Set only after the checks, so that a pickup that shows nothing does not use up the
        // cycle's one text.
        _hasShownGoldThisFrame = true;
        _goldTextDispatcher.Show(worldPosition, PTexts.plus_s_gold.Localize(NumericFuncs.Shorten(amount)), 1, 1.8f, "");
    }
}
