/*
 * Plays a video as a page with a countdown, and reports its steps through `Reported`. Watched to
 * the end it reports `Displayed`, `RewardReceived`, `RevenuePaid` and `Hidden`, in this order.
 * Leaving early skips the reward and the revenue, and breaking it ends with `DisplayFailed`.
 */
using Engine.Scenes;

namespace Client.Services;

/// <summary>Five seconds of a very plain video. Each can be watched, left early or broken.</summary>
public sealed class SimulatedVideos : IVideoKit
{
    public const int Seconds = 5;

    /// <summary>
    /// The page whose countdown may go on; null once the video has ended.
    /// </summary>
    private SimulatedPage? _page;

    public event Action<VideoStep, VideoInfo>? Reported;

    public bool IsThere => true;

    /// <summary>Off: nothing loads.</summary>
    public bool IsOnline { get; set; } = true;

    public float SecondsToLoad { get; set; } = 0.5f;

    /// <summary>The player lives where the law lets everybody choose what is collected.</summary>
    public bool NeedsConsent { get; set; } = true;

    /// <summary>What this service knows the player by.</summary>
    public string? UserId { get; private set; }

    public void Initialize(string? userId, Action<bool, bool> done)
    {
        UserId = userId;
        Stage.Current.Tasks.NextFrame(() => done(true, NeedsConsent));
    }

    /// <summary>
    /// Whether it loads is decided when the delay is over, not when `Load` is called.
    /// </summary>
    public void Load(string adUnit) =>
        Stage.Current.Tasks.After(SecondsToLoad, () => Report(IsOnline ? VideoStep.Loaded : VideoStep.LoadFailed, adUnit));

    public void Show(string adUnit)
    {
        _page = SimulatedPage.Show("", Leave,
            ("Click it", Click),
            ("Leave early", Leave),
            ("Break it", () => End(VideoStep.DisplayFailed)));
        Report(VideoStep.Displayed, adUnit);
        CountDown(_page, Seconds);

        void Click()
        {
            Report(VideoStep.Clicked, adUnit);
            Leave();
        }

        void Leave() => End(VideoStep.Hidden);

        // Clearing the page first makes a tick that is still waiting stop at its next turn, so no
        // reward follows a video that was left.
        void End(VideoStep step)
        {
            _page = null;
            Report(step, adUnit);
        }

        // Counts from 5 down to 0 with a second between, so the reward comes after five waits.
        void CountDown(SimulatedPage page, int seconds)
        {
            if (page != _page)
                return;
            page.Text = $"A video. It ends in {seconds} s.";
            if (seconds > 0)
            {
                Stage.Current.Tasks.After(1, () => CountDown(page, seconds - 1));
                return;
            }
            // Closing it this way drops the page's own leave action, so `Hidden` is reported once,
            // by the call below, after the reward.
            page.Close();
            Report(VideoStep.RewardReceived, adUnit);
            Report(VideoStep.RevenuePaid, adUnit);
            Leave();
        }
    }

    public void ShowPrivacyForm(Action<string?> done) =>
        SimulatedPage.Show("Here the videos' maker would ask what it may know.", () => done(null), ("Close", () => done(null)));

    /// <summary>
    /// Each step carries the same made-up source and a revenue of 0.01.
    /// </summary>
    private void Report(VideoStep step, string adUnit) => Reported?.Invoke(step, new(adUnit, "simulated", "video", 0.01));
}
