using Engine.Graphics;

namespace Client.Ui;

/// <summary>Something to find, in layers that lie exactly above each other, so that its face can stay upright however the thing lies.</summary>
/// <param name="Face">The face with open eyes.</param>
/// <param name="Blink">The face with shut eyes.</param>
public sealed record ClickableLook(Picture Body, Picture Face, Picture Blink);
