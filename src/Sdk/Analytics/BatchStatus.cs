/*
 * Pending stands first, so a new FlushBatch starts with it.
 */
namespace TallowmereSdk;

public enum BatchStatus
{
    Pending,
    Sent,
    Failed,
}
