/*
 * Finds the link under a click and opens the address that belongs to its id; a click beside the
 * links does nothing.
 */
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;

namespace Client.Account;

/// <summary>Opens the links in the label beside it.</summary>
public sealed class TermsOfServiceOpener : Component, IPressTarget
{
    public string TermsOfServiceUrl = URLs.TERMS_OF_USE_URL;
    public string PrivacyPolicyUrl = URLs.PRIVACY_POLICY_URL;

    /// <summary>
    /// Pressing and releasing do nothing by themselves; only the click opens a link.
    /// </summary>
    public void PointerPressed(PointerEvent pointer) { }
    public void PointerReleased(PointerEvent pointer) { }

    public void PointerClicked(PointerEvent pointer)
    {
        if (Object.Require<Label>().LinkAt(pointer.World) is { } id)
            Stage.Device.Open(GetUrl(id));
    }

    /// <summary>
    /// The label's links must use one of these two ids, as any other throws when it is clicked.
    /// </summary>
    private string GetUrl(string id) => id switch
    {
        "tos" => TermsOfServiceUrl,
        "privacy" => PrivacyPolicyUrl,
        _ => throw new ArgumentException("Invalid link ID: " + id, nameof(id)),
    };
}
