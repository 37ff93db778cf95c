using Client.Screen;
using Engine.Hosts;
using Logic.Core;
using Logic.Persistence;

namespace Gallery.Pages;

/// <summary>What players remember. Best seen as film strips: --frames 12 --every 0.04.</summary>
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

        void Add(string name, string summary, Action<UserDataModel> makeUp, Action<HeadlessHost> play) =>
            exhibits.Add(new(name, summary, _ => GameScreenTemplate.BuildForDisplay(), play) { Save = makeUp });
    }
}
