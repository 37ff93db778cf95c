/*
 * Keeps the picture behind the fight in step with the current zone and with the outsiders panel.
 * Events only raise a flag; OnUpdate does the swap in a later frame, once the wanted picture can
 * be had. The ground is hidden and shown in the same step, so it matches the picture.
 */
using Client.App;
using Client.Panels;
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>The land behind the fight. While the panel of the outsiders is open, their realm takes its place.</summary>
public sealed class ZoneBackgroundController : Component
{
    public Picture outsidersBackground = null!;

    /// <summary>The ground of the land. The realm's picture has its own.</summary>
    public SceneObject ground = null!;

    private bool _outsiderTabVisible;
    private bool _refreshBackground;

    protected override void OnStarted()
    {
        ZoneEvents.ZoneChanged += OnZoneChanged;
        UIEvents.UIPanelSelected += OnPanelSelected;
        UIEvents.UIPanelClosed += OnPanelClosed;
        // Asks for the first picture whether the controllers were initialized before this
        // component started or come later.
        Controllers.AddInitListener(Refresh, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        UIEvents.UIPanelSelected -= OnPanelSelected;
        UIEvents.UIPanelClosed -= OnPanelClosed;
        Controllers.RemoveInitListener(Refresh);
    }

    protected override void OnUpdate()
    {
        // While ChooseBackground gives null the flag stays up, so the old picture remains and the
        // next frame tries again.
        if (!_refreshBackground || ChooseBackground() is not { } background)
            return;
        _refreshBackground = false;
        Object.Require<Image>().Picture = background;
        ground.Active = !_outsiderTabVisible;
        // Only the land counts as a shown zone; the realm's picture leaves shownZoneId at the zone
        // shown before it.
        if (!_outsiderTabVisible)
            ZoneAssets.shownZoneId = ZoneAssets.currentZoneId;
    }

    private Picture? ChooseBackground()
    {
        if (_outsiderTabVisible)
            return ZoneAssets.IsReady(outsidersBackground) ? outsidersBackground : null;
        return ZoneAssets.AssetsLoaded() ? ZoneAssets.GetBackroundForCurrentZone() : null;
    }

    private void Refresh() => _refreshBackground = true;
    private void OnZoneChanged(ZoneModel zone) => Refresh();
    private void OnPanelSelected(int panelId) =>
        SetOutsiderTabVisible(panelId == (Platform.IsMobileDisplay() ? SidePanelTemplate.OutsidersTabOnPhone : SidePanelTemplate.OutsidersTab));
    private void OnPanelClosed() => SetOutsiderTabVisible(false);

    private void SetOutsiderTabVisible(bool isVisible)
    {
        // Without a change of visibility, picking or closing other panels asks for no new picture.
        if (_outsiderTabVisible == isVisible)
            return;
        _outsiderTabVisible = isVisible;
        _refreshBackground = true;
    }
}
