namespace Logic.Saves;

/// <summary>The member keeps its value through a reset, when the player starts over.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ResetAttribute : Attribute;
