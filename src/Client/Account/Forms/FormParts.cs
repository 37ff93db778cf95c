/*
 * Builds the rows, buttons and focus frame from which the templates put the account forms
 * together. Form stacks the given rows in a column and adds keyboard navigation; Field and
 * Password make input rows, Submit and Other make buttons. The caller creates each TextField and
 * passes it in, so that the form's component can keep it and read the text on submit.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

/// <summary>What the forms of the account screens are built of. Texts are keys of their translations.</summary>
internal static class FormParts
{
    private const float ButtonHeight = 44, EyeSize = 22;

    /// <summary>A form that can be used by keys alone.</summary>
    public static SceneObject Form(string name, Component view, Action submit, params ReadOnlySpan<SceneObject> rows)
    {
        var keys = new FormKeyboardNavigation { SubmitPressed = submit };
        // A form starts inactive; QuellanManager.ShowForm decides which one is seen.
        var form = new SceneObject(name, view, keys, new Column { Spacing = 8 }) { Active = false };
        foreach (var row in rows)
            form.Children.Add(row);
        form.Children.Add(keys.FocusFrame = BuildFocusFrame());
        return form;
    }

    public static SceneObject Field(string name, string label, TextField field) => new(name + " row", new Column { Spacing = 2 })
    {
        Children = { new("Label", Labels.Small(label), new Translatable()), Fields.Text(name, field) },
    };

    /// <summary>A field for a password, with an eye that shows what was typed.</summary>
    public static SceneObject Password(string name, string label, TextField field)
    {
        // The row comes first, because the eye is added below to the object that Field makes for
        // the text field.
        var row = Field(name, label, field);
        field.IsSecret = true;
        // Keeps typed text clear of the eye: 22 + 16 = 38 on the right, of which the eye takes 22
        // and its margin 8, leaving a gap of 8.
        field.Ink.Padding = new(10, 6, EyeSize + 16, 6);

        var view = new ShowPasswordButton
        {
            PasswordInput = field,
            ShowPasswordIcon = Icons.Of("eye-open", EyeSize),
            HidePasswordIcon = Icons.Of("eye-shut", EyeSize),
        };
        view.HidePasswordIcon.Enabled = false;
        field.Object.Children.Add(new("Eye", view, new HitArea(),
            new Button { Navigation = Navigation.None, Transition = Transition.None }, new ButtonView { callback = view.TogglePasswordVisibility })
        {
            Box = { Anchors = Anchors.MiddleRight, Size = new(EyeSize, EyeSize), Margin = new(0, 0, 8, 0) },
            Children = { new("Show", view.ShowPasswordIcon), new("Hide", view.HidePasswordIcon), ThumbReach.Build() },
        });
        return row;
    }

    public static SceneObject Submit(string text, Action action) => Translate(Buttons.Primary("Submit", new ButtonView { callback = action }, text));

    public static SceneObject Other(string name, string text, Action action) => Translate(Buttons.Secondary(name, new ButtonView { callback = action }, text));

    private static SceneObject Translate(SceneObject button)
    {
        // The button's text object must exist by now, as it is used without a check for null.
        button.Require<ButtonView>().TextObject!.Add(new Translatable());
        button.Box.Height = ButtonHeight;
        return button;
    }

    private static SceneObject BuildFocusFrame() => new("Focus", new FocusFrame())
    {
        Active = false,
        Box = { Anchors = Anchors.Fill, Margin = -2, IsFloating = true },
    };
}
