/*
 * Gives the skill button its tooltip: the skill's name above its description, with either the
 * hotkey or the hero who unlocks it.
 */
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Screen;

public sealed partial class SkillButtonController
{
    private void ShowTooltip()
    {
        if (!_ready)
            return;
        // The first call passes finished texts and a fixed side; the second passes the methods
        // themselves, so the tooltip can fetch the texts itself.
        if (AutoclickerSelector.isActive)
            Tooltip.ShowTooltipAt(GetTooltipHeader(), GetTooltipBody(), Object, TooltipHorizontalPosition.Left, TooltipVerticalPosition.Below);
        else
            Tooltip.ShowTooltipDynamic(GetTooltipHeader, GetTooltipBody, Object);
    }

    private void HideTooltip()
    {
        if (_ready)
            Tooltip.Hide(Object);
    }

    private string GetTooltipHeader() => StringFuncs.Localize(Controllers.skillsController.GetSkillName(skillId));

    private string GetTooltipBody()
    {
        string description = Controllers.skillsController.GetSkillDescription(skillId);
        // Uses the lock state of the last Refresh. The hotkey is left out in controller mode.
        if (!_skillLocked)
            return InputModeManager.IsControllerMode ? description : $"{description}\n{MiscTexts.n_hotkey}{GetPosition()}";
        string teacher = StringFuncs.Localize(Controllers.skillsController.GetHeroForSkill(skillId)?.name ?? "");
        return TextManager.Colorize(UTexts.unlocked_by_s.Localize(teacher), UIColorCodes.ITEM_DETAILED_NEGATIVE) + "\n\n" + description;
    }
}
