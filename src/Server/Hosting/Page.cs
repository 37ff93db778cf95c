using System.Net;

namespace Server.Hosting;

/// <summary>A small web page for people.</summary>
internal static class Page
{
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

    /// <summary>
    /// No other site shows a page of this server within its own, no script runs in one, and no browser keeps one: its
    /// address may hold a secret.
    /// </summary>
    public static Task Protect(HttpContext context, RequestDelegate next)
    {
        context.Response.OnStarting(() =>
        {
            var headers = context.Response.Headers;
            headers.ContentSecurityPolicy = "default-src 'none'; style-src 'unsafe-inline'; form-action 'self'; frame-ancestors 'none'";
            headers.XContentTypeOptions = "nosniff";
            headers.CacheControl = "no-store";
            return Task.CompletedTask;
        });
        return next(context);
    }
}
