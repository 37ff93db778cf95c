/*
 * Checks how a DataLoader sends its parameters and which single outcome it reports. LoadFromTest
 * works against the test machine, whose recorded requests a test answers or fails by hand. Load
 * installs a FileBridge instead and runs a frame thread until a callback has come, mostly against
 * a OneAnswerServer on the loopback address, which takes one connection and keeps the request's
 * text. Both ways note the callbacks in _outcomes, so its content shows their number as well as
 * their kind.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Logic.Machine;

namespace Logic.Tests.Machine;

public sealed class WebLoadTests : LogicTest
{
    /// <summary>
    /// Names and values with characters that must be escaped, and a null, which is sent as an empty
    /// value.
    /// </summary>
    private static readonly Dictionary<string, string?> _parameters = new() { ["a&b"] = "x y", ["c"] = "ü#=", ["none"] = null };

    private readonly DataLoader _loader = new();
    private readonly List<string> _outcomes = [];

    [Fact]
    public void Only_the_answer_to_the_last_load_counts_and_only_once()
    {
        LoadFromTest();
        LoadFromTest();
        Machine.Requests[0].Answer("late");
        // The second load has replaced the first, so "late" went unheard. This failure is the one
        // outcome that counts; the answer after it comes too late.
        Machine.Requests[1].Fail(timedOut: true);
        Machine.Requests[1].Answer("later");
        LoadFromTest();
        _loader.Dispose();
        Machine.Requests[2].Answer("abandoned");
        Machine.Requests[2].Fail();

        Assert.Equal(["error"], _outcomes);
        Assert.Null(_loader.data);
    }

    /// <summary>
    /// A space becomes %20 in a query but + in a form. A 503 with a body still completes and is
    /// told apart by hasErrorStatus.
    /// </summary>
    [Theory]
    [InlineData("GET", 200, "GET /time?a%26b=x%20y&c=%C3%BC%23%3D&none= HTTP/1.1", "")]
    [InlineData("POST", 503, "POST /time HTTP/1.1", "a%26b=x+y&c=%C3%BC%23%3D&none=")]
    public async Task An_answer_is_handed_over_with_its_kind_of_status(string method, int status, string requestLine, string form)
    {
        using var server = new OneAnswerServer($"HTTP/1.1 {status} x\r\nContent-Length: 4\r\n\r\nbody");
        Load(server.Address, method, 0);

        Assert.Equal(["complete"], _outcomes);
        Assert.Equal(("body", status == 503), (_loader.data, _loader.hasErrorStatus));
        string request = await server.Request;
        Assert.StartsWith(requestLine, request);
        Assert.EndsWith("\r\n\r\n" + form, request);
    }

    [Theory]
    [InlineData("HTTP/1.1 500 x\r\nContent-Length: 0\r\n\r\n", 0, false)]
    [InlineData("", 50, true)]
    public void An_error_without_a_word_and_a_silent_server_are_no_answer(string answer, int timeoutMS, bool timedOut)
    {
        using var server = new OneAnswerServer(answer);
        Load(server.Address, "GET", timeoutMS);

        Assert.Equal(["error"], _outcomes);
        Assert.Equal(timedOut, _loader.timedOut);
    }

    [Fact]
    public async Task A_form_does_not_follow_a_server_elsewhere()
    {
        using var thief = new OneAnswerServer("HTTP/1.1 200 x\r\nContent-Length: 0\r\n\r\n");
        using var server = new OneAnswerServer($"HTTP/1.1 307 x\r\nLocation: {thief.Address}\r\nContent-Length: 0\r\n\r\n");
        Load(server.Address, "POST", 0);

        Assert.Equal(["error"], _outcomes);
        // Rethrows whatever went wrong in the server, so that a broken redirect does not pass for
        // a refused one.
        await server.Request;
        Assert.False(thief.Request.IsCompleted);
    }

    [Fact]
    public void Without_a_server_a_request_fails_but_not_before_the_caller_goes_on()
    {
        // Runs in the same frame, right after Load has returned: the error must not be reported
        // from within Load.
        Load("/timestamp.php", "POST", 0, onBegun: () => Assert.Empty(_outcomes));
        Assert.Equal(["error"], _outcomes);
    }

    private void LoadFromTest() =>
        _loader.Load("https://example.org", () => _outcomes.Add("complete"), _ => _outcomes.Add("error"), null, "GET", 0);

    /// <summary>Loads over the network, with a frame thread that runs until the request has ended.</summary>
    private void Load(string url, string method, int timeoutMS, Action? onBegun = null)
    {
        Platform.Install(new FileBridge(new LaunchArguments(), new HostServices()));
        bool hasEnded = false;
        var frames = new FrameThread();
        frames.Run(() =>
        {
            _loader.Load(url, () => End("complete"), _ => End("error"), _parameters, method, timeoutMS);
            onBegun?.Invoke();
        }, () => hasEnded);

        void End(string outcome)
        {
            // Callbacks must arrive on the frame thread, not on the one that did the network work.
            Assert.Same(frames, SynchronizationContext.Current);
            _outcomes.Add(outcome);
            hasEnded = true;
        }
    }

    private sealed class OneAnswerServer : IDisposable
    {
        private readonly TcpListener _listener = new(IPAddress.Loopback, 0);

        public OneAnswerServer(string answer)
        {
            // Must come before Serve and Address: a listener that is not started accepts nothing,
            // and port 0 is replaced by a free one only here.
            _listener.Start();
            Request = Serve(answer);
        }

        public string Address => $"http://{_listener.LocalEndpoint}/time";
        public Task<string> Request { get; }

        public void Dispose() => _listener.Dispose();

        private async Task<string> Serve(string answer)
        {
            using var client = await _listener.AcceptTcpClientAsync();
            var stream = client.GetStream();
            string request = "";
            byte[] buffer = new byte[4096];
            // Headers and form may arrive in separate pieces. A POST that ends with the blank line
            // has not brought its form yet, so reading goes on.
            do
                request += Encoding.UTF8.GetString(buffer, 0, await stream.ReadAsync(buffer));
            while (!request.Contains("\r\n\r\n") || request.StartsWith("POST") && request.EndsWith("\r\n\r\n"));
            await stream.WriteAsync(Encoding.UTF8.GetBytes(answer));
            // An empty answer stands for a silent server. Returning would dispose the client and
            // close the connection, and the loader would see a failure instead of a timeout.
            if (answer.Length == 0)
                await Task.Delay(Timeout.Infinite, TestContext.Current.CancellationToken);
            return request;
        }
    }
}
