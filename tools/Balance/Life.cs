using Logic.Core;
using Logic.Saves;
using Simulation;

namespace Balance;

/// <summary>
/// Somebody who plays for 90 minutes at first and then three times a day for half an hour, by the real rules and to the
/// end: ascensions, ancients, transcensions and outsiders included.
/// </summary>
internal sealed class Life(int seed, double clicksPerSecond, uint withoutAncient = 0, uint withoutOutsider = 0)
{
    private const int MinutesOfFirstSession = 90;
    private const int MinutesOfSession = 30;

    private static readonly TimeSpan _minute = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan _moment = TimeSpan.FromSeconds(5);

    /// <summary>The time away after each session. The last one is a night.</summary>
    private static readonly TimeSpan[] _away = [TimeSpan.FromHours(4), TimeSpan.FromHours(5), TimeSpan.FromHours(13.5)];

    /// <param name="isOver">Asked every evening.</param>
    public Diary Play(int days, Func<Diary, bool> isOver)
    {
        string folder = Directory.CreateTempSubdirectory("vellmoor-balance").FullName;
        try
        {
            Log.Write = _ => { };
            var game = SimulatedGame.Create(seed, folder);
            game.FrameMilliseconds = 100;
            game.Start();
            var diary = new Diary();
            using var player = new ScriptedPlayer(clicksPerSecond);
            var traveller = new WorldTraveller(clicksPerSecond, withoutAncient, withoutOutsider);
            for (int day = 0; day < days && !isOver(diary); day++)
            {
                foreach (var away in _away)
                {
                    PlaySession(game, player, traveller, diary);
                    game.Rest(away);
                    diary.Pass(away, isPlaying: false);
                }
                diary.EndDay();
            }
            return diary;
        }
        finally
        {
            SaveManager.WaitForDisk();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void PlaySession(SimulatedGame game, ScriptedPlayer player, WorldTraveller traveller, Diary diary)
    {
        int minutes = diary.Now.Played == TimeSpan.Zero ? MinutesOfFirstSession : MinutesOfSession;
        for (int minute = 0; minute < minutes; minute++)
        {
            for (var left = _minute; left > TimeSpan.Zero; left -= _moment)
            {
                game.Run(_moment, player);
                diary.Pass(_moment, isPlaying: true);
                // Nobody will read the save that is due soon.
                GameEvents.GameSaved();
            }
            traveller.Decide();
        }
    }
}
