using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Machine;

namespace Client.Popups;

/// <summary>
/// Opens, stacks and closes popups. Whoever wants one says what it shall show: <c>Popup.ShowHeroDetailPopup(hero)</c>.
/// What it looks like lies with its subject, see <see cref="PopupAssets"/>. Without contents nothing opens.
/// </summary>
public static partial class Popup
{
    private static PopupAssets? _assets;

    static Popup() => FreshProcess.OnReset(Clear);

    /// <summary>There is a place to hang popups.</summary>
    public static bool initialized => _assets.Exists();

    public static void Init(PopupAssets root)
    {
        _assets = root;
        ListenToGame();
        CloseAllPopups();
    }

    /// <param name="content">Null when there is nothing to show.</param>
    /// <returns>Null when nothing opened.</returns>
    public static PopupView? CreatePopup(SceneObject? content, PopupType type = PopupType.Default)
    {
        if (content == null || !_assets.Exists())
            return null;
        var popup = PopupTemplate.Build(fillsScreen: type != PopupType.Default && Platform.IsMobileDisplay());
        popup.TypedInto = _assets.Stage.Selection.Current?.Get<TextField>() ?? GetTopMostPopup()?.TypedInto;
        _assets.Object.Children.Add(popup.Object);
        OpenPopups.Add(popup.Object);
        Tooltip.Hide(null); // On a phone it stays until the next tap, and would cover the popup.
        popup.SetContent(content, GameContext.POPUP);
        Spring(popup, from: 0.92f, seconds: 0.16f);
        OnStackChanged();
        return popup;
    }

    public static void CloseAllPopups()
    {
        for (int i = OpenPopups.Count - 1; i >= 0; i--)
        {
            // The account screens are among them, and close themselves.
            if (OpenPopups.All[i].Get<PopupView>() is not { doNotAutoClose: false } popup)
                continue;
            popup.TriggerClose();
            OpenPopups.Remove(popup.Object);
        }
        OnStackChanged();
    }

    /// <summary>Closes the popup that a component stands in.</summary>
    public static void ClosePopup(Component inside) => FrameOf(inside)?.TriggerClose();

    public static void HideCloseButton(Component inside) => FrameOf(inside)?.HideCloseButton();

    public static void ShowCloseButton(Component inside) => FrameOf(inside)?.ShowCloseButton();

    /// <summary>The frame around a component of a popup's content.</summary>
    public static PopupView? FrameOf(Component inside) => inside.Object.GetInParents<PopupView>();

    public static int GetNumOpenPopups() => OpenPopups.Count;

    public static PopupView? GetTopMostPopup() => OpenPopups.Topmost?.Get<PopupView>();

    internal static void NotifyPopupDestroying(PopupView popup)
    {
        bool uncovers = GetTopMostPopup() == popup;
        OpenPopups.Remove(popup.Object);
        // One press too many must not answer the question below, unless that asks for a text.
        if (uncovers && popup.HasOpenedByItself && GetTopMostPopup() is { } below && below.FirstSelection?.Get<TextField>() == null)
            below.BeginRest();
        OnStackChanged();
        // Whoever was typing goes on. Otherwise the next letters would play the game.
        if (popup.TypedInto is { } field && Stops.IsOpen(field.Object) && !OpenPopups.AreAbove(field.Object))
            field.Resume();
    }

    /// <summary>The popup springs from a part of its size to the whole.</summary>
    private static void Spring(PopupView popup, float from, float seconds)
    {
        _assets!.tweens.KillTweensOf(popup.Object, finishTween: true, executeCompletionCallback: false);
        _assets.tweens.FromLocalScale(popup.Object, new(from, from, 1), seconds, Tweens.X | Tweens.Y).SetEasing(Easing.BackEaseOut);
    }

    /// <summary>The veil lies right below the topmost popup, the only one that the keyboard reaches.</summary>
    private static void OnStackChanged()
    {
        if (!_assets.Exists())
            return;
        _assets.veil.SetDown(OpenPopups.Count > 0);
        var veil = _assets.veil.Object;
        if (OpenPopups.Topmost is { } top)
            veil.SiblingIndex = top.SiblingIndex - (veil.SiblingIndex < top.SiblingIndex ? 1 : 0);
        _assets.selectionRing.SiblingIndex = int.MaxValue;
        foreach (var popup in OpenPopups.All)
            popup.Require<Group>().IsInteractable = popup == OpenPopups.Topmost && popup.Get<PopupView>() is not { IsClosing: true };
        if (GetTopMostPopup() is { } topmost)
            topmost.SelectFirst();
        else
            _assets.Stage.Selection.Select(null);
    }

    private static void Clear()
    {
        _assets = null;
        _isListening = false;
        _ascensionItemsToShow.Clear();
        ForgetHints();
        _waiting.Clear();
        _calm = 0;
        _showUnifiedRubyExperiencePopup = false;
    }
}
