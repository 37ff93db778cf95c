using Engine.Inputs;

namespace Engine.Widgets;

/// <summary>Answers a click, or the confirm key while selected.</summary>
public class Button : Selectable, ISubmitTarget
{
    public event Action? Clicked;

    public override void PointerClicked(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left)
            Click();
    }

    public virtual void Submitted() => Click();

    /// <summary>As if the player had clicked; refused like a real click.</summary>
    public void Click()
    {
        if (IsInteractable)
            Clicked?.Invoke();
    }
}
