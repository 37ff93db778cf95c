using Engine.Scenes;

namespace Client.Ui;

/// <summary>On a counter or bar that must always be readable: messages of the play field stay off it.</summary>
public sealed class KeepsClear : Component;
