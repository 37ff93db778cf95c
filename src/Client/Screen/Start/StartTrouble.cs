using Client.App;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Screen;

/// <summary>Says what keeps the game from starting, with a button to try again where that can help.</summary>
public sealed class StartTrouble : Component
{
    private StartupController? _startup;

    public SceneObject panel = null!;
    public Label message = null!;
    public ButtonView retryButton = null!;

    public bool IsShown => panel.Active;

    internal void Watch(StartupController startup) => _startup = startup;

    protected override void OnStarted() => retryButton.SetText(TTexts.try_again).SetCallback(AddressablesDownloader.Retry);

    protected override void OnUpdate()
    {
        string? problem = _startup?.Failure?.Message ?? AddressablesDownloader.failure ?? FindMissingAsset();
        panel.Active = problem != null;
        retryButton.Object.Active = AddressablesDownloader.failure != null;
        if (problem != null && message.Text != problem)
            TextFuncs.SetText(message, problem);
    }

    /// <summary>The game waits for files that are missing; whoever installed it should learn which.</summary>
    private static string? FindMissingAsset() =>
        ZoneAssets.GetMissingAssets().FirstOrDefault() is { } missing ? $"A file of the game is missing: {missing}" : null;
}
