namespace Client.Services;

/// <param name="Success">The game knows this kind of reward and has granted it.</param>
/// <param name="Message">What to tell the player; may be empty.</param>
public readonly record struct RewardApplyResult(bool Success, string Message);
