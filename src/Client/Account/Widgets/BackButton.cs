/*
 * Joins a label to a click event: HandleBackButtonClicked has to be called on a press, and passes
 * it on to Clicked.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

public sealed class BackButton : Component
{
    public Label TextComponent = null!;

    public event Action? Clicked;

    public string Text { get => TextComponent.Text; set => TextFuncs.SetText(TextComponent, value); }

    public void HandleBackButtonClicked() => Clicked?.Invoke();
}
