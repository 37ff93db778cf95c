/*
 * Checks that registering succeeds while a plain file blocks the outbox folder, and that the mail
 * can be asked for again later.
 */
using Microsoft.Extensions.Logging;
using Server.Hosting;

namespace Server.Tests;

public sealed class OutboxTests : ServerTest
{
    // The failure is meant to be.
    protected override ServerOptions Options => base.Options with { Log = LogLevel.None };

    [Fact]
    public async Task An_account_is_made_though_its_mail_cannot_be_written()
    {
        var ada = NewPlayer("ada");
        // Delete without recursion fails on a folder with content, so this comes before the first
        // mail.
        Directory.Delete(Server.Outbox.Folder);
        File.WriteAllText(Server.Outbox.Folder, "in the way");
        await ada.Register();
        Assert.Equal(500, (await ada.Post("/email/verification-notification")).Status);

        File.Delete(Server.Outbox.Folder);
        Assert.Equal(200, (await ada.Post("/email/verification-notification")).Status);
        await ada.Verify();
    }
}
