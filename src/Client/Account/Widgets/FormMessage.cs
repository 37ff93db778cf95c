using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

/// <summary>A line that is there only while it has something to say.</summary>
public sealed class FormMessage : Component
{
    public Label ErrorText = null!;

    public bool HasError => !string.IsNullOrEmpty(Message);

    public string Message
    {
        get;
        set
        {
            field = value;
            TextFuncs.SetText(ErrorText, value);
            Object.Active = HasError;
        }
    } = "";
}
