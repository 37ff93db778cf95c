using Microsoft.AspNetCore.Http.Features;

namespace Server.Hosting;

/// <summary>What the game says about itself in the headers of its requests.</summary>
internal static class GameRequest
{
    private static readonly string[] _platforms = ["other", "web", "desktop", "android", "ios"];

    /// <summary>Whose save it is: the save's own id, or that of the installation while it has none.</summary>
    public static string GetPlayer(this HttpRequest request)
    {
        string player = request.GetGameHeader("User-Uid");
        return player.Length > 0 ? player : request.GetGameHeader("Atomic-Id");
    }

    /// <summary>Other words than these would make the game drop the whole answer that repeats them.</summary>
    public static string GetPlatform(this HttpRequest request) =>
        _platforms.Contains(request.GetGameHeader("Game-Platform")) ? request.GetGameHeader("Game-Platform") : "other";

    /// <summary>The fields of a form. What is none has no fields.</summary>
    /// <param name="options">Where more is allowed than in most forms.</param>
    public static async Task<IFormCollection> ReadFieldsAsync(this HttpRequest request, FormOptions? options = null)
    {
        if (!request.HasFormContentType)
            return FormCollection.Empty;
        var cancellation = request.HttpContext.RequestAborted;
        try
        {
            return options is null ? await request.ReadFormAsync(cancellation) : await request.ReadFormAsync(options, cancellation);
        }
        catch (IOException error) when (error is not BadHttpRequestException)
        {
            // A form of several parts that ends in the middle of one.
            throw Refusal.Unreadable();
        }
    }

    /// <summary>Empty when the game did not say it.</summary>
    public static string GetGameHeader(this HttpRequest request, string name)
    {
        string value = request.Headers["X-Tallowmere-" + name].ToString();
        return value.Length > 100 ? value[..100] : value;
    }
}
