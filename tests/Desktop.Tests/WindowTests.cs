/*
 * Drives real windows on an X screen from outside, as a player or the desktop would, and checks
 * what the host, its device and the scene make of it. Every test but the last opens an OpenWindow,
 * acts on it and polls for the outcome, because the X server and the window answer in their own
 * time. Work that belongs to the window's own loop goes through window.OnFrame, which hands back
 * the function's result, or through window.Once, which leaves an action for a coming frame.
 * Pointer, keyboard focus and process are shared, so the tests can't overlap.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Hosts;
using Engine.Inputs;
using SDL;

namespace Desktop.Tests;

/// <summary>One at a time: they share the mouse and the keyboard.</summary>
[CollectionDefinition("Display", DisableParallelization = true)]
public sealed class DisplayCollection;

[Collection("Display")]
public sealed unsafe class WindowTests
{
    /// <summary>
    /// At depth 0 the search sees just the root window, and the empty pattern matches any class.
    /// Giving the root the focus takes the keyboard from the window under test.
    /// </summary>
    private static string Root => OpenWindow.Tell("search", "--maxdepth", "0", "--class", "").Split('\n')[0];

    [Theory]
    [InlineData(Renderer.OpenGl)]
    [InlineData(Renderer.Processor)]
    public void Shows_the_scene_and_hears_the_mouse(Renderer renderer)
    {
        using var window = new OpenWindow(renderer);

        // The two points lie 20 pixels inside opposite corners of the 600 x 300 window, so a
        // picture that is shifted or too small fails too.
        Assert.Equal(0xFF0000u, Display.ColorAt(window.Id, 20, 20));
        Assert.Equal(0x0000FFu, Display.ColorAt(window.Id, 580, 280));
        window.Click(100, 100);
        window.Wait(() => window.Clicks == 1, "one click");
        window.Click(100, 100, button: 3);
        window.Wait(() => window.RightPresses == 1, "one press of the right button");
        // Looked at only after the right press has arrived; earlier, a press wrongly counted as a
        // click could go unnoticed.
        Assert.Equal(1, window.Clicks);
        // A host that falls back from OpenGL to the processor writes a message, so the empty log
        // also shows that the wanted renderer did the drawing.
        Assert.Empty(window.Log);
    }

    [Fact]
    public void The_click_that_returns_from_another_window_counts()
    {
        using var window = new OpenWindow();
        // The pointer goes over the window before the focus leaves, so the later click needs no
        // movement that could wake the window first.
        OpenWindow.Tell("mousemove", "--window", window.Id, "100", "100", "windowfocus", Root);
        window.Wait(() => window.Callbacks.LastOrDefault() == "focus False", "a window without the keyboard");

        // One command gives the focus back and clicks right after it, so the press comes close
        // behind the focus change.
        OpenWindow.Tell("windowfocus", window.Id, "click", "1");

        window.Wait(() => window.Clicks == 1, "one click");
    }

    /// <summary>A window manager that ends at this moment may cause one.</summary>
    [Fact]
    public void An_error_of_the_display_while_the_window_closes_ends_nothing()
    {
        using var window = new OpenWindow();
        // Runs when the window is asked to close, and sends the bad request over the X connection
        // that SDL itself uses. Xlib's default handler ends the process on such an error, so exit
        // code 0 shows that the host outlived it.
        window.Host.MayClose = () =>
        {
            using var windows = SDL3.SDL_GetWindows()!;
            Display.AskInVain(SDL3.SDL_GetPointerProperty(SDL3.SDL_GetWindowProperties(windows[0]), SDL3.SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0));
            return true;
        };
        Display.AskToClose(window.Id);
        Assert.Equal(0, window.WaitForExit());
    }

    [Fact]
    public void Desktops_know_it_by_its_title()
    {
        using var window = new OpenWindow();
        // The output must equal the one id, so the test also fails if a second window answers to
        // this class.
        Assert.Equal(window.Id, OpenWindow.Tell("search", "--class", window.Title).Trim());
    }

    [Fact]
    public void Counts_every_click_of_a_frame_that_takes_long()
    {
        using var window = new OpenWindow();
        var begun = new ManualResetEventSlim();
        var clicked = new ManualResetEventSlim();
        // Holds one frame open: it reports that it has begun, then blocks until the clicks are
        // sent. Without the wait for "begun" some clicks could fall into an earlier frame.
        window.Once = () =>
        {
            begun.Set();
            clicked.Wait();
        };
        begun.Wait();

        // Five presses and five releases pile up while the frame stands still. Code that compared
        // only the button's state from frame to frame would miss them.
        OpenWindow.Tell("mousemove", "--window", window.Id, "100", "100", "click", "--repeat", "5", "--delay", "1", "1");
        clicked.Set();

        window.Wait(() => window.Clicks == 5, "five clicks");
    }

    [Fact]
    public void Takes_typed_letters_of_any_script()
    {
        Display.TakeAllLetters();
        using var window = new OpenWindow();
        Display.AddKeys("ß漢😀");
        window.ClickField();

        string typed = "";
        // Each letter is awaited before the next is typed, so a failure names the letter that got
        // lost or changed places.
        foreach (string letter in new[] { "a", "ß", "Y", "漢", "😀" })
        {
            typed += letter;
            OpenWindow.Tell("type", letter);
            window.Wait(() => window.Field.Text == typed, $"\"{typed}\"; there is \"{window.Field.Text}\"");
        }
        // From "aßY漢😀" the two BackSpaces take 😀 and 漢, Home goes to the start, and 1 lands before
        // the rest. The emoji is two chars in a C# string, so one BackSpace has to remove both.
        OpenWindow.Tell("key", "BackSpace", "BackSpace", "Home", "1");
        window.Wait(() => window.Field.Text == "1aßY", "the edited text");
    }

    [Fact]
    public void Takes_a_whole_sentence_from_an_input_method()
    {
        using var window = new OpenWindow();
        window.ClickField();
        string sentence = new('か', 22);
        // The event carries just this pointer, not the text. The memory therefore has to live
        // until the field shows the sentence, and is freed after that wait.
        nint text = Marshal.StringToCoTaskMemUTF8(sentence);

        SDL_Event happened = default;
        happened.edit = new() { type = SDL_EventType.SDL_EVENT_TEXT_EDITING, text = (byte*)text };
        // SDL copies the event into its queue, so the same variable can serve for the next one. No
        // text input event is pushed: the sentence has to come from the text that was being
        // edited.
        SDL3.SDL_PushEvent(&happened);
        happened = new() { type = (uint)SDL_EventType.SDL_EVENT_USER }; // Announces a text that SDL then drops.
        SDL3.SDL_PushEvent(&happened);

        window.Wait(() => window.Field.Text == sentence, "the sentence");
        Marshal.FreeCoTaskMem(text);
    }

    /// <summary>
    /// In Korean the last syllable settles when Ctrl goes down. The system makes two letters of this Arabic key, and hands them
    /// over in the same way.
    /// </summary>
    [Fact]
    public void Takes_what_settles_while_Ctrl_is_held()
    {
        Display.TakeAllLetters();
        using var window = new OpenWindow();
        Display.AddKeys("\uFEFB");
        window.ClickField();

        // U+FEFB is the ligature of lam and alef, which must arrive as U+0644 and U+0627 although
        // Ctrl is down. The plain "a" shows that typing goes on normally afterwards.
        OpenWindow.Tell("key", "ctrl+UFEFB", "a");

        window.Wait(() => window.Field.Text == "\u0644\u0627a", $"two Arabic letters and a Latin one; there is \"{window.Field.Text}\"");
    }

    /// <summary>The system itself pretends that keys of a Vietnamese keyboard were pressed.</summary>
    [Fact]
    public void A_key_stays_what_it_was_when_the_layout_changes()
    {
        using var window = new OpenWindow();
        // Both events carry the scancode of the 0 key, but the signs differ: đ when pressed, A
        // when released. The host has to go by the place of the key; if it released A instead,
        // Digit0 would stay held for good.
        Send(SDL_EventType.SDL_EVENT_KEY_DOWN, (SDL_Keycode)'đ');
        window.Wait(() => window.Field.Stage.Keyboard.IsHeld(Key.Digit0), "the last key of the top row");
        Send(SDL_EventType.SDL_EVENT_KEY_UP, SDL_Keycode.SDLK_A);
        window.Wait(() => !window.Field.Stage.Keyboard.IsAnyHeld, "the released key");

        void Send(SDL_EventType type, SDL_Keycode sign) => window.OnFrame(() =>
        {
            var happened = new SDL_Event { key = new() { type = type, scancode = SDL_Scancode.SDL_SCANCODE_0, key = sign } };
            return SDL3.SDL_PushEvent(&happened);
        });
    }

    [Theory]
    [InlineData(Renderer.OpenGl)]
    [InlineData(Renderer.Processor)]
    public void Follows_its_size(Renderer renderer)
    {
        using var window = new OpenWindow(renderer);

        OpenWindow.Tell("windowsize", window.Id, "1200", "600");
        window.Wait(() => window.Host.Device.PixelSize == (1200, 600), "the size that the player dragged");
        window.Wait(() => Display.ColorAt(window.Id, 1190, 590) == 0x0000FF, "a picture in the new size");
        // This point is below the old height of 300, so the click counts only if the scene's hit
        // areas have moved along with the picture.
        window.Click(590, 590);
        window.Wait(() => window.Clicks == 1, "a click at the scene's new place");

        window.OnFrame(() =>
        {
            window.Host.Device.SetWindowSize(400, 200);
            return true;
        });
        window.Wait(() => window.Host.Device.WindowSize == (400, 200), "the size that the game set");
    }

    [Fact]
    public void Fills_the_screen_and_comes_back()
    {
        // Declared before the window so that it is disposed after it: the window then neither
        // opens nor closes while the manager comes or goes.
        using var manager = WindowManager.Start();
        using var window = new OpenWindow();
        var device = window.Host.Device;

        window.OnFrame(() => device.IsFullScreen = true);
        // The flag alone wouldn't prove that the picture fills the screen, so the size is awaited
        // with it.
        window.Wait(() => device.IsFullScreen && device.PixelSize == device.DisplaySize, "a full screen");
        window.OnFrame(() => device.IsFullScreen = false);
        window.Wait(() => !device.IsFullScreen && device.WindowSize == (600, 300), "the window as it was");
    }

    [Fact]
    public void A_maximised_window_comes_back_whole_from_the_full_screen_of_the_desktops_shortcut()
    {
        using var manager = WindowManager.Start();
        using var window = new OpenWindow();
        var device = window.Host.Device;
        Display.ToggleMaximized(window.Id);
        // Only the width is compared, since a title bar may take some of the height.
        window.Wait(() => device.IsMaximized && device.PixelSize.Width == device.DisplaySize.Width, "a maximised window");
        var size = device.PixelSize;

        // The desktop switches full screen on and the device switches it off, so the host has to
        // notice a state that it didn't set itself.
        Display.ToggleFullScreen(window.Id);
        window.Wait(() => device.IsFullScreen, "a full screen");
        window.OnFrame(() => device.IsFullScreen = false);
        window.Wait(() => !device.IsFullScreen && device.PixelSize == size, "the maximised window");
    }

    [Fact]
    public void Sleeps_while_hidden_unless_the_game_asks_for_steps()
    {
        using var window = new OpenWindow();

        OpenWindow.Tell("windowunmap", "--sync", window.Id);
        Assert.True(SpinWait.SpinUntil(() => window.Callbacks.Contains("pause True"), 30_000));
        bool stepped = false;
        // Left waiting while the window is hidden: it must not run within the 200 ms, and must run
        // once the window is shown again.
        window.Once = () => stepped = true;
        Thread.Sleep(200);
        Assert.False(stepped);

        OpenWindow.Tell("windowmap", window.Id);
        Assert.True(SpinWait.SpinUntil(() => stepped, 30_000));
        Assert.Contains("pause False", window.Callbacks);

        // With a hidden step the window goes on stepping unseen, so OnFrame returns although
        // nothing is shown. The single "pause True" is the one from the first hiding; the second
        // must not add another.
        window.Host.HiddenStep = TimeSpan.FromMilliseconds(50);
        OpenWindow.Tell("windowunmap", "--sync", window.Id);
        Thread.Sleep(100);
        window.OnFrame(() => true);
        Assert.Single(window.Callbacks, "pause True");
    }

    [Fact]
    public void Draws_few_frames_while_nobody_looks()
    {
        using var window = new OpenWindow();
        // Both signs of attention are taken away: the pointer goes to a far corner of the 1600 x
        // 900 screen and the keyboard to the root window. Later the pointer alone comes back, and
        // that must be enough for more frames.
        OpenWindow.Tell("mousemove", "1500", "800", "windowfocus", Root);
        // A busy machine may need some attempts.
        Assert.True(SpinWait.SpinUntil(() => CountFrames() <= 14, 30_000));

        OpenWindow.Tell("mousemove", "100", "100");
        Assert.True(SpinWait.SpinUntil(() => CountFrames() > 14, 30_000));

        // Reads the frame number twice, a second apart: 100 and then 110 would give 10. Each
        // reading waits for a frame itself, so at a low rate the span is a little longer than a
        // second.
        int CountFrames()
        {
            int before = window.OnFrame(() => window.Frame);
            Thread.Sleep(1000);
            return window.OnFrame(() => window.Frame) - before;
        }
    }

    [Fact]
    public void Asks_the_game_once_and_lets_it_act_before_it_closes()
    {
        using var window = new OpenWindow();
        int asked = 0;
        // The first question gives 1 > 1, so the window stays; the second gives 2 > 1, and it
        // closes.
        window.Host.MayClose = () => ++asked > 1;
        Display.AskToClose(window.Id);
        window.Wait(() => asked > 0, "the question");
        // One more frame shows that the refused window still runs, and that the question isn't put
        // again with each frame.
        window.OnFrame(() => true);
        Assert.Equal(1, asked);

        Display.AskToClose(window.Id);

        Assert.Equal(0, window.WaitForExit());
        Assert.Equal("quit", window.Callbacks[^1]);
    }

    [Fact]
    public void Ends_in_order_when_the_system_stops_the_program()
    {
        using var window = new OpenWindow();

        // The signal goes to the test process itself. SDL turns it into a request to quit, so the
        // host can end its loop and return 0 while the process lives on.
        Process.Start("sh", ["-c", $"kill -TERM {Environment.ProcessId}"]).WaitForExit();

        Assert.Equal(0, window.WaitForExit());
        Assert.Equal("quit", window.Callbacks[^1]);
    }

    [Fact]
    public void Keeps_the_clipboard()
    {
        using var window = new OpenWindow();
        Assert.Equal("Größe 漢字 😀", window.OnFrame(() =>
        {
            window.Host.Device.Clipboard = "Größe 漢字 😀";
            return window.Host.Device.Clipboard;
        }));
    }

    [Fact]
    public void The_processor_draws_where_the_system_refuses_OpenGL()
    {
        // Changes the environment that native libraries read; on Linux, .NET's own setter changes
        // only a managed copy. It must be set before the window opens and creates its OpenGL
        // context.
        SDL3.SDL_setenv_unsafe("LIBGL_ALWAYS_INDIRECT"u8, "1"u8, 1);
        try
        {
            using var window = new OpenWindow();
            Assert.StartsWith("The graphics card can't be used", Assert.Single(window.Log));
        }
        finally
        {
            SDL3.SDL_unsetenv_unsafe("LIBGL_ALWAYS_INDIRECT"u8);
        }
    }

    [Fact]
    public void Says_in_one_sentence_that_there_is_no_display()
    {
        var messages = new List<string>();
        // No driver has this name, so SDL can't start its video. The override priority makes the
        // hint win over an environment variable, and the reset below gives later tests their
        // display back.
        SDL3.SDL_SetHintWithPriority(SDL3.SDL_HINT_VIDEO_DRIVER, "nonesuch"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
        try
        {
            int code = WindowHost.Run(new WindowOptions("Vellmoor", 600, 300) { Log = messages.Add }, (_, _) => { });
            Assert.Equal(2, code);
            Assert.StartsWith("Vellmoor needs a display", Assert.Single(messages));
        }
        finally
        {
            SDL3.SDL_ResetHint(SDL3.SDL_HINT_VIDEO_DRIVER);
        }
    }
}
