namespace Server.Hosting;

/// <summary>
/// A request that is answered with an error. <paramref name="message"/> is shown to the player as it stands;
/// <see cref="Reason"/> tells programs what is the matter where the status alone does not.
/// </summary>
public sealed class Refusal(int status, string message) : Exception(message)
{
    public int Status { get; } = status;
    public string? Reason { get; init; }
    public object? Meta { get; init; }

    /// <summary>The field that is wrong, in answers with status 422.</summary>
    public string? Field { get; init; }

    public static Refusal WrongInput(string field, string message) =>
        new(StatusCodes.Status422UnprocessableEntity, message) { Field = field };

    public static Refusal NotFound() => new(StatusCodes.Status404NotFound, "There is no such thing here.");

    public static Refusal Unreadable(string message = "The server could not read the request.") =>
        new(StatusCodes.Status400BadRequest, message);

    public static Refusal TooOften() => new(StatusCodes.Status429TooManyRequests, "That was too often. Please wait a minute.");

    public object ToBody()
    {
        var errors = Field is null ? [] : new Dictionary<string, string[]> { [Field] = [Message] };
        return new { Message, Reason, Errors = errors, Meta };
    }
}
