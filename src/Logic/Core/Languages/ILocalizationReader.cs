namespace Logic.Core;

/// <summary>Reads one form of translation file.</summary>
public interface ILocalizationReader
{
    /// <param name="translations">Takes the translations by their English texts.</param>
    /// <param name="information">Takes what the file says about itself.</param>
    void Read(string filePath, Dictionary<string, string?> translations, Dictionary<string, string> information);
}
