/*
 * Checks when the server's news appear in a popup: not at a player's first start, but at a later
 * one, and again until somebody closes them. The command "announce" publishes the news on the
 * server. A test holds back the answer while OpenGame runs and lets it go afterwards, because
 * OpenGame would close the popup along with the greetings.
 */
using Client.Popups;

namespace Client.Tests.Services;

public sealed class AnnouncementTests : ServiceTest
{
    [Fact]
    public void News_are_shown_to_those_who_come_back()
    {
        Server.Run("announce", "A new land", "Go and see.");
        OpenGame();
        Game.Run(1);
        Assert.Equal(0, Popup.GetNumOpenPopups());

        // The news come after the popups that greet, which OpenGame closes.
        var isOpen = new TaskCompletionSource();
        Server.Faults.Add("/announcements", async (context, next) =>
        {
            await isOpen.Task;
            await next(context);
        });
        OpenGame();
        isOpen.SetResult();
        WaitForText("Go and see.");
        Game.Run(1);
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(1);
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void News_that_nobody_has_closed_come_again()
    {
        OpenGame();
        Server.Run("announce", "A new land", "Go and see.");
        // Neither round closes the news, so the second start has to bring them again. The start
        // before the loop makes the player one who comes back.
        for (int start = 0; start < 2; start++)
        {
            var isOpen = HoldUp("/announcements/latest");
            OpenGame();
            isOpen.SetResult();
            WaitForText("Go and see.");
        }
    }
}
