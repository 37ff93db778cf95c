namespace Logic.Texts;

/// <summary>No text begins with X yet.</summary>
public static class XTexts;
