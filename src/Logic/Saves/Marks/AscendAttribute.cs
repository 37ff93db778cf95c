namespace Logic.Saves;

/// <summary>The member keeps its value through an ascension.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AscendAttribute : Attribute;
