using Desktop;

CultureData.GoWithoutLibrary();
return GameWindow.Open(args);
