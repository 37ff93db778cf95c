/*
 * Builds a plain HTML page from a title, a text and an optional form. Handlers that answer people
 * run through GuardAsync, which turns a Refusal into such a page with its status and message and
 * lets other exceptions pass.
 */
using System.Net;

namespace Server.Hosting;

/// <summary>A small web page for people.</summary>
internal static class Page
{
    /// <summary>
    /// Title and text are encoded here, but the form goes in as it stands, so it must be finished
    /// HTML with its values already encoded.
    /// </summary>
    public static IResult Show(string title, string text, string form = "", int status = StatusCodes.Status200OK) =>
        Results.Content(
            $$"""
            <!doctype html>
            <html lang="en">
            <meta charset="utf-8">
            <meta name="viewport" content="width=device-width">
            <meta name="referrer" content="no-referrer">
            <title>{{WebUtility.HtmlEncode(title)}}</title>
            <style>
            body { font: 18px/1.5 system-ui; max-width: 26em; margin: 15vh auto; padding: 0 1em; color: #33261a; background: #f4ead6 }
            label, button { display: block; margin: 1em 0 }
            input, button { font: inherit; padding: .3em .6em }
            </style>
            <h1>{{WebUtility.HtmlEncode(title)}}</h1>
            <p>{{WebUtility.HtmlEncode(text)}}</p>
            {{form}}
            """,
            "text/html; charset=utf-8", statusCode: status);

    /// <summary>Shows refusals as a page, too.</summary>
    public static async Task<IResult> GuardAsync(Func<Task<IResult>> answer)
    {
        try
        {
            // Awaited inside the try, because a task that was merely returned would fail outside
            // it.
            return await answer();
        }
        catch (Refusal refusal)
        {
            return Show("That did not work", refusal.Message, status: refusal.Status);
        }
    }
}
