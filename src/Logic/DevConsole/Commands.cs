using System.Globalization;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.DevConsole;

/// <summary>
/// The commands that need only the rules. A wrong or missing argument ends a command with an exception, which the console reports.
/// </summary>
public static partial class Commands
{
    private static bool _initialized;

    static Commands() => FreshProcess.OnReset(() =>
    {
        _initialized = false;
        AchievementCleared = null;
        RelicsShown = null;
    });

    private static string[] Args => GameConsole.commandArguments;

    public static void Init()
    {
        if (_initialized)
            return;
        _initialized = true;
        AddCurrencies();
        AddPresentsAndSkins();
        AddHeroes();
        AddAncients();
        AddRelicsAndMercenaries();
        AddZones();
        AddMonsters();
        AddClickables();
        AddClans();
        AddTime();
        AddStressTests();
        AddSaves();
        AddOffersAndAds();
        AddNumbers();
        AddRetired();
    }

    /// <summary>What they looked into is gone, but notes and scripts still name them.</summary>
    private static void AddRetired()
    {
        foreach (string command in (string[])["dbg", "testSound", "testAlert", "listNewImmortalDamagePerLevel", "resetRaidClassProgress", "resetClanManager"])
            Add(command, () => { });
    }

    public static void Add(string command, Action callback, string helpText = "") => GameConsole.RegisterCommand(command, callback, helpText);

    public static string GetArg(int index, string defaultValue) => index >= 0 && index < Args.Length ? Args[index] : defaultValue;

    public static UserDataModel GetUserData() => Controllers.userDataController.GetUserDataModel();

    private static T Read<T>(int index) where T : IParsable<T> => T.Parse(Args[index], CultureInfo.InvariantCulture);
    private static T Read<T>(int index, T standard) where T : IParsable<T> => index < Args.Length ? Read<T>(index) : standard;
    private static BigNumber ReadBig(int index) => new(Args[index]);
    private static void Print(object? text) => GameConsole.Print(Convert.ToString(text, CultureInfo.InvariantCulture) ?? "");
}
