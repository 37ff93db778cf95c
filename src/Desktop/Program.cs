using Desktop;

CultureData.GoWithoutLibrary();
Messages.GoOnWithoutReader();
return GameWindow.Open(args);
