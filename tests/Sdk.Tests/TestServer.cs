/*
 * Runs one local web server that the tests share. Open clears what the last test left behind;
 * after that each request goes through AnswerAsync, which reads it, notes it in Requests, asks
 * Answers for the reply and writes that out. The Requests list is also the lock that guards both
 * steps.
 */
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;

namespace Sdk.Tests;

/// <summary>A web server on this machine that notes each request and answers what the test says.</summary>
public sealed class TestServer
{
    /// <summary>
    /// Started by the first Open, and only once.
    /// </summary>
    private static readonly Lazy<TestServer> _shared = new(() => new());

    private readonly WebApplication _app;

    private TestServer()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        // Port 0 lets the system choose a free port, so Address is right only after StartAsync.
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        _app = builder.Build();
        _app.Run(AnswerAsync);
        _app.StartAsync().Wait();
    }

    public string Address => _app.Urls.First();

    public List<SentRequest> Requests { get; } = [];

    /// <summary>Called on the server's threads.</summary>
    public Func<SentRequest, Answer> Answers { get; set; } = _ => new();

    /// <summary>One server for all tests, as good as new for each.</summary>
    public static TestServer Open()
    {
        var server = _shared.Value;
        lock (server.Requests)
            server.Requests.Clear();
        server.Answers = _ => new();
        return server;
    }

    private async Task AnswerAsync(HttpContext context)
    {
        // Read before the lock, since C# allows no await inside one.
        var request = await SentRequest.ReadAsync(context.Request);
        Answer answer;
        // Noting and answering under one lock keeps Requests in the order in which Answers was
        // called, and Answers never runs twice at once.
        lock (Requests)
        {
            Requests.Add(request);
            answer = Answers(request);
        }
        context.Response.StatusCode = answer.Status;
        // A redirect needs a target, so that a client that follows it would send a second request.
        if (answer.Status == 302)
            context.Response.Headers.Location = "/elsewhere";
        // A 204 must have no body; the server throws when one is written.
        if (answer.Status == 204)
            return;
        context.Response.ContentType = answer.ContentType;
        await context.Response.Body.WriteAsync(answer.Bytes);
    }
}
