using System.Numerics;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;

namespace Client.Screen;

/// <summary>Phone layout: an open panel leaves no room below the monster, so the zones lend theirs to large messages.</summary>
public sealed class MessageRoom : Component
{
    /// <summary>Messages grow upwards from here.</summary>
    public Vector3 Foot
    {
        get
        {
            var area = Object.TransformRectToWorldSpace();
            return new(area.MidX, Math.Min(area.Top, area.Bottom) + MessagePlate.Edge / Camera.PixelsPerUnit, 0);
        }
    }

    public bool IsLent { get; private set; }

    protected override void OnCreated()
    {
        UIEvents.UIPanelSelected += Lend;
        UIEvents.UIPanelClosed += TakeBack;
    }

    protected override void OnDestroyed()
    {
        UIEvents.UIPanelSelected -= Lend;
        UIEvents.UIPanelClosed -= TakeBack;
    }

    private void Lend(int panelId) => SetLent(true);
    private void TakeBack() => SetLent(false);

    private void SetLent(bool isLent)
    {
        IsLent = isLent;
        Object.Require<KeepsClear>().Enabled = !isLent;
    }
}
