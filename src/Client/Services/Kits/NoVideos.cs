/*
 * Answers within the call that there are neither videos nor a need for consent, and gives the
 * privacy form's caller a message instead.
 */
namespace Client.Services;

sealed class NoVideos : IVideoKit
{
    public event Action<VideoStep, VideoInfo>? Reported { add { } remove { } }

    public bool IsThere => false;

    public void Initialize(string? userId, Action<bool, bool> done) => done(false, false);
    public void Load(string adUnit) { }
    public void Show(string adUnit) { }
    public void ShowPrivacyForm(Action<string?> done) => done("There are no videos.");
}
