/*
 * Plays a simulated game session by session and returns the diary kept of it. Each session opens
 * the game on the same temporary folder at the date the diary has reached, runs it in steps of a
 * second and closes it. The time away is only added to the diary, and the next opening date
 * carries it into the game.
 */
using Logic.Core;
using Simulation;

namespace Balance.FirstDays;

/// <summary>The first days of a plain player by the real rules, up to the first ascension.</summary>
internal static class FirstWorld
{
    private static readonly TimeSpan _moment = TimeSpan.FromSeconds(1);

    /// <param name="firstSession">A new game is played for longer.</param>
    public static Diary Play(int days, TimeSpan firstSession, double clicksPerSecond, int seed)
    {
        var diary = new Diary();
        string folder = Directory.CreateTempSubdirectory("vellmoor-balance").FullName;
        try
        {
            for (int session = 0; session < days * Day.Away.Length; session++)
            {
                Log.Write = _ => { };
                var game = SimulatedGame.Open(diary.Now.Date, seed + session, folder);
                game.Start();
                // Has to follow each opening, because the diary's handlers hang on event hubs that
                // are new in every session.
                diary.Open();
                using (var player = new ScriptedPlayer(clicksPerSecond))
                {
                    for (var left = session == 0 ? firstSession : Day.Session; left > TimeSpan.Zero; left -= _moment)
                    {
                        game.Run(_moment, player);
                        diary.Pass(_moment, isPlaying: true);
                    }
                }
                // Reads the levels from the controllers, so it comes before the game is closed.
                diary.NoteTeam();
                SimulatedGame.Close();
                diary.Pass(Day.Away[session % Day.Away.Length], isPlaying: false);
            }
            return diary;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
