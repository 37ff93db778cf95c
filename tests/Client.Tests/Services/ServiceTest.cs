/*
 * Base of the tests that play the real client against a server in the same process. The
 * constructor starts the server on a temporary folder, and OpenGame starts a game on the folder of
 * a machine next to it, closing the game before, since the controllers are static. Waiting goes
 * through WaitFor, which steps the game between its checks, so that answers are taken in. Dispose
 * takes things down in turn: game, server, base class, folder.
 */
using System.Text.RegularExpressions;
using Client.Popups;
using Client.Services;
using Engine.Hosts;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Server.Hosting;
using TallowmereSdk;

namespace Client.Tests.Services;

/// <summary>The real game on the real server. <see cref="OpenGame"/> opens it on one machine or another, one at a time.</summary>
public abstract partial class ServiceTest : ClientTest
{
    protected const string Email = "ann@example.org", Password = "correct horse";

    /// <summary>
    /// Real time and not the game's, so a slow machine gets as many steps as fit in.
    /// </summary>
    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(30);

    private readonly string _root = Directory.CreateTempSubdirectory("services").FullName;
    private GameScene? _game;

    /// <summary>
    /// Task.Run takes the start off the test's own context, so blocking on the result can't lock
    /// up. The few password rounds keep signing up quick.
    /// </summary>
    protected ServiceTest() =>
        Server = Task.Run(() => ServerHost.StartAsync(new() { DataFolder = Path.Combine(_root, "server"), PasswordRounds = 100 })).Result;

    protected ServerHost Server { get; }

    /// <summary>The window that is open.</summary>
    protected HeadlessHost Game => _game!.Host;

    protected static UserDataController Player => Controllers.userDataController;

    /// <summary>The machine keeps its save and who is signed in.</summary>
    protected void OpenGame(string machine = "laptop", params string[] arguments)
    {
        CloseGame();
        _game = new GameScene(folder: FolderOf(machine), arguments: ["--server", Server.Address, .. arguments]);
        // Keeps expected errors quiet. A test that wants to read the log has to set its own after
        // this call.
        Log.WriteError = _ => { };
        // One step lets the greeting popups open, so that they can be closed.
        Game.Step();
        Popup.CloseAllPopups(); // Those that greet.
    }

    /// <summary>
    /// Creates the folder when it is missing: a new name is a new machine, a known one finds what
    /// it left behind.
    /// </summary>
    protected string FolderOf(string machine) => Directory.CreateDirectory(Path.Combine(_root, machine)).FullName;

    protected void CloseGame()
    {
        _game?.Host.Loop.Quit();
        _game?.Dispose();
        // Makes a second call do nothing.
        _game = null;
    }

    /// <summary>
    /// Needs an open game. The account is ready only after the link in the mail was opened.
    /// </summary>
    protected void Register(string name = "ann", string email = Email)
    {
        Wait(Tallowmere.Auth.RegisterAsync(new() { Username = name, Email = email, Password = Password, PasswordConfirmation = Password, TermsOfService = true }));
        OpenMailedLink(email);
    }

    protected void OpenMailedLink(string email = Email)
    {
        using var browser = new HttpClient();
        // Takes the first address in the last mail, up to the next white space. Blocking is fine
        // here, as the request goes past the game.
        _ = Task.Run(() => browser.GetStringAsync(Link().Match(Server.Outbox.GetLastMail(email)!).Value)).Result;
    }

    protected void LogIn() => Wait(Tallowmere.Auth.LoginAsync(new() { Email = Email, Password = Password }));

    protected void BackUp()
    {
        var backup = CloudBackupService.UploadNowAsync();
        Wait(backup);
        Assert.True(backup.Result, CloudBackupService.GetStatusDescription());
    }

    protected void Wait(Task task)
    {
        WaitFor(() => task.IsCompleted);
        // Throws the task's own exception, where Wait() or Result would wrap it in an
        // AggregateException.
        task.GetAwaiter().GetResult();
    }

    protected T Wait<T>(Task<T> task)
    {
        // The cast picks the overload above; without it the method would call itself without end.
        Wait((Task)task);
        return task.Result;
    }

    /// <summary>The game's clock goes on a little meanwhile.</summary>
    protected void WaitFor(Func<bool> condition)
    {
        // The condition is checked before the first step, so one that holds already costs no game
        // time. Otherwise each round moves the game on by 5 ms.
        for (var latest = DateTime.UtcNow + _patience; !condition(); Thread.Sleep(1))
        {
            Game.Step(0.005f);
            Assert.True(DateTime.UtcNow < latest, $"It never happened:\n{Game.Describe()}");
        }
    }

    /// <summary>Requests wait until the result is set.</summary>
    protected TaskCompletionSource HoldUp(string path)
    {
        // The option lets SetResult return at once, while the held requests go on elsewhere and
        // not inside the test's call.
        var end = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        Server.Faults.Add(path, async (context, next) =>
        {
            await end.Task;
            await next(context);
        });
        return end;
    }

    protected void WaitForText(string text) => WaitFor(() => Game.FindText(text) != null);

    public override void Dispose()
    {
        CloseGame();
        Task.Run(async () => await Server.DisposeAsync()).Wait();
        base.Dispose();
        Directory.Delete(_root, recursive: true);
    }

    [GeneratedRegex(@"http\S+")]
    private static partial Regex Link();
}
