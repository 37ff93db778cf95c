using Logic.Texts;

namespace Server.Hosting;

/// <summary>
/// A request that is answered with an error. Sentences that players get to read come from the game's texts, where the
/// game finds their translations. <see cref="Reason"/> tells programs what is the matter where the status alone does not.
/// </summary>
public sealed class Refusal(int status, string message) : Exception(message)
{
    public Refusal(int status, GameText message) : this(status, message.GetUntranslatedText())
    {
    }

    public int Status { get; } = status;
    public string? Reason { get; init; }
    public object? Meta { get; init; }

    /// <summary>The field that is wrong, in answers with status 422.</summary>
    public string? Field { get; init; }

    public static Refusal WrongInput(string field, string message) =>
        new(StatusCodes.Status422UnprocessableEntity, message) { Field = field };

    public static Refusal WrongInput(string field, GameText message) => WrongInput(field, message.GetUntranslatedText());

    public static Refusal NotFound() => new(StatusCodes.Status404NotFound, TTexts.there_is_no_such_thing_here);

    public static Refusal Unreadable() => new(StatusCodes.Status400BadRequest, TTexts.the_server_could_not_read_the_request);

    public static Refusal Unreadable(string message) => new(StatusCodes.Status400BadRequest, message);

    public static Refusal TooOften() => new(StatusCodes.Status429TooManyRequests, TTexts.that_was_too_often);

    public object ToBody()
    {
        var errors = Field is null ? [] : new Dictionary<string, string[]> { [Field] = [Message] };
        return new { Message, Reason, Errors = errors, Meta };
    }
}
