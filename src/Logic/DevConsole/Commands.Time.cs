/*
 * Registers commands that show the clock, skip ahead, run a timelapse or act out time spent in the
 * background. They share Now, which reads ServerTimeKeeper in milliseconds. RunBackgroundMode also
 * serves the stress test.
 */
using System.Globalization;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static long Now => ServerTimeKeeper.instance.timestamp;

    private static void AddTime()
    {
        Add("time", Time);
        Add("skipTime", SkipTime);
        Add("doWait", DoWait);
        Add("mWait", () => RunBackgroundMode(Read<float>(0)));
        Add("hWait", () => RunBackgroundMode(Read<float>(0) * 60));
        // Puts the last bonus 3 h 55 min back, which is 14,100,000 ms before now.
        Add("bonusGoldTime", () => GetUserData().lastAdBonusTimestamp = Now - TimeFormatter.HoursToMS(3) - TimeFormatter.MinutesToMS(55));
        Add("adjustBonusGoldAdTime", () => GetUserData().lastAdBonusTimestamp -= TimeFormatter.HoursToMS(1));
    }

    private static void Time()
    {
        long created = Controllers.userDataController.GetCreationTimestamp();
        // Integer division drops part hours: 90 minutes count as 1 and print as 1.00.
        long hours = (Now - created) / TimeFormatter.MS_IN_HOUR;
        Print("ServerTimeKeeper: " + Now);
        Print("Tofixed(): " + Now.ToString("0.00", CultureInfo.InvariantCulture));
        Print("Userdata created at: " + created);
        Print("Hours played(): " + hours.ToString("0.00", CultureInfo.InvariantCulture));
    }

    private static void SkipTime()
    {
        int seconds = Read<int>(0);
        Print($"Skipping {seconds} seconds.");
        // The long factor keeps large skips from overflowing an int.
        ServerTimeKeeper.instance.Wait(seconds * 1000L);
    }

    private static void DoWait()
    {
        float hours = Read(0, 0f);
        // Zero or a negative number falls back to 8 hours.
        Controllers.timelapseController.DoTimelapse(hours > 0 ? hours : 8, fromAppFocus: false);
    }

    /// <summary>Plays as if the game had been in the background for so long.</summary>
    private static void RunBackgroundMode(float minutes)
    {
        // The clock goes back before background mode is entered, so that mode starts at the
        // earlier time; 90 minutes is 5,400,000 ms. It is left again at once, so the time away
        // comes from the moved clock and not from waiting.
        ServerTimeKeeper.instance.OverrideTimestamp(Now - (long)MathF.Round(minutes * 60_000));
        SettingsController.EnableBackgroundMode();
        SettingsController.DisableBackgroundMode();
    }
}
