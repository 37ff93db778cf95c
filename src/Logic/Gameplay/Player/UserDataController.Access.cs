/*
 * Answers which features the player may open and remembers which tabs, tips and links have been
 * used. The answers are worked out from the save on each call, so nothing here needs refreshing
 * when progress changes. The display type decides some thresholds, and questions about skills are
 * passed on to the skills controller. Most flags are switched on by a Log or Mark method and read
 * back by the matching query.
 */
using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>Which parts of the game are open to the player, and which ones have been looked at.</summary>
public sealed partial class UserDataController
{
    /// <summary>
    /// On a desktop display progress decides: the shop opens from finished zone 9 on, or after
    /// transcending. Elsewhere any one of three signs will do: owning rubies, having opened the tab
    /// before, or a level in hero 2. The earlier click keeps the shop open after the rubies are
    /// spent.
    /// </summary>
    public bool CanAccessShop() => Platform.IsDesktopDisplay()
        ? _userData.transcendent || _userData.highestFinishedZonePersist > 8
        : _userData.rubies > 0 || _userData.didClickOnShopTab || Controllers.heroesController.GetHeroLevel(2) > 0;

    /// <summary>
    /// Transcending opens this for good, whatever the zone. Otherwise finished zone 100 is needed
    /// on a desktop display and 10 elsewhere, with the threshold itself included.
    /// </summary>
    public bool CanAccessProgressMode() =>
        _userData.transcendent || _userData.highestFinishedZonePersist >= (Platform.IsDesktopDisplay() ? 100 : 10);

    public long GetNumTimesProgressModeToggledOn() => _userData.numTimesProgressModeToggled;

    public bool DidClickOnAncientsTab() => _userData.didClickOnAncientsTab;
    public bool DidClickOnTranscendenceTab() => _userData.didClickOnTranscendenceTab;
    public bool DidClickOnMercenaryTab() => _userData.didClickOnMercenaryTab;
    public bool DidClickOnShopTab() => _userData.didClickOnShopTab;

    /// <summary>
    /// These four only set their flag, so repeated clicks change nothing.
    /// </summary>
    public void LogClickOnAncientsTab() => _userData.didClickOnAncientsTab = true;
    public void LogClickOnTranscendenceTab() => _userData.didClickOnTranscendenceTab = true;
    public void LogClickOnMercenaryTab() => _userData.didClickOnMercenaryTab = true;
    public void LogClickOnShopTab() => _userData.didClickOnShopTab = true;

    /// <summary>How often an arrow has pointed out what to do; twice is enough.</summary>
    public uint GetTutorialArrowCount() => _userData.tutorialArrow;

    /// <summary>
    /// Stops at 2: calls take the count from 0 to 1 to 2, and further ones leave it there.
    /// </summary>
    public void IncrementTutorialArrowCount()
    {
        if (_userData.tutorialArrow < 2)
            _userData.tutorialArrow++;
    }

    public bool HasSeenNewShopItems() => _userData.hasSeenNewShopItems;
    public void MarkNewShopItemsSeen() => _userData.hasSeenNewShopItems = true;

    public bool HasSeenZone100Tip() => _userData.hasSeenZone100Tip;
    public void MarkZone100TipSeen() => _userData.hasSeenZone100Tip = true;

    public bool HasCommunityLinkBeenClicked() => _userData.communityLinkClicked;

    /// <summary>
    /// The flag is set before the event is raised, so a listener that asks
    /// HasCommunityLinkBeenClicked gets true.
    /// </summary>
    public void LogCommunityLinkClicked()
    {
        _userData.communityLinkClicked = true;
        UIEvents.CommunityButtonClicked();
    }

    public bool HasGildedHeroAtLeastOnce() => _userData.hasGildedHeroAtLeastOnce;
    public void LogGildedHero() => _userData.hasGildedHeroAtLeastOnce = true;

    public bool HasMovedHeroGildsAtLeastOnce() => _userData.hasMovedHeroGildsAtLeastOnce;
    public void LogMovedHeroGilds() => _userData.hasMovedHeroGildsAtLeastOnce = true;

    /// <summary>
    /// A save without a patch number reads as empty text, so callers need no null check.
    /// </summary>
    public string GetLastPatchNotesNumberSeen() => _userData.readPatchNumber ?? "";
    public void SetLastPatchNotesNumberSeen(string value) => _userData.readPatchNumber = value;

    public bool HasAnySkills() => Controllers.skillsController.HasAnySkills();
    public bool IsNewSkill(uint skillId) => Controllers.skillsController.IsNewSkill(skillId);
    public bool HasNewSkill() => Controllers.skillsController.HasNewSkill();

    public void ClearPurchasedTitanFightExpTime() => _userData.purchasedTitanFightExpTime = 0;
    public void EnableGameServicesSynching() => _userData.syncedGameServices = true;
}
