/*
 * Adds a typed payload to the success flag and reason; the new() constraint lets it start as a
 * default T.
 */
namespace Logic.Persistence;

public class GuildServerResponseModel<T> : ServerResponseModel where T : new()
{
    [Saved] public T result = new();
}
