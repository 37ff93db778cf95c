namespace Logic.Saves;

/// <summary>The member keeps its value through an ascension while the game shows its phone layout.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MobileAscendAttribute : Attribute;
