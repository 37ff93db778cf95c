/*
 * Wraps the rest of the request pipeline and turns exceptions into JSON answers with the body from
 * Refusal.ToBody. Refusals keep their own status and message, failures to read the request get a
 * general text, and unexpected exceptions are logged and answered with 500 without details. Only
 * what runs inside next is covered, so this has to be placed before the handlers it guards.
 */
using Microsoft.Extensions.Logging;

namespace Server.Hosting;

/// <summary>Turns whatever goes wrong in a request into an answer that says so.</summary>
internal sealed class RefusalWriter(ILogger logger)
{
    private const string Unreadable = "The server could not read the request.";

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
            string message = error.StatusCode == StatusCodes.Status413PayloadTooLarge
                ? "That is more than the server takes at once."
                : Unreadable;
            await Write(context, new Refusal(error.StatusCode, message));
        }
        catch (InvalidDataException)
        {
            await Write(context, new Refusal(StatusCodes.Status400BadRequest, Unreadable));
        }
        catch (OperationCanceledException) when (context.RequestAborted.IsCancellationRequested)
        {
            // The player went away. There is nobody to answer.
        }
        catch (Exception error)
        {
            // Only the path: what stands in a request is the player's own.
            logger.LogError(error, "{Method} {Path} failed", context.Request.Method, context.Request.Path);
            await Write(context, new Refusal(500, "Something went wrong on the server. Please try again later."));
        }
    }

    private static Task Write(HttpContext context, Refusal refusal)
    {
        // Once the answer has started, its status and headers can no longer change. Cutting the
        // connection keeps the client from taking half an answer for a whole one.
        if (context.Response.HasStarted)
        {
            context.Abort();
            return Task.CompletedTask;
        }
        // Drops headers and text that the failed handler had already set, so that they do not mix
        // with the error.
        context.Response.Clear();
        context.Response.StatusCode = refusal.Status;
        return context.Response.WriteAsJsonAsync(refusal.ToBody());
    }
}
