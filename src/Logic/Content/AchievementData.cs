/*
 * Describes an achievement as data alone: the check and the reward are function names with
 * parameter texts, which code elsewhere must look up and run.
 */
namespace Logic.Content;

public sealed class AchievementData : Data
{
    public int iconId;
    public int premiumCurrency;
    public string name = "";
    public string description = "";
    public string checkFunction = "";
    public string checkParams = "";
    public string rewardFunction = "";
    public string rewardParams = "";
    public string rewardText = "";
    public string flavorText = "";
    public string steamName = "";
    public string steamStatName = "";
    public bool desktopRewarded;
}
