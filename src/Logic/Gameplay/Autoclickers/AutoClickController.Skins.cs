/*
 * Looks up skins in the fixed table of AutoZararidSkinData, while the save holds which are owned
 * and which is worn. Purchases go through BuyAutoclickerSkin, which grants the skin by its item
 * and notes its id in a log until ClearAutoclickerSkinPurchaseLog. Changing the worn skin and
 * gaining a new one each raise an event, but only when something really changes.
 */
using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>What the autoclickers look like.</summary>
public sealed partial class AutoClickController
{
    /// <summary>26 August 2026. Until then only its owners see the skin.</summary>
    private const long GALLOW_SKIN_DISPLAY_START_MS = 1_787_702_400_000;

    /// <summary>
    /// Static, so it outlives a controller and is shared by the next one; the reset hook in the
    /// static constructor empties it.
    /// </summary>
    private static readonly List<uint> _recentlyPurchasedSkins = [];

    public AutoZararidSkinData[] GetAllSkinData() => [.. AutoZararidSkinData.All];

    public AutoZararidSkinData[] GetAvailableAutoclickerSkins() =>
    [
        .. AutoZararidSkinData.All.Where(skin =>
            skin.enabled && (skin.id != AutoclickerSkinIds.GALLOW_AUTOZARARID_ID || IsGallowSkinVisible())),
    ];

    /// <summary>None on a phone, which sells skins for rubies.</summary>
    public IEnumerable<AutoZararidSkinData> GetSkinsForMoney() =>
        Platform.IsMobileDisplay() ? [] : AutoZararidSkinData.ForSale;

    public AutoZararidSkinData? GetAutoclickerWithId(uint id) =>
        Array.Find(AutoZararidSkinData.All, skin => skin.id == id);

    public AutoZararidSkinData? GetAutoclickerWithItemId(string itemId) =>
        Array.Find(AutoZararidSkinData.All, skin => skin.itemId == itemId);

    /// <summary>
    /// The default skin counts as owned even without an entry in the save. For others, a missing
    /// entry means the same as false.
    /// </summary>
    public bool HasAutoclickerSkin(uint skinId) =>
        skinId == AutoclickerSkinIds.DEFAULT_AUTOZARARID_ID || _model.autoclickerSkins.GetValueOrDefault(skinId);

    public uint GetCurrentAutoclickerSkinId() => _model.currentAutoclickerSkin;

    public void SetCurrentAutoclickerSkinId(uint skinId)
    {
        // An id outside the skin table is ignored, so the worn skin can be looked up afterwards.
        if (skinId == _model.currentAutoclickerSkin || GetAutoclickerWithId(skinId) is null)
            return;
        _model.currentAutoclickerSkin = skinId;
        AutoclickerEvents.ChangeSkin(skinId);
    }

    public void SetRandomAutoclickerSkin()
    {
        // Entries may be present but false, so only those marked true take part. Drawing the skin
        // already worn changes nothing.
        uint[] owned = [.. _model.autoclickerSkins.Where(skin => skin.Value).Select(skin => skin.Key)];
        if (owned.Length > 0)
            SetCurrentAutoclickerSkinId(owned[Rnd.ToInteger(owned.Length)]);
    }

    public void GrantAutoclickerSkin(uint skinId)
    {
        if (HasAutoclickerSkin(skinId))
            return;
        _model.autoclickerSkins[skinId] = true;
        AutoclickerEvents.NewSkinGranted(skinId);
    }

    /// <returns>The skin's id, or 0 if there is none for the item.</returns>
    public uint GrantAutoclickerSkin(string itemId)
    {
        if (GetAutoclickerWithItemId(itemId) is not { } skin)
            return 0;
        GrantAutoclickerSkin(skin.id);
        return skin.id;
    }

    public void BuyAutoclickerSkin(string itemId)
    {
        uint id = GrantAutoclickerSkin(itemId);
        // The id is logged even if the skin was owned before, because the grant returns it either
        // way; 0 means that no skin matched.
        if (id != 0)
            _recentlyPurchasedSkins.Add(id);
    }

    /// <summary>
    /// A copy, so that clearing the log does not empty a list the caller still holds.
    /// </summary>
    public List<uint> GetLastAutoclickerSkinsPurchased() => [.. _recentlyPurchasedSkins];
    public void ClearAutoclickerSkinPurchaseLog() => _recentlyPurchasedSkins.Clear();

    /// <summary>
    /// Ownership is tested first and needs no clock. For others the server time must be initialized
    /// before its instance is read; until then the skin stays hidden.
    /// </summary>
    public bool IsGallowSkinVisible() =>
        HasAutoclickerSkin(AutoclickerSkinIds.GALLOW_AUTOZARARID_ID)
        || (ServerTimeKeeper.isInitialized && ServerTimeKeeper.instance.timestamp >= GALLOW_SKIN_DISPLAY_START_MS);
}
