/*
 * Gives each of the four entries its timelapse item once the popup starts. The entries run their
 * purchases themselves and report back through one shared callback, which closes the popup on
 * phones.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Economy;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Asks how many hours to buy.</summary>
public sealed class PurchaseTimelapsePopupView : Component
{
    public Label selectDurationText = null!;
    public TimelapsePurchaseEntry entryA = null!;
    public TimelapsePurchaseEntry entryB = null!;
    public TimelapsePurchaseEntry entryC = null!;
    public TimelapsePurchaseEntry entryD = null!;

    protected override void OnStarted()
    {
        TextFuncs.SetText(selectDurationText, STexts.select_a_duration);
        // The template places entries A to D in this order, so the assignment here also decides
        // that the lengths run from shortest to longest on screen.
        entryA.Setup(RubyItemIds.TIMELAPSE_8_HRS, OnTimelapsePurchased);
        entryB.Setup(RubyItemIds.TIMELAPSE_24_HRS, OnTimelapsePurchased);
        entryC.Setup(RubyItemIds.TIMELAPSE_48_HRS, OnTimelapsePurchased);
        entryD.Setup(RubyItemIds.TIMELAPSE_168_HRS, OnTimelapsePurchased);
    }

    /// <summary>On a desktop the popup stays open for more.</summary>
    private void OnTimelapsePurchased()
    {
        if (Platform.IsMobileDisplay())
            Popup.ClosePopup(this);
    }
}
