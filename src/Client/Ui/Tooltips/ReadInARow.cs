using Engine.Scenes;

namespace Client.Ui;

/// <summary>On things that players compare one by one: their tooltips stand beside all of them and cover none.</summary>
public sealed class ReadInARow : Component;
