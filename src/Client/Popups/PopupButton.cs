using Client.Ui;
using Logic.Core;

namespace Client.Popups;

/// <summary>The cross in the corner of a popup.</summary>
public sealed class PopupButton : ButtonView
{
    /// <summary>The frame that the cross closes.</summary>
    public PopupView Popup = null!;

    /// <summary>The player closes the popup with this button or with the escape key.</summary>
    public event Action? OnCloseClicked;

    /// <summary>False keeps the popup open.</summary>
    public Func<bool>? ClosePopupCheck { get; set; }

    public void HandleClick()
    {
        if (ClosePopupCheck?.Invoke() == false)
            return;
        OnCloseClicked?.Invoke();
        Popup.TriggerClose();
    }

    protected override void Init()
    {
        base.Init();
        SetCallback(HandleClick);
        SetClickSound(SoundIds.PopupCloses);
    }
}
