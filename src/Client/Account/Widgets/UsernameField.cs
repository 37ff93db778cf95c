/*
 * Filters the field at each change and then puts the caret back in its place.
 */
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

/// <summary>Lets only lower-case letters, digits, "-" and "_" into the field beside it.</summary>
public sealed class UsernameField : Component
{
    public TextField InputField = null!;

    public void HandleValueChanged(string text)
    {
        string allowed = string.Concat(text.ToLowerInvariant().Where(letter => letter is (>= 'a' and <= 'z') or (>= '0' and <= '9') or '-' or '_'));
        // Should setting Text below raise Changed again, the filtered text ends the round here.
        if (allowed == text)
            return;
        // Counted from the end, the caret keeps its place when letters before it vanish: "ab!c"
        // with the caret at 3 becomes "abc" with it at 2.
        int behindCaret = text.Length - InputField.Caret;
        InputField.Text = allowed;
        InputField.MoveCaret(allowed.Length - behindCaret);
    }

    protected override void OnCreated() => InputField.Changed += HandleValueChanged;
}
