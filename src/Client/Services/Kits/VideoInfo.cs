namespace Client.Services;

/// <param name="AdUnit">The place in the game that the video was loaded for.</param>
/// <param name="Revenue">In US dollars.</param>
public sealed record VideoInfo(string AdUnit, string Network = "", string Placement = "", double Revenue = 0);
