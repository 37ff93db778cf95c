namespace Client.Services;

/// <param name="Own">The cloud save with an earlier state of this very game, which a backup may replace.</param>
/// <param name="Newer">The cloud save in which another machine went on with the same game.</param>
sealed record CloudRows(CloudSave? Own, CloudSave? Newer);
