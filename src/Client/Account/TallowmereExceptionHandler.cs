/*
 * Turns a network exception into a sentence for the player and, separately, into a change of
 * screen. Handle chooses the text and logs the error, while HandleSideEffects opens the login or
 * the verification screen. Neither calls the other, so a caller that wants both has to call both.
 */
using Logic.Core;
using TallowmereSdk;

namespace Client.Account;

/// <summary>Puts a refusal of the server into words for the player.</summary>
internal static class TallowmereExceptionHandler
{
    public static string Handle(TallowmereNetworkException error)
    {
        // The arms are tried from top to bottom, so the typed refusals come before the check for
        // status 0, and whatever is left gets the general text.
        string text = error switch
        {
            TallowmereValidationException => FromServer("There are problems with your input. Please check the fields and try again."),
            TallowmereUnauthorizedException => Get("Your session has expired. Please log in again."),
            TallowmereForbiddenException => FromServer("You don't have permission to perform this action."),
            TallowmereTooManyRequestsException => Get("Please wait a moment before trying again."),
            TallowmereMaintenanceException => FromServer("Our servers are under maintenance. Please try again in a few seconds."),
            { Status: 0 } => Get("Could not connect to the server. Please check your internet connection and try again."),
            _ => FromServer("An unexpected error occurred. Please try again later."),
        };
        Log.WriteError($"Tallowmere network exception: {error.Status} {error.Message} {error}");
        return text;

        // The server's own words win when it sent some; the fixed sentence is looked up only when
        // LocalizedDisplayMessage is null.
        string FromServer(string otherwise) => error.LocalizedDisplayMessage is { } words ? Localizer.GetTranslation(words) : Get(otherwise);
    }

    public static void HandleSideEffects(TallowmereNetworkException error, QuellanManager manager)
    {
        if (error is TallowmereUnauthorizedException)
            manager.OpenLoginScreen();
        else if (error is TallowmereEmailNotVerifiedException)
            manager.OpenVerifyEmailScreen();
    }

    private static string Get(string key) => TranslationManager.Instance.Get(key);
}
