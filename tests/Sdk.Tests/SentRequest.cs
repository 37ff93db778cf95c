/*
 * Copies an incoming request into a record that tests can still compare when the request is over.
 * ReadAsync takes the headers and reads the body to its end, leaving forms to ReadFormAsync.
 */
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace Sdk.Tests;

/// <summary>What the <see cref="TestServer"/> was asked. A form is one line for each section.</summary>
public record SentRequest(string Line, IReadOnlyDictionary<string, string> Headers, string Body)
{
    /// <summary>
    /// Parsed anew at each access; throws if the body isn't JSON.
    /// </summary>
    public JsonNode Json => JsonNode.Parse(Body)!;

    public static async Task<SentRequest> ReadAsync(HttpRequest request)
    {
        // Several values of one header are joined by commas. Lookups in this dictionary are
        // case-sensitive.
        var headers = request.Headers.ToDictionary(header => header.Key, header => header.Value.ToString());
        string body = request.HasFormContentType ? await ReadFormAsync(request) : await new StreamReader(request.Body).ReadToEndAsync();
        return new($"{request.Method} {request.Path}{request.QueryString}", headers, body);
    }

    private static async Task<string> ReadFormAsync(HttpRequest request)
    {
        var lines = new StringBuilder();
        var form = await request.ReadFormAsync();
        // Files come before fields, whatever their order in the request.
        foreach (var file in form.Files)
            lines.AppendLine($"{file.Name} {file.FileName} {file.ContentType} {await new StreamReader(file.OpenReadStream()).ReadToEndAsync()}");
        foreach (var (name, value) in form)
            lines.AppendLine($"{name} {value}");
        return lines.ToString();
    }
}
