/*
 * Loads the picture of an offer when NewOfferLoaded is raised and forgets it when the offer is
 * cleared. Current and UIFuncs.isOfferArtworkLoaded are set together: the flag with a null picture
 * means that there is nothing to wait for, because the offer has no address or its download
 * failed.
 */
using Client.Ui;
using Engine.Graphics;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using TallowmereSdk;

namespace Client.Services;

/// <summary>The picture of the current offer. The offer's button comes when it is loaded, or when there is none to wait for.</summary>
public static class OfferArtwork
{
    static OfferArtwork() => FreshProcess.OnReset(Forget);

    public static Picture? Current { get; private set; }

    public static void Init()
    {
        GameEvents.NewOfferLoaded += () => Stage.Current.Tasks.Forget(LoadAsync());
        GameEvents.OfferCleared += Forget;
    }

    private static async Task LoadAsync()
    {
        // Drops the previous picture before the wait, so that it isn't shown with the new offer.
        Forget();
        if (Controllers.offersController.GetCurrentOffer() is not { } offer)
            return;
        var picture = string.IsNullOrEmpty(offer.imageUrl) ? null : await DownloadAsync(offer.imageUrl);
        // The offer may have changed during the download. If A is still loading when B arrives,
        // A's picture is discarded here and B's own load sets the result.
        if (offer == Controllers.offersController.GetCurrentOffer())
            (Current, UIFuncs.isOfferArtworkLoaded) = (picture, true);
    }

    private static async Task<Picture?> DownloadAsync(string address)
    {
        try
        {
            // An address that is turned down gives null just as a failed download does, so the
            // offer's button still comes. Download and decoding run on the thread pool to keep
            // frames going.
            return WebLinks.IsSafe(address)
                ? await Task.Run(async () => Picture.Decode("offer", await WebRequestTransport.DownloadAsync(address)))
                : null;
        }
        catch (Exception failure)
        {
            Log.Write($"Error loading offer image {address} : {failure.Message}");
            return null;
        }
    }

    private static void Forget() => (Current, UIFuncs.isOfferArtworkLoaded) = (null, false);
}
