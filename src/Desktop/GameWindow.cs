/*
 * Turns the command line into a running game and returns the exit code. The public Open answers
 * help, version and wrong arguments, builds the bridge to this machine and passes it to the
 * private Open. That one checks the content folder, locks the data folder, installs the bridge as
 * Platform and connects log and preferences. WindowHost.Run then gets a callback that hooks up the
 * clock and begins the first scene. The order matters: log and preferences lie in the data folder,
 * so they are opened only once the lock is held.
 */
using System.Reflection;
using Client;
using Client.App;
using Client.Screen;
using Engine.Hosts;
using Engine.Scenes;
using Engine.Typography;
using Logic.Content;
using Logic.Core;
using Logic.Machine;

namespace Desktop;

/// <summary>The game in a window of this machine.</summary>
static class GameWindow
{
    private const string Title = "Vellmoor";
    /// <summary>
    /// Returned where the content folder is missing or the settings could not be loaded.
    /// </summary>
    private const int NothingToPlay = 1;
    private const int WrongArguments = 2;
    private const int AlreadyRunning = 3;

    private const string Help = """
        Vellmoor, an idle role-playing game.

          --data DIR        keep saves and settings in this folder
          --display KIND    desktop (as usual), phone (upright, for one thumb) or web layout
          --server ADDRESS  play with the accounts, cloud saves and clans of this server
          --simulate-services
                            play with a store, videos and offers that cost nothing
          --debug           show what developers need, and write more into log.txt beside the saves
          --monster-checker look at all monsters and how they move, instead of playing
          --help            show this text
          --version         show the version
        """;

    /// <summary>How often the rules go on while nobody can see the window.</summary>
    private static readonly TimeSpan _hiddenStep = TimeSpan.FromMilliseconds(100);

    /// <returns>The program's exit code.</returns>
    public static int Open(string[] args)
    {
        var arguments = new LaunchArguments(args);
        // Help and version are answered before Check, whose lists don't name them.
        if (arguments.Has("help"))
            return Answer(Help, 0);
        if (arguments.Has("version"))
            return Answer(Assembly.GetExecutingAssembly().GetName().Version!.ToString(3), 0);
        var clock = new FrameClock();
        FileBridge bridge;
        try
        {
            // Check and the bridge share the try, so an ArgumentException from either is shown to
            // the player and gives exit code 2.
            arguments.Check(flags: ["debug", "simulate-services", "monster-checker"], values: ["data", "display", "server"]);
            // The bridge is made before the window, so clipboard and screen size are lambdas that
            // look up Stage.Current only when called.
            bridge = new FileBridge(arguments, new HostServices
            {
                Clock = clock,
                GetPreference = DevicePreferences.Get,
                SetPreference = DevicePreferences.Keep,
                CopyToClipboard = text => Stage.Current.Device.Clipboard = text,
                GetScreenSize = () => Stage.Current.Device.PixelSize,
            });
        }
        catch (ArgumentException mistake)
        {
            return Answer(mistake.Message, WrongArguments);
        }
        return Open(arguments, bridge, clock);
    }

    /// <summary>In the terminal, or in a window where there is none: a published game has none on Windows.</summary>
    private static int Answer(string text, int exitCode)
    {
        // Answers go to standard output and mistakes to standard error, so a script can tell them
        // apart.
        var terminal = exitCode == 0 ? Console.Out : Console.Error;
        if (terminal == TextWriter.Null)
            WindowHost.ShowMessage(Title, text);
        else
            terminal.WriteLine(text);
        return exitCode;
    }

    private static int Open(LaunchArguments arguments, FileBridge bridge, FrameClock clock)
    {
        string content = Path.Combine(AppContext.BaseDirectory, "content");
        if (!Directory.Exists(content))
            return Answer($"The game's pictures, sounds and texts are missing: there is no folder {content}.", NothingToPlay);
        // Held until the window has closed. Variables declared with using are disposed in reverse
        // order, so preferences and log are finished before the folder is let go.
        using var folder = FolderLock.TryTake(bridge.DataFolder);
        if (folder == null)
        {
            WindowHost.ShowMessage(Title, $"{Title} is already running. Its saves lie in {bridge.DataFolder}.");
            return AlreadyRunning;
        }
        Platform.Install(bridge);
        if (Deployment.FindFault() is { } fault)
        {
            WindowHost.ShowMessage(Title, $"There is a mistake in {Path.Combine(content, "settings.jsonc")}:\n{fault}");
            // A fault need not stop the game: if the settings are loaded all the same, it goes on
            // after the message.
            if (!Deployment.IsLoaded)
                return NothingToPlay;
        }
        using var log = new LogFile(bridge.DataFolder, bridge.GetVersion());
        AppDomain.CurrentDomain.UnhandledException += (_, end) =>
        {
            // Keep and not WriteError, as .NET itself prints an unhandled exception to the
            // terminal. Keep only queues the text, so Dispose has to wait for the disk before the
            // process ends.
            log.Keep(end.ExceptionObject);
            log.Dispose();
        };
        Log.WriteError = log.WriteError;
        FontLibrary.Log = log.WriteError;
        // Without debug mode these messages are dropped, while errors still reach the file.
        Log.Write = Platform.IsDebugMode() ? log.Write : _ => { };

        using var preferences = DevicePreferences.Open(bridge.DataFolder);
        var (width, height) = WindowSize.Usual;
        var options = new WindowOptions(Title, width, height)
        {
            MinWidth = width / 2,
            MinHeight = height / 2,
            Ground = StartLand.Sky,
            ChooseSize = display => WindowSize.Choose(preferences, display),
            IsMaximized = WindowSize.IsMaximized(preferences),
            Log = log.WriteError,
        };
        return WindowHost.Run(options, (host, loop) =>
        {
            if (Platform.IsDesktopDisplay())
                host.HiddenStep = _hiddenStep;
            host.MayClose = GameHandler.MayClose;
            loop.Stage.FailureLog = (message, failure) => log.WriteError($"{message}\n{failure}");
            // Subscribed before Begin, so that handlers the game adds later run after the clock is
            // refreshed.
            FrameCycle.Update += clock.Refresh;
            GameClient.Begin(loop.Stage, arguments.Has("monster-checker") ? SceneNames.MonsterChecker : SceneNames.Start);
        });
    }
}
