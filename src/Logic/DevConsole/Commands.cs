/*
 * Registers the commands with GameConsole and gives their callbacks shared helpers for arguments
 * and output. Init calls one method per topic, and these hand their names and callbacks to
 * GameConsole.RegisterCommand through Add. When a command is typed, GameConsole sets
 * commandArguments and then runs the callback, which reads them by index through Read, ReadBig or
 * ReadCount. After a reset of FreshProcess, Init has to run again.
 */
using System.Globalization;
using System.Numerics;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.DevConsole;

/// <summary>
/// The commands that need only the rules. A wrong or missing argument ends a command with an exception, which the console reports.
/// </summary>
public static partial class Commands
{
    /// <summary>The most things that a command does one by one, while the game waits.</summary>
    private const int MostAtOnce = 1000;

    private static bool _initialized;

    /// <summary>
    /// GameConsole empties its table on the same reset. With the flag still set, Init would return
    /// early and leave the console with help and clear alone.
    /// </summary>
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

    /// <summary>Commands whose object is gone do nothing, as notes and scripts still name them.</summary>
    private static void AddRetired()
    {
        foreach (string command in (string[])["dbg", "testSound", "testAlert", "listNewImmortalDamagePerLevel", "resetRaidClassProgress", "resetClanManager"])
            Add(command, () => { });
    }

    public static void Add(string command, Action callback, string helpText = "") => GameConsole.RegisterCommand(command, callback, helpText);

    public static string GetArg(int index, string defaultValue) => index >= 0 && index < Args.Length ? Args[index] : defaultValue;

    public static UserDataModel GetUserData() => Controllers.userDataController.GetUserDataModel();

    /// <summary>
    /// The invariant culture makes 1.5 mean the same on every machine. NaN and infinity can be
    /// parsed as floating-point numbers but are refused here, and a missing argument fails on the
    /// array index.
    /// </summary>
    private static T Read<T>(int index) where T : INumber<T>
    {
        var value = T.Parse(Args[index], CultureInfo.InvariantCulture);
        return T.IsFinite(value) ? value : throw NoNumber(index);
    }

    /// <summary>
    /// The default stands in only for a missing argument; a malformed one still throws.
    /// </summary>
    private static T Read<T>(int index, T standard) where T : INumber<T> => index < Args.Length ? Read<T>(index) : standard;

    private static BigNumber ReadBig(int index)
    {
        var value = new BigNumber(Args[index]);
        return value.IsNotANumber() ? throw NoNumber(index) : value;
    }

    private static int ReadCount(int index) => ToCount(ReadBig(index));
    private static int ReadCount(int index, int standard) => index < Args.Length ? ReadCount(index) : standard;

    /// <summary>
    /// Compared as a BigNumber before ToInt, so that a huge number is refused and not converted.
    /// 1000 passes, 1001 throws, and -3 becomes 0.
    /// </summary>
    private static int ToCount(BigNumber number) =>
        number <= MostAtOnce ? Math.Max(0, number.ToInt()) : throw new InvalidOperationException($"At most {MostAtOnce} at once.");

    private static InvalidOperationException NoNumber(int index) => new($"{Args[index]} is nothing to reckon with.");

    private static void Print(object? text) => GameConsole.Print(Convert.ToString(text, CultureInfo.InvariantCulture) ?? "");
}
