/*
 * Saves one message as optional text with a numeric timestamp.
 */
namespace Logic.Persistence;

public sealed class PrivateAdminMessageModel : Model
{
    [Saved] public string? text;
    [Saved] public long timestamp;
}
