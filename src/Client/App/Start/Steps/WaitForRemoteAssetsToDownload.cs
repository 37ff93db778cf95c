/*
 * Asks the downloader in each frame whether it is complete and, until then, shows its progress:
 * 0.5 reads 50.00, and 0.05 reads 05.00.
 */
using System.Globalization;
using Logic.Texts;

namespace Client.App;

sealed class WaitForRemoteAssetsToDownload : StartupProcedure
{
    public override void Update()
    {
        finished = AddressablesDownloader.downloadComplete;
        if (!finished)
            StartupEvents.SetStatus(
                DTexts.downloading_assets_s_complete.Localize((AddressablesDownloader.GetProgress() * 100).ToString("00.00", CultureInfo.InvariantCulture)));
    }
}
