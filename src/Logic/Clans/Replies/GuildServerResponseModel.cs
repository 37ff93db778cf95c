/*
 * Adds a typed result to the common answer; new() keeps it from starting as null.
 */
namespace Logic.Clans;

public class GuildServerResponseModel<T> : ServerResponseModel where T : new()
{
    [Saved] public T result = new();
}
