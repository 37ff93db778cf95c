/*
 * Fills the shared reset popup with the texts of a transcension and adds a check box for taking
 * back spent ancient souls. The base class calls RefreshGain at an interval, which rewrites both
 * the gain and the warning about it, so they follow the game behind the popup. The state of the
 * check box is kept only in this view until OnConfirm hands it to the ascension controller.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>
/// Gives up nearly everything, for ancient souls. The player may also take back the ones that outsiders have eaten.
/// </summary>
public sealed class TranscensionPopupView : ResetPopupView
{
    private const string WarningColor = "#ff7700";

    /// <summary>
    /// Starts out false with each new popup. Nothing in the game changes on a click; the value
    /// counts only when the player confirms.
    /// </summary>
    private bool _respecOnTrancension;

    /// <summary>The explanation of the check box stands beside this object.</summary>
    public SceneObject checkboxTooltipTarget = null!;

    /// <summary>Explains the check box on a phone.</summary>
    public HelpButtonView? mobileHelpButton;
    public CheckboxButtonView respecCheckbox = null!;

    protected override void OnCreated()
    {
        // The base wires the two answers. SetTexts then ends with a call to RefreshGain, so the
        // gain is filled in from the start and the loss text just written is replaced by the one
        // that fits it.
        base.OnCreated();
        SetTexts(DTexts.do_you_wish_to_transcend, ETexts.everything_else_will_be_lost_transcension,
            ATexts.ancient_souls, RTexts.rubies, OTexts.outsiders, MTexts.mercenaries, CTexts.clans, PTexts.purchased_gilds_gradually_restored, ATexts.auto_clickers);
        respecCheckbox.SetLabel(RTexts.respec_on_transcension);
        // The first function flips the choice, the second reports it to the check box.
        respecCheckbox.Setup(() => _respecOnTrancension = !_respecOnTrancension, () => _respecOnTrancension);
    }

    protected override void OnStarted()
    {
        if (Platform.IsDesktopDisplay())
            respecCheckbox.Object.GetOrAdd<UIEventHandler>()
                .AddListener(UIEventType.MouseEnter, _ => Tooltip.ShowTooltip(RTexts.respec_outsiders, GetTooltipBody(), checkboxTooltipTarget))
                .AddListener(UIEventType.MouseExit, _ => Tooltip.Hide(null));
        else
            mobileHelpButton?.SetTooltipCallbacks(GetTooltipBody, () => RTexts.respec_outsiders);
    }

    /// <summary>Who has sacrificed less than before gets nothing, and loses nothing either.</summary>
    internal static double GetGain() => Math.Max(0, Controllers.ancientSoulsController.GetTranscensionAncientSouls());

    protected override void RefreshGain()
    {
        // With a gain of 0 the loss message becomes a coloured warning, an empty line and the
        // usual text; with 5 it is the usual text alone. Both labels are written on every call, so
        // the warning can come and go while the popup is open.
        double gain = GetGain();
        TextFuncs.SetText(gainList, $"{MiscTexts.s_ancient_souls.Localize(NumericFuncs.Shorten(gain))}\n{TTexts.transcendent_power}");
        string loss = ETexts.everything_else_will_be_lost_transcension;
        TextFuncs.SetText(loseMessage, gain > 0 ? loss : $"{YTexts.you_would_gain_no_ancient_souls_now.Colorize(WarningColor)}\n\n{loss}");
    }

    protected override void OnConfirm()
    {
        // The popup is closed before the transcension starts. The choice is still readable then,
        // as it lives in this object's field.
        RefreshGain();
        Popup.ClosePopup(this);
        Controllers.ascensionController.Transcend(_respecOnTrancension);
    }

    private static string GetTooltipBody() => DTexts.destroy_all_your_outsiders_and_get_back_the_ancient_souls_spent_on_them
        .Localize(Controllers.ancientSoulsController.GetRespecAncientSouls());
}
