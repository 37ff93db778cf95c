/*
 * Holds the status and bytes of an HTTP answer and reads them as text or JSON on demand.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Server.Tests;

public sealed record Answer(int Status, byte[] Bytes)
{
    public string Text => Encoding.UTF8.GetString(Bytes);
    /// <summary>
    /// Null for an empty body, as with 204.
    /// </summary>
    public JsonNode? Body => Bytes.Length == 0 ? null : JsonNode.Parse(Bytes);
    public JsonNode Data => Body!["data"]!;
    public string? Message => (string?)Body!["message"];
    public string? Reason => (string?)Body!["reason"];
}
