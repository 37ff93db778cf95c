/*
 * Refuses the channel and drops what is scheduled, as long as no notices service is connected.
 */
namespace Client.Services;

sealed class NoNotices : INoticesKit
{
    public bool IsThere => false;

    public bool Initialize(string channel, string name, string description) => false;
    public void Schedule(string channel, string title, string text, DateTime time, string icon, int number) { }
    public void CancelAll() { }
}
