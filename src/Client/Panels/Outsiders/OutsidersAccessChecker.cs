using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Opens the panel of the outsiders once the player has come far enough, and says until then how far that is.</summary>
public sealed class OutsidersAccessChecker : Component
{
    private bool? _hasAccess;

    public Label teaserText = null!;
    public SceneObject header = null!;
    public SceneObject content = null!;

    protected override void OnCreated() => TextFuncs.SetText(teaserText, RTexts.reach_zone_300_to_unlock_transcendence);

    protected override void OnEnabled()
    {
        Refresh();
        Controllers.userDataController.LogClickOnTranscendenceTab();
    }

    protected override void OnUpdate() => Refresh();

    private void Refresh()
    {
        bool hasAccess = Controllers.outsidersController.CanAccessOutsiders();
        if (hasAccess == _hasAccess)
            return;
        _hasAccess = hasAccess;
        header.Active = content.Active = hasAccess;
        teaserText.Object.Active = !hasAccess;
    }
}
