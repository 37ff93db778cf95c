/*
 * Carries both screens of a change; Quellan raises the event only when they differ.
 */
namespace Client.Account;

public sealed class ScreenChangedEventArgs(QuellanScreen oldScreen, QuellanScreen newScreen) : EventArgs
{
    public QuellanScreen OldScreen => oldScreen;
    public QuellanScreen NewScreen => newScreen;
}
