/*
 * Tells listeners which batches are concerned and how long the wait is.
 */
namespace TallowmereSdk;

public class RetryScheduledEventArgs(IReadOnlyList<FlushBatch> batches, TimeSpan retryAfter) : EventArgs
{
    public IReadOnlyList<FlushBatch> Batches => batches;
    public TimeSpan RetryAfter => retryAfter;
}
