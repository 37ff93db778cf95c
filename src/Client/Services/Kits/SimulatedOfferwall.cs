/*
 * Plays an offerwall whose balance lives in memory only. Answers come in the next frame, after the
 * asking call has returned, and go by `IsOnline` as it is then, not as it was when asked. A
 * fulfilled offer only raises the balance; the game learns of it by calling `GetBalance`, and
 * takes it with `Spend`.
 */
using Engine.Scenes;

namespace Client.Services;

/// <summary>One offer, fulfilled with a click.</summary>
public sealed class SimulatedOfferwall : IOfferwallKit
{
    private const int Reward = 30;

    public event Action? ContentShown;
    public event Action? ContentDismissed;
    public event Action<string>? RequestFailed;

    public bool IsThere => true;
    public bool NeedsPlayerId => false;
    public bool IsContentReady { get; private set; }

    /// <summary>Off: every question fails.</summary>
    public bool IsOnline { get; set; } = true;

    public int Balance { get; set; }

    public void Connect(Action<bool> done) => Answer(() => done(IsOnline));
    public void SetUserId(string id, Action<bool> done) => Answer(() => done(IsOnline));

    public void RequestContent(string placement)
    {
        // A page from an earlier request no longer counts once a new one is on its way.
        IsContentReady = false;
        Answer(() =>
        {
            IsContentReady = IsOnline;
            if (!IsOnline)
                RequestFailed?.Invoke("simulated: offline");
        });
    }

    public void ShowContent()
    {
        SimulatedPage.Show("One advertiser would like you to press a button.", Leave,
            ($"Press it ({Reward})", Earn),
            ("Leave", Leave));
        ContentShown?.Invoke();

        void Earn()
        {
            // Credited before the dismissal is told, so that a handler asking for the balance
            // finds the reward in it.
            Balance += Reward;
            Leave();
        }

        void Leave() => ContentDismissed?.Invoke();
    }

    public void GetBalance(Action<int?> done) => Answer(() => done(IsOnline ? Balance : null));

    /// <summary>
    /// Gives what is left: with a balance of 30, spending 30 answers 0, which is a success, while
    /// null means failure.
    /// </summary>
    public void Spend(int amount, Action<int?> done) => Answer(() =>
    {
        if (IsOnline)
            Balance -= amount;
        done(IsOnline ? Balance : null);
    });

    private static void Answer(Action answer) => Stage.Current.Tasks.NextFrame(answer);
}
