/*
 * Opens the bar by growing its box from nothing to the height it had when created, and words the
 * back button for the screens or for the game.
 */
using Client.Ui;
using Engine.Scenes;

namespace Client.Account;

/// <summary>The bar along the top with the way back. It slides in after the intro.</summary>
public sealed class NavBar : Component
{
    public BackButton BackButton = null!;
    public float TransitionDuration = 0.5f;

    private float _height;

    public void Show() => Object.GetOrAdd<Tweens>().ToFloat(0, _height, TransitionDuration, height => Object.Box.Height = height).SetEasing(Easing.QuadEaseInOut);

    public void HideImmediately() => Object.Box.Height = 0;

    public void ShowBackButton() => BackButton.Text = TranslationManager.Instance.Get("Back");

    /// <summary>
    /// The name goes in after translating, so one key serves for whatever the game is called.
    /// </summary>
    public void ShowBackToGameButton() => BackButton.Text = Quellan.Instance.GameName is { } game
        ? TranslationManager.Instance.Get("Back to {game}").Replace("{game}", game)
        : TranslationManager.Instance.Get("Back to the game");

    /// <summary>
    /// This has to be read before HideImmediately sets the height to 0, or Show would have nothing
    /// to grow to.
    /// </summary>
    protected override void OnCreated() => _height = Object.Box.Height;
}
