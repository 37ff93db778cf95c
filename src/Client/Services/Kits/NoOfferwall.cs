/*
 * Fills the place of the offerwall while none is connected: each question is answered as failed
 * before the call returns.
 */
namespace Client.Services;

sealed class NoOfferwall : IOfferwallKit
{
    /// <summary>
    /// The empty accessors drop their handlers, as nothing here raises these events.
    /// </summary>
    public event Action? ContentShown { add { } remove { } }
    public event Action? ContentDismissed { add { } remove { } }
    public event Action<string>? RequestFailed { add { } remove { } }

    public bool IsThere => false;
    public bool NeedsPlayerId => false;
    public bool IsContentReady => false;

    public void Connect(Action<bool> done) => done(false);
    public void SetUserId(string id, Action<bool> done) => done(false);
    public void RequestContent(string placement) { }
    public void ShowContent() { }
    public void GetBalance(Action<int?> done) => done(null);
    public void Spend(int amount, Action<int?> done) => done(null);
}
