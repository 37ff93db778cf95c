using Client.Ui;

namespace Client.Clans;

/// <summary>The phone's way to the screens of a member: one button for each.</summary>
public sealed class ClanMenuController : ClanSubpanelController
{
    public required (ClanSubpanelType Type, ButtonView Button)[] buttons;

    protected override void OnStarted()
    {
        foreach (var (type, button) in buttons)
            button.SetText(ClanSubpanels.GetHeading(type)).SetCallback(() => Object.GetInParents<ClanPanelController>()?.ShowContentForTab((int)type));
    }
}
