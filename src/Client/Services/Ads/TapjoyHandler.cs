/*
 * Brings the offer wall into service step by step and then keeps a balance checker running.
 * OnStarted connects, a successful connection waits for the controllers, and these supply the user
 * ID. Only once the service has accepted that ID does OnUserIDSet subscribe to the wall's events,
 * ask for the first content and set _connected. Until then OnUpdate does nothing. Opening the wall
 * pauses the checks, and closing it starts a checker with a shorter first delay.
 */
using Engine.Scenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Services;

/// <summary>The offer wall: connects to its service, and pays rubies for the offers that were fulfilled.</summary>
public sealed class TapjoyHandler : Component, IAdNetworkHandler
{
    public const float NORMAL_DELAY = 120;
    public const float EXPEDITED_DELAY = 15;

    private const float FirstDelay = 1;
    private const int MaxRetries = 3;

    private int _numConnectRetries;
    private bool _connected;
    private bool _viewingContent;
    private bool _isReady;
    private TapjoyBalanceChecker? _balanceChecker;

    public bool IsReady() => _isReady;
    public AdHandler GetAdHandler(AdRewardType adRewardType, string source) => new TapjoyOfferWallHandler(source);
    public void Dispose() { }

    protected override void OnStarted()
    {
        AdNetworkHandler.offerwallHandler = this;
        if (!Platform.bridge.CanSystemHandleAds())
            return;
        Print("Connecting to TapJoy");
        Connect();
    }

    protected override void OnUpdate()
    {
        // While the wall is open the checker gets no time, so its delays stand still until the
        // dismissal replaces it.
        if (!_connected || _viewingContent)
            return;
        // A checker can be disposed between two updates, so a fresh one takes its place before
        // Update is called on it.
        if (_balanceChecker is null or { disposed: true })
            _balanceChecker = new(NORMAL_DELAY, NORMAL_DELAY);
        _balanceChecker.Update(Time.UnscaledDelta);
    }

    private void Connect() => Kits.Offerwall.Connect(isConnected =>
    {
        if (isConnected)
        {
            Print("Connection successful");
            Controllers.AddInitListener(OnControllersInitialized, true);
            return;
        }
        Print("Connection failed");
        // The counter goes up before each new attempt: 0, 1 and 2 allow another one, 3 ends it.
        // That makes four attempts at most, the first included.
        if (_numConnectRetries >= MaxRetries)
        {
            Print("Discontinuing connection attempts.");
            return;
        }
        Print("Attempting to connect to Tapjoy again...");
        _numConnectRetries++;
        Connect();
    });

    private void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        Print("Enabling offerwall");
        // Set before the ID is looked up, so IsReady answers true even when the ID is missing or
        // refused. _connected is the flag that stands for the whole chain.
        _isReady = true;
        string? id = CloudManager.GetUserIDForAdSDKs();
        if (string.IsNullOrEmpty(id) && Kits.Offerwall.NeedsPlayerId)
            return;
        Kits.Offerwall.SetUserId(id ?? "", isSet =>
        {
            if (isSet)
                OnUserIDSet();
            else
                Print("Failed to set user ID");
        });
    }

    private void OnUserIDSet()
    {
        Print("User ID successfully set");
        Controllers.adController.SetOfferwallAvailable(true);
        Kits.Offerwall.ContentShown += OnContentShown;
        Kits.Offerwall.ContentDismissed += OnContentDismissed;
        // Without this call OnInit of TapjoyOfferWallHandler cancels each visit.
        TapjoyOfferWallHandler.NewPlacement();
        _connected = true;
        _balanceChecker = new(FirstDelay, NORMAL_DELAY);
    }

    private void OnContentShown()
    {
        Print("Viewing Tapjoy offerwall");
        _viewingContent = true;
    }

    private void OnContentDismissed()
    {
        Print("Offerwall dismissed");
        _viewingContent = false;
        _balanceChecker?.Dispose();
        // The first delay is 15 here instead of 120, as the player may just have earned something.
        _balanceChecker = new(EXPEDITED_DELAY, NORMAL_DELAY);
    }

    private static void Print(string message) => Log.Write("[TapjoyHandler] " + message);
}
