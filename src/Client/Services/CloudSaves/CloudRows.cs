namespace Client.Services;

/// <param name="Own">Holds an earlier state of this very game, so a backup may replace it.</param>
/// <param name="Newer">The same game, gone on with on another machine.</param>
sealed record CloudRows(CloudSave? Own, CloudSave? Newer);
