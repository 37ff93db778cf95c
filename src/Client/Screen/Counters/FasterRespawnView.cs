using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>
/// On the button that switches the bought, faster respawn of monsters on and off: how many monsters it lasts for. The
/// button is there while there are any.
/// </summary>
public sealed class FasterRespawnView : Component
{
    private (int Count, bool IsScientific) _shown;

    public NumberLabel counter = null!;

    public static bool IsOffered => Controllers.fasterMonsterRespawnController.GetFasterRespawnsCounter() > 0;

    protected override void OnStarted()
    {
        var button = Object.Require<ButtonView>().SetCallback(OnFasterMonsterSpawnButtonClicked);
        if (Platform.IsDesktopDisplay())
            button.Explain(ShowTooltip);
    }

    protected override void OnUpdate()
    {
        if (!Controllers.initialized)
            return;
        var respawn = Controllers.fasterMonsterRespawnController;
        Object.Require<ButtonLook>().IsChosen = respawn.FasterRespawnIsActive;
        var current = (respawn.GetFasterRespawnsCounter(), Controllers.settingsController.IsShowScientificNotationOn());
        if (current == _shown)
            return;
        _shown = current;
        counter.SetText(NumericFuncs.Shorten(_shown.Count));
    }

    private void OnFasterMonsterSpawnButtonClicked()
    {
        Controllers.fasterMonsterRespawnController.ToggleFasterRespawn();
        ShowTooltip();
    }

    /// <summary>Explains the charges in the words of the shop.</summary>
    private void ShowTooltip()
    {
        var item = Controllers.premiumItems.GetPremiumItemByInternalName(RubyItemIds.FASTER_MONSTER_RESPAWN)!;
        Tooltip.ShowTooltip(StringFuncs.Localize(item.name), Controllers.premiumItems.GetItemDescription(item) ?? "", Object);
    }
}
