namespace Balance;

/// <param name="Date">The time since the first day.</param>
/// <param name="Played">The time of play, without the time away.</param>
internal readonly record struct Moment(TimeSpan Date, TimeSpan Played);
