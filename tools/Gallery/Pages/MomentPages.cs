/*
 * Sets up the game just short of a great moment and sets it off as the last act of the play step.
 * Add therefore runs nothing afterwards: the frames taken next show the moment from its start. The
 * saves and the time already played come from ScreenPages.
 */
using Client.Panels;
using Client.Popups;
using Client.Screen;
using Engine.Hosts;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;

namespace Gallery.Pages;

/// <summary>The great moments of the game. Best seen as film strips: --frames 12 --every 0.04.</summary>
static class MomentPages
{
    private const uint FirstSteps = 1;

    public static void Register(Exhibits exhibits)
    {
        Add("moment-achievement", "A new achievement", save => ScreenPages.Travel(save, 4, 3), host =>
        {
            ScreenPages.PlayForMinutes(host);
            AchievementEvents.AchievementUnlocked(StaticData.GetData<AchievementData>(FirstSteps)!);
        });
        Add("moment-skill", "The player starts one skill while another is running", GoFar, host =>
        {
            ScreenPages.PlayForHours();
            host.Run(6);
            // On a mobile display the skills are behind a tab, which must be opened first, and the
            // entry is found by its id. Single throws unless just one entry has id 3.
            if (Platform.IsMobileDisplay())
            {
                host.Click("SkillsTab");
                host.Run(1);
            }
            host.Click(Platform.IsMobileDisplay() ? host.Stage.FindAll<MobileSkillEntryController>().Single(entry => entry.id == 3).icon.Object : host.Find("Skill 3"));
        });
        Add("moment-popup", "A popup closes", GoFar, host =>
        {
            host.Run(1);
            Popup.ShowAscensionPopup();
            host.Run(1);
            host.Click("No");
        });
        Add("moment-ascension", "Heroes turn into souls", GoFar, host => StartOver(host, Popup.ShowAscensionPopup));
        Add("moment-transcension", "The same, for ancient souls", GoFar, host => StartOver(host, () => Popup.ShowTranscensionPopup()));

        void Add(string name, string summary, Action<UserDataModel> makeUp, Action<HeadlessHost> play) =>
            exhibits.Add(new(name, summary, _ => GameScreenTemplate.BuildForDisplay(), play) { Save = makeUp });
    }

    private static void GoFar(UserDataModel save)
    {
        ScreenPages.Travel(save, 138, 140);
        (save.heroSouls, save.primalSouls) = (340, 1234);
    }

    /// <summary>
    /// Plays up to the question and answers it with "Yes". The hero who owns the ascension upgrade
    /// is set to level 200 directly, before the game runs on, so that the popup finds the player
    /// far enough.
    /// </summary>
    private static void StartOver(HeadlessHost host, Action ask)
    {
        ScreenPages.PlayForHours();
        Controllers.goldController.SetGold(1e60);
        Controllers.heroesController.GetHero(StaticData.GetData<UpgradeData>(UpgradesController.ASCENSION_ID)!.heroId).level = 200;
        host.Run(6);
        ask();
        host.Run(1);
        host.Click("Yes");
    }
}
