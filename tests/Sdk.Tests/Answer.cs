/*
 * Holds a reply as bytes, so files can be served unchanged; text is turned into UTF-8 and sent as
 * JSON.
 */
using System.Text;

namespace Sdk.Tests;

/// <summary>What the <see cref="TestServer"/> answers.</summary>
public record Answer(byte[] Bytes, int Status = 200, string ContentType = "application/json; charset=utf-8")
{
    public Answer(string body = "{}", int status = 200) : this(Encoding.UTF8.GetBytes(body), status) { }
}
