using System.Net.Http.Headers;
using System.Text;

namespace TallowmereSdk;

/// <summary>One part of a form: a text, or a file when it has a file name.</summary>
public record FormSection(string Name, byte[] Content, string? FileName = null)
{
    public FormSection(string name, string text) : this(name, Encoding.UTF8.GetBytes(text)) { }

    internal void AddTo(MultipartFormDataContent form)
    {
        var part = new ByteArrayContent(Content);
        if (FileName == null)
        {
            form.Add(part, Name);
            return;
        }
        part.Headers.ContentType = new MediaTypeHeaderValue("application/octet-stream");
        form.Add(part, Name, FileName);
    }
}
