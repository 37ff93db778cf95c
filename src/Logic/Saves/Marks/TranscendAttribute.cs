namespace Logic.Saves;

/// <summary>The member keeps its value through a transcension.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TranscendAttribute : Attribute;
