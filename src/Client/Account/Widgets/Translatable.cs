using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

/// <summary>Keeps the label beside it in the language of the account screens. Its first text is the key, unless one is given.</summary>
public sealed class Translatable : Component
{
    private Label _label = null!;

    public string Key { get; set; } = "";

    protected override void OnCreated()
    {
        _label = Object.Require<Label>();
        if (string.IsNullOrWhiteSpace(Key))
            Key = _label.Text;
    }

    protected override void OnEnabled()
    {
        TranslationManager.Instance.LocaleChanged += OnLocaleChanged;
        Translate();
    }

    protected override void OnDisabled() => TranslationManager.Instance.LocaleChanged -= OnLocaleChanged;

    private void OnLocaleChanged(object? sender, EventArgs e) => Translate();

    private void Translate() => TextFuncs.SetText(_label, TranslationManager.Instance.Get(Key));
}
