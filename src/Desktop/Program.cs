/*
 * Opens the game window last, and its result becomes the exit code.
 */
using Desktop;
using Logic.Core;

CultureData.GoWithoutLibrary();
ConsoleOutput.IgnoreFailures();
return GameWindow.Open(args);
