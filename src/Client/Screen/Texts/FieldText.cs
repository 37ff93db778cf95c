using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>
/// A text that changes all the time. Where the letters of an English keyboard are enough, the ready-made ones of
/// <see cref="number"/> show it; the <see cref="label"/> of the same object shows all others.
/// </summary>
public sealed class FieldText : Component
{
    private const int LongestNumber = 32;

    public NumberLabel? number;
    public Label label = null!;

    /// <summary>The icon beside a text that has one.</summary>
    public Image? icon;

    /// <summary>Whether the text rather waits than to stand beside another message, as long as that is not too long.</summary>
    public bool WaitsForItsPlace { get; init; }

    public bool IsAbovePopups => label.Order > PopupRootTemplate.Order;

    /// <summary>The label or the number, whichever is in use.</summary>
    public Graphic Shown { get; private set; } = null!;

    /// <summary>Hides the text without making its place free for others.</summary>
    public void SetVisible(bool isVisible)
    {
        foreach (var graphic in Object.GetAllInChildren<Graphic>())
            graphic.Enabled = isVisible;
    }

    /// <summary>What to do when the text is gone. It is set once, so that it need not be made each time.</summary>
    public Action? Finished { get; set; }

    public void SetText(string text)
    {
        bool isNumber = number != null && text.Length <= LongestNumber && !text.AsSpan().ContainsAnyExceptInRange(' ', '~');
        number?.SetText(isNumber ? text : "");
        TextFuncs.SetText(label, isNumber ? "" : text);
        Shown = isNumber ? number! : label;
    }
}
