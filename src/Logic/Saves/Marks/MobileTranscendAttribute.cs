namespace Logic.Saves;

/// <summary>The member keeps its value through a transcension while the game shows its phone layout.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MobileTranscendAttribute : Attribute;
