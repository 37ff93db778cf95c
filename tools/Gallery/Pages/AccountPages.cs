using Client.Account;
using Client.Ui;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Gallery.Pages;

/// <summary>The account screens, with a server that says nothing.</summary>
static class AccountPages
{
    public static void Register(Exhibits exhibits)
    {
        Add("login", "Signing in", QuellanScreen.Login);
        Add("register", "A new account", QuellanScreen.Register, host => host.Click("Box"));
        Add("password", "A new password", QuellanScreen.PasswordReset);
        Add("verify", "After the registration", QuellanScreen.VerifyEmail);
        Add("waiting", "While the server thinks", QuellanScreen.Login, host =>
        {
            host.Click("Submit");
            host.Run(0.6f);
        });
        Add("error", "Without a server", QuellanScreen.Login, Fail);

        void Add(string name, string summary, QuellanScreen screen, Action<HeadlessHost>? play = null) =>
            exhibits.Add(new("account-" + name, summary, Open, host =>
            {
                Quellan.Instance.OpenOverlay(screen);
                host.Run(1.5f);
                play?.Invoke(host);
            })
            { Save = _ => { } });
    }

    private static SceneObject Open(string language)
    {
        MuteServer.Connect(language);
        Quellan.Instance.GameName = "Vellmoor";
        return new("Behind", new Shape { Color = Theme.PanelInner }) { Box = { Anchors = Anchors.Fill } };
    }

    private static void Fail(HeadlessHost host)
    {
        host.Type("ann@example.org");
        host.Click("Password");
        host.Type("secret");
        host.Click("Eye");
        host.Click("Submit");
        MuteServer.Disconnect();
        while (host.Stage.Find("Error") == null)
            host.Step();
    }
}
