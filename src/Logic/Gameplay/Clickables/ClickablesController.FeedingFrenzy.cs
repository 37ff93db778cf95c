/*
 * Sends a set number of fish at shrinking intervals, one at most in each logic step.
 * StartFeedingFrenzy only sets the count and the start; UpdateFeedingFrenzy does the rest, and
 * eight seconds after the last fish it clears the field, other counted objects and the present
 * included.
 */
namespace Logic.Gameplay;

/// <summary>A burst of fish that come ever faster.</summary>
public sealed partial class ClickablesController
{
    private const float BASE_FRENZY_FISH_PER_SECOND = 0.1f;
    private const double BASE_TIME_BETWEN_FRENZY_FISH = 1.25;
    private const int MILLISECONDS_PER_SECONDS = 1000;
    private const int MILLISECONDS_UNTIL_FRENZY_DESPAWN = 8000;

    public void StartFeedingFrenzy(int count)
    {
        _field.FishToCome = count;
        _field.FrenzyStart = Now;
    }

    /// <summary>Whole seconds.</summary>
    public float GetFeedingFrenzySecondsElapsed() => (Now - _field.FrenzyStart) / MILLISECONDS_PER_SECONDS;

    private void UpdateFeedingFrenzy()
    {
        long sinceLastFish = Now - _field.LastFishTime;
        if (_field.FishToCome > 0 && sinceLastFish > GetMillisecondsBetweenFish())
        {
            _field.LastFishTime = Now;
            _field.FishToCome--;
            _field.IsFrenzyEnding = _field.FishToCome == 0;
            SpawnFeedingFrenzyFish();
        }
        else if (_field.IsFrenzyEnding && sinceLastFish >= MILLISECONDS_UNTIL_FRENZY_DESPAWN)
        {
            _field.IsFrenzyEnding = false;
            RemoveAllClickables();
        }
    }

    /// <summary>
    /// The rate grows by a quarter each second: the gap is 10,000 ms at the start and about 1,074
    /// ms after ten seconds.
    /// </summary>
    private double GetMillisecondsBetweenFish() =>
        MILLISECONDS_PER_SECONDS
        / (BASE_FRENZY_FISH_PER_SECOND * Math.Pow(BASE_TIME_BETWEN_FRENZY_FISH, GetFeedingFrenzySecondsElapsed()));
}
