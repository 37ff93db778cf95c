/*
 * Keeps one shared finger cursor state, a flag plus the id of the object that asked for it, and
 * offers small helpers for widgets, asset lookup and the visibility of two buttons. Objects opt in
 * through ShowFingerCursorOnMouseOver, which hooks enter and exit listeners onto their
 * UIEventHandler; these listeners then set and clear the state. The state is static and goes back
 * to hidden on every FreshProcess reset.
 */
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Ui;

/// <summary>The finger cursor, and short ways to set up buttons, texts and pictures.</summary>
public static class UIFuncs
{
    static UIFuncs() => FreshProcess.OnReset(HideFingerCursor);

    /// <summary>The host shows the finger instead of the arrow.</summary>
    public static bool showPointerCursor { get; private set; }

    /// <summary>The object that asked for the finger; the smallest number for none.</summary>
    public static int lastPointerId { get; private set; } = int.MinValue;

    /// <summary>
    /// Flag and id change together, so int.MinValue as the id goes with a hidden finger.
    /// </summary>
    public static void ShowFingerCursor(int instanceId) => (showPointerCursor, lastPointerId) = (true, instanceId);
    public static void HideFingerCursor() => (showPointerCursor, lastPointerId) = (false, int.MinValue);

    public static void ShowFingerCursorOnMouseOver(Component component) => ShowFingerCursorOnMouseOver(component.Object);

    public static void ShowFingerCursorOnMouseOver(SceneObject target)
    {
        // Listeners add up: calling this twice for one target registers both handlers twice, and
        // one call to DisableFingerCursorOnMouseOver takes away only one pair.
        target.GetOrAdd<UIEventHandler>().AddListener(UIEventType.MouseEnter, OnMouseEnter).AddListener(UIEventType.MouseExit, OnMouseExit);
        // A pointer that already rests on the target may have entered before the listener was
        // added, so the finger is shown at once.
        if (target.IsOnStage && target.Stage.Pointer.IsOver(target))
            ShowFingerCursor(target.Id);
    }

    public static void DisableFingerCursorOnMouseOver(Component component) => DisableFingerCursorOnMouseOver(component.Object);

    public static void DisableFingerCursorOnMouseOver(SceneObject target)
    {
        // Without a UIEventHandler the whole chain is skipped, yet the finger is still taken back
        // below.
        target.Get<UIEventHandler>()?.RemoveListener(UIEventType.MouseEnter, OnMouseEnter).RemoveListener(UIEventType.MouseExit, OnMouseExit);
        HideFingerCursorOf(target);
    }

    /// <summary>What goes off or vanishes under the pointer leaves no finger behind.</summary>
    public static void HideFingerCursorOf(SceneObject target)
    {
        // The id is compared so that an object going away does not take the finger from another
        // one that has asked since.
        if (lastPointerId == target.Id)
            HideFingerCursor();
    }

    public static void RebuildLayout(SceneObject? target) => target?.Box.RebuildNow();

    public static void SetupButton(SceneObject? target, string? buttonText, Action? callback) =>
        SetupButton(target?.Get<ButtonView>(), buttonText, callback);

    /// <param name="buttonText">Empty to keep the label.</param>
    public static void SetupButton(ButtonView? button, string? buttonText, Action? callback)
    {
        if (!string.IsNullOrEmpty(buttonText))
            button?.SetText(buttonText);
        // Set even when null, so a null callback replaces the earlier one, whereas empty text
        // leaves the label alone.
        button?.SetCallback(callback);
    }

    public static void SetText(SceneObject? target, string? text) => TextFuncs.SetText(target?.Get<Label>(), text);

    public static AssetData? GetAssetDataForHero(uint heroId) => GetAssetDataForHero(StaticData.GetData<HeroData>(heroId));
    public static AssetData? GetAssetDataForHero(HeroData? hero) => hero == null ? null : StaticData.GetData<AssetData>(hero.assetId);

    /// <summary>Shows the picture in its own size and around its own middle.</summary>
    public static void SetSprite(Image image, Picture? picture)
    {
        // Null is assigned too, which clears the old picture; size and pivot then stay as they
        // were.
        image.Picture = picture;
        if (picture == null)
            return;
        image.SetNativeSize();
        image.Object.Box.Pivot = new(picture.Pivot.X, picture.Pivot.Y);
    }

    /// <summary>
    /// Visible while any are in stock or one still runs: with none left and an end time of 1000, it
    /// shows at timestamp 999 and is gone at 1000.
    /// </summary>
    public static bool IsSpikedNogButtonVisible() =>
        Controllers.userDataController.GetNumSpikedNog() > 0
        || Controllers.userDataController.GetSpikeNogEndTime() > ServerTimeKeeper.instance.timestamp;

    /// <summary>Set by whoever shows the current offer.</summary>
    public static bool isOfferArtworkLoaded { get; set; }

    public static bool IsOfferButtonVisible() =>
        Platform.IsStoreOpen()
        && Controllers.offersController.AreOfferSKUsLoaded()
        && Controllers.offersController.HasActiveOffer()
        && isOfferArtworkLoaded;

    private static void OnMouseEnter(UIEvent uiEvent) => ShowFingerCursor(uiEvent.target.Id);
    private static void OnMouseExit(UIEvent uiEvent) => HideFingerCursor();
}
