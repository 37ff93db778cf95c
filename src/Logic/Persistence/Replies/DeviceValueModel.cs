/*
 * Carries a single saved number, 0 until a value is loaded.
 */
namespace Logic.Persistence;

public sealed class DeviceValueModel : Model
{
    [Saved] public double value;
}
