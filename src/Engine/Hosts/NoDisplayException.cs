namespace Engine.Hosts;

/// <summary>The machine can't show a window. The message is meant for the player.</summary>
public sealed class NoDisplayException(string message) : Exception(message);
