using Client.Ui;
using Logic.Core;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>What the player is told when a service fails.</summary>
static class Refusals
{
    /// <summary>The server's own words when it has some.</summary>
    /// <param name="withoutAnswer">What to say instead of "Connection Error".</param>
    public static string Tell(Exception failure, GameText? withoutAnswer = null)
    {
        if (failure is not TallowmereNetworkException { Status: > 0 and < 500 })
            Log.WriteError(failure.ToString());
        if (failure is TallowmereNetworkException { Status: 0 })
            return withoutAnswer ?? CTexts.connection_error;
        string? words = (failure as TallowmereNetworkException)?.LocalizedDisplayMessage;
        return string.IsNullOrEmpty(words) ? UTexts.unexpected_error : TextFuncs.FromServer(words);
    }
}
