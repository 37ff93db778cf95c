using System.Text.Json;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Services;

/// <summary>The second attribution service. It hears of a player's first deeds, of raids, and of what was bought.</summary>
public sealed partial class TenjinHandler
{
    private static readonly int[] _zoneMilestones = [100, 250, 500, 1000, 2000];

    /// <summary>The day of play, and how the return on it is called.</summary>
    private static readonly (int Day, string Name)[] _retention = [(1, "day_1_retention"), (3, "day_3_retention"), (7, "day_7_retention")];

    /// <summary>What is told once a run, even when another save is loaded.</summary>
    private readonly HashSet<string> _told = [];
    private bool _connected;

    static TenjinHandler() => FreshProcess.OnReset(() => Instance = null);

    public static TenjinHandler? Instance { get; private set; }

    private static UserDataController Player => Controllers.userDataController;
    private static PersistentVarsModel Saved => Player.GetUserDataModel().persistentVars;

    /// <summary>Nothing is sent before the player has agreed.</summary>
    public static void Start()
    {
        if (!Kits.RevenueAttribution.IsThere || Instance != null)
            return;
        Instance = new();
        UserDataEvents.PrivacyPolicyStatusChanged += Instance.OnConsent;
        Instance.OnConsent(Player.HasAcceptedPrivacyPolicy());
    }

    public void LogPurchase(string sku, double revenue, string currencyCode, string transactionId)
    {
        if (!MaySend)
            return;
        Print($"Logging purchase: {sku}, {revenue} {currencyCode}");
        Kits.RevenueAttribution.RecordTransaction(sku, revenue, currencyCode, transactionId);
    }

    private bool MaySend => _connected && Player.HasAcceptedPrivacyPolicy();

    private void SendEvent(string name, params (string Key, string Value)[] parameters)
    {
        if (!MaySend)
            return;
        Print("Sending event: " + name);
        Kits.RevenueAttribution.SendEvent(name, parameters.Length == 0
            ? null
            : JsonSerializer.Serialize(parameters.ToDictionary(parameter => parameter.Key, parameter => parameter.Value)));
    }

    private void OnConsent(bool isGiven)
    {
        if (!isGiven || _connected)
            return;
        Kits.RevenueAttribution.Connect();
        _connected = true;
        Subscribe();
        CheckRetentionEvents();
    }

    private void CheckRetentionEvents()
    {
        float days = TimeFormatter.MSToDays(ServerTimeKeeper.instance.timestamp - Player.GetCreationTimestamp());
        foreach (var (day, name) in _retention)
        {
            if (day == (int)Math.Floor(days))
                SendEvent(name);
        }
    }

    /// <param name="isTold">Whether the save remembers that this was sent.</param>
    private void SendOnce(ref bool isTold, string name)
    {
        if (isTold)
            return;
        isTold = true;
        if (_told.Add(name))
            SendEvent(name);
    }

    private static void Print(string message) => Log.Write("[TenjinHandler] " + message);
}
