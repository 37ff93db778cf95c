using System.Text.Json;
using Logic.Texts;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Logging;

namespace Server.Hosting;

/// <summary>Turns whatever goes wrong in a request into an answer that says so.</summary>
internal sealed class RefusalWriter(ILogger logger, Throttle throttle)
{
    public async Task Handle(HttpContext context, RequestDelegate next)
    {
        try
        {
            await next(context);
        }
        catch (Refusal refusal)
        {
            await Write(context, refusal);
        }
        catch (BadHttpRequestException error)
        {
            await Write(context, new Refusal(error.StatusCode, Explain(error)));
        }
        catch (Exception error) when (error is InvalidDataException || IsInUnknownScript(context.Request))
        {
            await Write(context, Refusal.Unreadable());
        }
        catch (OperationCanceledException) when (context.RequestAborted.IsCancellationRequested)
        {
            // The player went away. There is nobody to answer.
        }
        catch (Exception error)
        {
            // A full disk or a lost data file refuses everybody. Told each time, that would fill the log, too.
            if (error is not (IOException or SqliteException) || throttle.TryCount("failures: " + error.Message, limit: 1))
            {
                // Not the address: it may hold the secret of a mailed link. What stands in a request is the player's own, too.
                logger.LogError(error, "{Endpoint} failed", context.GetEndpoint());
            }
            await Write(context, new Refusal(500, STexts.something_went_wrong_on_the_server));
        }
    }

    /// <summary>Whether the request is said to be JSON in another encoding than UTF-8, which is the only one.</summary>
    private static bool IsInUnknownScript(HttpRequest request) =>
        request.HasJsonContentType() && request.GetTypedHeaders().ContentType is { Charset: { Length: > 0 } script }
        && !script.Equals("utf-8", StringComparison.OrdinalIgnoreCase);

    private static string Explain(BadHttpRequestException error)
    {
        if (error.StatusCode == StatusCodes.Status413PayloadTooLarge)
            return TTexts.that_is_more_than_the_server_takes_at_once.GetUntranslatedText();
        return error.InnerException is JsonException { Path.Length: > 2 } json
            ? $"The server could not read this part of the request: {json.Path[2..]}"
            : Refusal.Unreadable().Message;
    }

    private static Task Write(HttpContext context, Refusal refusal)
    {
        if (context.Response.HasStarted)
        {
            context.Abort();
            return Task.CompletedTask;
        }
        context.Response.Clear();
        // Somebody with a browser, such as whoever opened a link in a mail. No game asks for pages.
        if (context.Request.Headers.Accept.ToString().Contains("text/html", StringComparison.Ordinal))
            return Page.Show("That did not work", refusal.Message, status: refusal.Status).ExecuteAsync(context);
        context.Response.StatusCode = refusal.Status;
        return context.Response.WriteAsJsonAsync(refusal.ToBody());
    }
}
