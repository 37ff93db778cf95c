/*
 * Decides which tooltip a row shows and when. On a desktop display the pointer handlers only note
 * where the pointer is and set _updateTooltip; UpdateTooltip acts on that at the end of
 * ApplyUpdates. On other displays a click on the background opens the tooltip directly. The static
 * _tooltipTarget is shared by all rows, and a row hides the tooltip only while that field names
 * it.
 */
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Core;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

public sealed partial class MercenaryEntryController
{
    /// <summary>The row whose tooltip is open.</summary>
    private static MercenaryEntryController? _tooltipTarget;

    private bool _mouseOverReviveButton;
    private bool _mouseOverBuryButton;
    /// <summary>
    /// Set by the portrait and by the quest and collect buttons as well, since they show the same
    /// tooltip as the background.
    /// </summary>
    private bool _mouseOverBG;
    /// <summary>
    /// Gathers the enter and exit events of a frame into one decision, so moving between two parts
    /// of a row doesn't close the tooltip in between.
    /// </summary>
    private bool _updateTooltip;

    /// <summary>
    /// Static state would outlive a reset, so the reference to the row is dropped there.
    /// </summary>
    static MercenaryEntryController() => FreshProcess.OnReset(() => _tooltipTarget = null);

    /// <summary>
    /// A row that is switched off takes its own tooltip with it, but leaves that of another row
    /// alone.
    /// </summary>
    protected override void OnDisabled() => HideTooltip();

    private void SetupTooltips()
    {
        if (!Platform.IsDesktopDisplay())
        {
            background.Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => ShowTooltip());
            return;
        }
        Watch(background.Object, isOver => _mouseOverBG = isOver);
        // A game controller finds the tooltip here while the mercenary is away, and beside it the cross.
        Watch(portrait, isOver => _mouseOverBG = isOver);
        portrait.Require<UIEventHandler>().IsWorthReading = true;
        var links = portrait.GetOrAdd<NavLinks>();
        links.Up = links.Left = dismissButton.Object;
        Watch(questButton.Object, isOver => _mouseOverBG = isOver);
        Watch(collectButton.Object, isOver => _mouseOverBG = isOver);
        Watch(reviveButton.Object, isOver => _mouseOverReviveButton = isOver);
        Watch(buryButton.Object, isOver => _mouseOverBuryButton = isOver);
    }

    /// <summary>
    /// Entering claims the tooltip for this row; leaving keeps the claim, because HideTooltip needs
    /// it. If the pointer goes from row A to row B, B holds the claim, and the late HideTooltip of
    /// A does nothing.
    /// </summary>
    private void Watch(SceneObject target, Action<bool> note) => target.GetOrAdd<UIEventHandler>()
        .AddListener(UIEventType.MouseEnter, _ =>
        {
            _tooltipTarget = this;
            _updateTooltip = true;
            note(true);
        })
        .AddListener(UIEventType.MouseExit, _ =>
        {
            _updateTooltip = true;
            note(false);
        });

    private void UpdateTooltip()
    {
        if (!_updateTooltip)
            return;
        _updateTooltip = false;
        // The order matters: the two buttons are asked before the background, so their special
        // texts win when both are noted.
        if (_merc is not { } merc)
            HideTooltip();
        else if (_mouseOverBuryButton)
            MercenaryTooltip.ShowTooltip("", BTexts.bury_mercenary_and_steal_its_gold, buryButton.Object);
        else if (_mouseOverReviveButton)
            MercenaryTooltip.ShowTooltip("", GetRevivalText(merc), reviveButton.Object);
        else if (_mouseOverBG)
            ShowTooltip();
        else
            HideTooltip();
    }

    private static string GetRevivalText(MercenaryModel merc)
    {
        long cost = Mercenaries.GetReviveCost(merc);
        return merc.bonusLives <= 0
            ? RTexts.revive_mercenary_costs_s_rubies.Localize(cost)
            : RTexts.revive_mercenary_costs_s_rubies_or_one_of_their_extra_lives.Localize(cost, merc.bonusLives);
    }

    private void ShowTooltip()
    {
        // The desktop gets functions instead of finished strings, so the text can be read anew
        // while the tooltip is open. Other displays get the text as it is at the click.
        if (Platform.IsDesktopDisplay())
            Tooltip.ShowTooltipDynamic(() => GetTooltip().Header, () => GetTooltip().Body, Object);
        else if (_merc != null)
            MercenaryTooltip.ShowTooltip(GetTooltip().Header, GetTooltip().Body, Object);
    }

    private (string Header, string Body) GetTooltip()
    {
        // The functions given to the dynamic tooltip can be called after the row has lost its
        // mercenary, hence the empty pair.
        if (_merc is not { } merc)
            return ("", "");
        Mercenaries.GetTooltip(merc, out string header, out string body);
        if (Platform.IsDesktopDisplay())
        {
            // Added for the desktop alone, the one display on which UpdateDisplay ever shows the
            // dismiss button.
            string hint = TooltipMode.PickByMode(HTexts.hold_ctrl_or_shift_to_see_dismiss_button, HTexts.hold_s_to_see_dismiss_button, ControllerAction.Modifier);
            body += "\n" + TextManager.Colorize(hint, 0xFFFFFF);
        }
        return (header, body);
    }

    private void HideTooltip()
    {
        if (_tooltipTarget != this)
            return;
        _tooltipTarget = null;
        MercenaryTooltip.Hide(null);
    }
}
