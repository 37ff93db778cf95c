/*
 * Gathers small static helpers over scene objects and the stage's device, which keep no state of
 * their own. The sizing helpers write straight to an object's box. The Goto methods and
 * EmailSupport go through OpenUnlessKidFriendly, which holds back every address in kid-friendly
 * mode, while the Has properties tell beforehand whether there is something to offer.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Ui;

/// <summary>Short ways to sizes, components, the clipboard and the game's pages on the web.</summary>
public static class EngineFuncs
{
    public static void SetWidth(SceneObject target, float width) => target.Box.Width = width;
    public static void SetHeight(SceneObject target, float height) => target.Box.Height = height;
    public static void SetSize(SceneObject target, float width, float height) => target.Box.Size = new Vector2(width, height);
    public static void SetSize(SceneObject target, Vector2 size) => target.Box.Size = size;
    public static void MatchSize(SceneObject target, SceneObject reference) => target.Box.Size = reference.Box.Size;

    /// <summary>Makes the label as high as its text needs in its present width.</summary>
    public static void AutoHeight(Label text) => text.Object.Box.Height = text.TextSize.Y;

    public static void AutoWidth(Label text)
    {
        // NaN takes away the fixed width first, so that the old one is no longer set when the
        // natural size is read.
        text.Object.Box.Width = float.NaN;
        text.Object.Box.Width = text.Object.Box.NaturalSize.X;
    }

    public static void RebuildLayout(SceneObject target) => target.Box.RebuildNow();

    public static void CopyToClipboard(string? text)
    {
        // Null or empty text leaves what the player had copied before.
        if (!string.IsNullOrEmpty(text))
            Stage.Current.Device.Clipboard = text;
    }

    public static bool HasCommunityPage => URLs.DISCORD_URL.Length > 0 && !Platform.IsKidFriendlyModeEnabled();

    public static void GotoDiscord()
    {
        if (!OpenUnlessKidFriendly(URLs.DISCORD_URL))
            return;
        // The link also works before the controllers are ready; the click is then just not logged.
        if (Controllers.initialized)
            Controllers.userDataController.LogCommunityLinkClicked();
    }

    public static void GotoReddit() => OpenUnlessKidFriendly(URLs.REDDIT_URL);
    public static void GotoDevTwitter() => OpenUnlessKidFriendly(URLs.DEV_TWITTER_URL);
    public static void EmailSupport() => OpenUnlessKidFriendly(URLs.CUSTOMER_SUPPORT_EMAIL);

    public static bool HasSupportAddress => Deployment.Current.SupportEmail.Length > 0 && !Platform.IsKidFriendlyModeEnabled();

    public static T GetOrAddComponent<T>(SceneObject target) where T : Component, new() => target.GetOrAdd<T>();

    /// <summary>The components of this kind under the pointer, nearest first, at most one of each object.</summary>
    public static List<T> GetRaycastComponentsUnderMouse<T>() where T : class
    {
        var pointer = Stage.Current.Pointer;
        // T may be an interface, as it need not be a Component. Objects under the pointer without
        // a T give null, which OfType leaves out.
        return [.. pointer.FindAllAt(pointer.Screen).Select(hit => hit.Get<T>()).OfType<T>()];
    }

    /// <summary>Switches the component's whole object.</summary>
    public static T SetActive<T>(T component, bool active) where T : Component
    {
        component.Object.Active = active;
        // Handed back so that the call can stand inside a longer expression.
        return component;
    }

    /// <summary>
    /// False only means that kid-friendly mode forbade it. An empty address opens nothing but still
    /// gives true, so GotoDiscord goes on to its logging.
    /// </summary>
    private static bool OpenUnlessKidFriendly(string address)
    {
        if (Platform.IsKidFriendlyModeEnabled())
            return false;
        if (address.Length > 0)
            Stage.Current.Device.Open(address);
        return true;
    }
}
